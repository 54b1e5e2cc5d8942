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
  function findNew(records: readonly UserMembershipKey[] | undefined) {
    const before = recordsBefore.current;
    if (!before) return undefined;
    return records?.find(
      record =>
        (!email || record.email === email) &&
        !before.some(old => old.id === record.id && old.email === record.email),
    );
  }

  const records = await fetchUserMemberships().catch((error: unknown) => {
    if (isPaid) throw error;
    return undefined;
  });
  const joinedEarlier = findNew(records);
  if (joinedEarlier) {
    recordsBefore.current = undefined;
    return joinedEarlier.id;
  }
  if (isPaid && records?.length) throw new Error('duplicate');
  recordsBefore.current ??= records;

  try {
    const { id, data } = await send();
    recordsBefore.current = undefined;
    return data?.id ?? id ?? undefined;
  } catch (error) {
    const findJoined = async () => findNew(await fetchUserMemberships());
    const joined = await recheckAfterFailure(error, findJoined).catch(() => undefined);
    if (!joined) throw error;
    recordsBefore.current = undefined;
    return joined.id;
  }
}
