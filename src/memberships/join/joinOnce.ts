import { recheckAfterFailure } from '@/services/recheckAfterFailure';
import type { UserMembership } from '@/services/records';

type UserMembershipKey = Pick<UserMembership, 'id' | 'email'>;

type JoinAttempt = {
  /** Resolves to the rider's records of this membership that have neither ended nor been rejected. */
  fetchUserMemberships: () => Promise<UserMembershipKey[]>;
  /** Resolves to the id of the new record. */
  send: () => Promise<string | undefined>;
  isPurchase: boolean;
  /** Given when the rider joins by e-mail: the new record has this address. */
  email?: string;
  /**
   * The rider's records from before the first failed attempt. A record that is not among them is new: an
   * attempt has succeeded after all. A ref, because it must last for several attempts.
   */
  recordsBefore: { current: readonly UserMembershipKey[] | undefined };
};

/**
 * Joins a membership and resolves to the id of the rider's new record. Never pays twice: a request without
 * an answer may have gone through, so new records are looked for after a failure and before a payment.
 */
export async function joinOnce({
  fetchUserMemberships,
  send,
  isPurchase,
  email,
  recordsBefore,
}: JoinAttempt) {
  function findNewRecord(records: readonly UserMembershipKey[] = []) {
    const before = recordsBefore.current;
    if (!before) return undefined;
    const isOld = ({ id, email: address }: UserMembershipKey) =>
      before.some(old => old.id === id && old.email === address);
    return records.find(record => (!email || record.email === email) && !isOld(record));
  }

  function finish(newId: string | undefined) {
    recordsBefore.current = undefined;
    return newId;
  }

  const records = await fetchUserMemberships().catch((error: unknown) => {
    if (isPurchase) throw error;
    return undefined;
  });
  const joinedEarlier = findNewRecord(records);
  if (joinedEarlier) return finish(joinedEarlier.id);
  // The server's own word for this refusal, which `readJoinError` looks for.
  if (isPurchase && records?.length) throw new Error('duplicate');

  recordsBefore.current ??= records;
  try {
    return finish(await send());
  } catch (error) {
    const findJoined = async () => findNewRecord(await fetchUserMemberships());
    const joined = await recheckAfterFailure(error, findJoined).catch(() => undefined);
    if (!joined) throw error;
    return finish(joined.id);
  }
}
