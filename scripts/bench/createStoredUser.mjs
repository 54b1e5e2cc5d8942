import { tsImport } from 'tsx/esm/api';

/** A `user` entry for the app's storage that signs in a rider of the sandbox. */
export async function createStoredUser(isWantedRider) {
  const { createWorld } = await tsImport('../../sandbox/world/index.ts', import.meta.url);
  const { phone, token, ...metadata } = createWorld(new Date()).riders.find(isWantedRider);
  return JSON.stringify({ userToken: token, phone, metadata });
}
