import { recheckAfterFailure } from '@/services/recheckAfterFailure';
import type { UserMembership } from '@/services/records';

export type RenewalAction = 'cancel' | 'renew';

type RenewalChange = {
  action: RenewalAction;
  fetchUserMembership: () => Promise<Pick<UserMembership, 'canceled'> | undefined>;
  send: () => Promise<unknown>;
};

/**
 * Turns the renewal off or on, and never pays twice: a request without an answer may have gone through,
 * so the current state is fetched before a renewal and after every request.
 */
export async function changeRenewalOnce({ action, fetchUserMembership, send }: RenewalChange) {
  async function isDone() {
    const userMembership = await fetchUserMembership();
    return !!userMembership && !!userMembership.canceled === (action === 'cancel');
  }

  if (action === 'renew' && (await isDone())) return;
  try {
    await send();
  } catch (error) {
    if (await recheckAfterFailure(error, isDone).catch(() => false)) return;
    throw error;
  }
  // `isDone` refetches the membership: otherwise the screen would offer the same action again.
  await isDone().catch(() => false);
}
