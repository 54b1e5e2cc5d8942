import { recheckAfterFailure } from '@/services/recheckAfterFailure';
import type { UserMembership } from '@/services/records';

type UserMembershipKey = Pick<UserMembership, 'id' | 'email'>;

type JoinAttempt = {
  /** Asks the server for the rider's records of this membership. */
  fetchUserMemberships: () => Promise<UserMembershipKey[]>;
  send: () => Promise<{ id?: string | null; data?: { id?: string | null } | null }>;
  isPaid: boolean;
  /** Given when the rider joins by e-mail: the new record has this address. */
  email?: string;
  /**
   * A ref for all attempts of one screen. Holds the rider's records from before the first request
   * whose outcome is unknown: any other record is new.
   */
  recordsBefore: { current: readonly UserMembershipKey[] | undefined };
};

/**
 * Joins a membership and answers the id of the rider's new record. Never pays twice: a request without
 * an answer may have gone through, so the server is asked for new records after a failure and before
 * a payment.
 */
export async function joinOnce({
  fetchUserMemberships,
  send,
  isPaid,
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
    if (isPaid) throw error;
    return undefined;
  });
  const joinedEarlier = findNewRecord(records);
  if (joinedEarlier) return finish(joinedEarlier.id);
  if (isPaid && records?.length) throw new Error('duplicate');

  recordsBefore.current ??= records;
  try {
    const { id, data } = await send();
    return finish(data?.id ?? id ?? undefined);
  } catch (error) {
    const findJoined = async () => findNewRecord(await fetchUserMemberships());
    const joined = await recheckAfterFailure(error, findJoined).catch(() => undefined);
    if (!joined) throw error;
    return finish(joined.id);
  }
}
