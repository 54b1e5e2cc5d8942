import { tsImport } from 'tsx/esm/api';

/** What the app keeps of a seeded rider who is signed in. */
export async function storedRider(isThisOne) {
  const { createWorld } = await tsImport('../../sandbox/world/index.ts', import.meta.url);
  const { phone, token, ...metadata } = createWorld(new Date()).riders.find(isThisOne);
  return JSON.stringify({ userToken: token, phone, metadata });
}
