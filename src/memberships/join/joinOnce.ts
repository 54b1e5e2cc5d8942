import { findDone } from '@/services/findDone';
import type { UserMembership } from '@/services/records';

type Held = Pick<UserMembership, 'id' | 'email'>;

type JoinAttempt = {
  /** Asks the server which records of this membership the rider has. */
  findHeld: () => Promise<Held[]>;
  send: () => Promise<{ id?: string | null; data?: { id?: string | null } | null }>;
  isPaid: boolean;
  /** The address that joins, where one does. */
  email?: string;
  /** What the rider had before the first press whose end is not known; outlives the attempt. */
  unsettled: { current: readonly Held[] | undefined };
};

/**
 * Sends one request to join and tells the id of the rider's new record. A request whose answer got
 * lost may have gone through, and must be neither told as a failure nor paid a second time: so the
 * server is asked what the rider holds, after a failure and before anything is paid.
 */
export async function joinOnce({ findHeld, send, isPaid, email, unsettled }: JoinAttempt) {
  function findNew(held: readonly Held[] | undefined) {
    const before = unsettled.current;
    if (!before) return undefined;
    return held?.find(
      record =>
        (!email || record.email === email) &&
        !before.some(old => old.id === record.id && old.email === record.email),
    );
  }

  const held = await findHeld().catch((error: unknown) => {
    if (isPaid) throw error;
    return undefined;
  });
  const joinedEarlier = findNew(held);
  if (joinedEarlier) {
    unsettled.current = undefined;
    return joinedEarlier.id;
  }
  if (isPaid && held?.length) throw new Error('duplicate');
  unsettled.current ??= held;

  try {
    const { id, data } = await send();
    unsettled.current = undefined;
    return data?.id ?? id ?? undefined;
  } catch (error) {
    const findJoined = async () => findNew(await findHeld());
    const joined = await findDone(error, findJoined).catch(() => undefined);
    if (!joined) throw error;
    unsettled.current = undefined;
    return joined.id;
  }
}
