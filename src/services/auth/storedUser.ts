import { storedKeys } from '@/services/storage/storedKeys';

import { signedOutUser, type SessionUser } from './SessionUser';

/**
 * Whom the phone named before the first screen was drawn, or who has signed in since: also somebody
 * whom a full phone cannot keep.
 */
export const session: { user?: SessionUser } = {};

/** True while the store may still hold a rider who has signed out. */
let holdsFormerRider = false;

/** The signed-in rider, if any. Without a token it is one whose token the phone has lost. */
export async function readStoredUser() {
  if (session.user) return session.user;
  if (holdsFormerRider) await emptyRecord();
  const found = holdsFormerRider ? undefined : await findUser();
  // Somebody may have signed in meanwhile.
  return session.user ?? found;
}

async function findUser(): Promise<SessionUser | undefined> {
  const record = await storedKeys.user.read();
  if (!record) return undefined;
  const user = { ...signedOutUser, ...record };
  if (user.userToken) {
    // An earlier version left it there, or the key store refused it: each start tries again.
    await hideToken(user)
      .then(rest => storedKeys.user.write(rest))
      .catch(() => {});
    return user;
  }
  return { ...user, userToken: (await storedKeys.userToken.read().catch(() => undefined)) ?? '' };
}

/** Puts the token into the key store, and answers what is left for the record. */
async function hideToken({ userToken, ...record }: SessionUser) {
  await storedKeys.userToken.write(userToken);
  // Some key stores take what they cannot give back.
  if ((await storedKeys.userToken.read()) !== userToken) throw new Error('The token got lost');
  return record;
}

/**
 * The same for the app's launch: the screens then know their rider from the start. Where the phone
 * names nobody, or fails, they ask it again.
 */
export async function readUserAtLaunch() {
  const stored = await readStoredUser().catch(() => undefined);
  if (stored?.userToken) session.user = stored;
  return session.user ?? signedOutUser;
}

/** Never fails: whom the phone cannot keep rides all the same, and signs in again at the next start. */
export async function storeUser(user: SessionUser) {
  session.user = user;
  // Otherwise one rider's record could be left with another's token.
  await emptyRecord();
  // Without its key store the phone keeps the token in the record.
  const record = await hideToken(user).catch(() => user);
  await storedKeys.user.write(record).then(
    () => (holdsFormerRider = false),
    () => {},
  );
}

/** Never fails: the rider counts as signed out, whatever the phone still holds. */
export async function forgetStoredUser() {
  session.user = undefined;
  // Not awaited: without the record it counts as nothing.
  void storedKeys.userToken.remove().catch(() => {});
  await emptyRecord();
}

/** A full store refuses to write but still removes. If it refuses both, the next look tries again. */
async function emptyRecord() {
  holdsFormerRider = true;
  try {
    await storedKeys.user.write('').catch(() => storedKeys.user.remove());
    holdsFormerRider = false;
  } catch {
    // It still does.
  }
}
