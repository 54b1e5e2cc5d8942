import { storedKeys } from '@/services/storage/storedKeys';

import type { SessionUser } from './SessionUser';

/** True while the store may still hold a rider who has signed out. */
let signOutUnfinished = false;

/** The rider this phone keeps signed in, if any. */
export async function readStoredUser() {
  if (signOutUnfinished) await forgetStoredUser();
  return signOutUnfinished ? undefined : storedKeys.user.read();
}

export async function storeUser(user: SessionUser) {
  await storedKeys.user.write(user);
  signOutUnfinished = false;
}

/**
 * Never fails: a full store refuses to write but still removes, and if it refuses both, the rider
 * counts as signed out and every later look at the store tries again.
 */
export async function forgetStoredUser() {
  signOutUnfinished = true;
  try {
    await storedKeys.user.write('').catch(() => storedKeys.user.remove());
    signOutUnfinished = false;
  } catch {
    // The next readStoredUser tries again.
  }
}
