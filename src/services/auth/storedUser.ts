import { storedKeys } from '@/services/storage/storedKeys';

import { signedOutUser, type SessionUser } from './SessionUser';

/**
 * The rider who was read at launch or has signed in since. Used instead of the stored one, because a phone
 * without free storage cannot store a rider who signs in.
 */
export const session: { user?: SessionUser } = {};

/** The storage may still hold the record of a rider who has signed out. */
let mayHoldFormerRider = false;

/** The signed-in rider, if any; with an empty `userToken` if the phone has lost the token. */
export async function readStoredUser() {
  if (session.user) return session.user;
  if (mayHoldFormerRider) await clearRecord();
  const stored = mayHoldFormerRider ? undefined : await readRecordAndToken();
  // Somebody may have signed in meanwhile.
  return session.user ?? stored;
}

async function readRecordAndToken(): Promise<SessionUser | undefined> {
  const record = await storedKeys.user.read();
  if (!record) return undefined;
  const user = { ...signedOutUser, ...record };
  if (user.userToken) {
    // An earlier version has left the token in the record, or the key store refused it: try again.
    await moveTokenToKeyStore(user)
      .then(rest => storedKeys.user.write(rest))
      .catch(() => {});
    return user;
  }
  return { ...user, userToken: (await storedKeys.userToken.read().catch(() => undefined)) ?? '' };
}

/** Returns the user without the token, to be stored as the record. */
async function moveTokenToKeyStore({ userToken, ...record }: SessionUser) {
  await storedKeys.userToken.write(userToken);
  // Read it back: the key stores of some phones accept a text and then lose it.
  if ((await storedKeys.userToken.read()) !== userToken) throw new Error('The token got lost');
  return record;
}

/**
 * Reads the rider before the first screen is drawn. If that finds nobody or fails, `AuthProvider`
 * reads again.
 */
export async function readUserAtLaunch() {
  const stored = await readStoredUser().catch(() => undefined);
  if (stored?.userToken) session.user = stored;
  return session.user ?? signedOutUser;
}

/** Never rejects: a rider who cannot be stored is signed in until the app closes. */
export async function storeUser(user: SessionUser) {
  session.user = user;
  // First, so that no failure leaves the former rider's record beside the new rider's token.
  await clearRecord();
  // If the former rider's record may still be there or the key store fails, the token stays in the record.
  const record = mayHoldFormerRider ? user : await moveTokenToKeyStore(user).catch(() => user);
  await storedKeys.user.write(record).then(
    () => (mayHoldFormerRider = false),
    () => {},
  );
}

/** Never rejects: the rider counts as signed out even if storage fails. */
export async function forgetStoredUser() {
  session.user = undefined;
  // Not awaited: the token alone signs nobody in, and `clearRecord` removes the rest.
  void storedKeys.userToken.remove().catch(() => {});
  await clearRecord();
}

/** On a full phone, removing may work where writing fails. If both fail, the next read tries again. */
async function clearRecord() {
  mayHoldFormerRider = true;
  try {
    await storedKeys.user.write('').catch(() => storedKeys.user.remove());
    mayHoldFormerRider = false;
  } catch {
    // `mayHoldFormerRider` stays true.
  }
}
