import { storedKeys } from '@/services/storage/storedKeys';

import { signedOutUser, type SessionUser } from './SessionUser';

/** True while the store may still hold a rider who has signed out. */
let signOutUnfinished = false;

/** The rider this phone keeps signed in, if any. */
export async function readStoredUser() {
  if (signOutUnfinished) await forgetStoredUser();
  return signOutUnfinished ? undefined : storedKeys.user.read();
}

/** Whom the store named before the first screen was drawn, until somebody signs in or out. */
export const launchUser: { current?: SessionUser } = {};

/**
 * The same for the app's launch: the screens then know their rider from the start. Where the store
 * names nobody, or fails, they ask it again.
 */
export async function readUserAtLaunch() {
  const stored = await readStoredUser().catch(() => undefined);
  launchUser.current = stored ? { ...signedOutUser, ...stored } : undefined;
  return launchUser.current ?? signedOutUser;
}

export async function storeUser(user: SessionUser) {
  launchUser.current = undefined;
  await storedKeys.user.write(user);
  signOutUnfinished = false;
}

/**
 * Never fails: a full store refuses to write but still removes, and if it refuses both, the rider
 * counts as signed out and every later look at the store tries again.
 */
export async function forgetStoredUser() {
  launchUser.current = undefined;
  signOutUnfinished = true;
  try {
    await storedKeys.user.write('').catch(() => storedKeys.user.remove());
    signOutUnfinished = false;
  } catch {
    // The next readStoredUser tries again.
  }
}
