import { tsImport } from 'tsx/esm/api';

/** The `user` entry of the app's storage while a rider of the sandbox is signed in. */
export async function createStoredUser(isWantedRider) {
  const { createWorld } = await tsImport('../../sandbox/world/index.ts', import.meta.url);
  const { phone, token, ...metadata } = createWorld(new Date()).riders.find(isWantedRider);
  return JSON.stringify({ userToken: token, phone, metadata });
}
