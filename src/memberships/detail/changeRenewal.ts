import { findDone } from '@/services/findDone';
import type { UserMembership } from '@/services/records';

export type RenewalAction = 'cancel' | 'renew';

type RenewalChange = {
  action: RenewalAction;
  /** Asks the server for the rider's own record. */
  findHeld: () => Promise<Pick<UserMembership, 'canceled'> | undefined>;
  send: () => Promise<unknown>;
};

/**
 * Turns the renewal off or on. A request whose answer got lost may have gone through all the same,
 * and renewing costs money: so the server is asked before a renewal and after every request.
 */
export async function changeRenewal({ action, findHeld, send }: RenewalChange) {
  async function isDone() {
    const held = await findHeld();
    return !!held && !!held.canceled === (action === 'cancel');
  }

  if (action === 'renew' && (await isDone())) return;
  try {
    await send();
  } catch (error) {
    if (await findDone(error, isDone).catch(() => false)) return;
    throw error;
  }
  // Until the screen knows the new state, it would offer the same again.
  await isDone().catch(() => false);
}
