import type { UserMembership } from '@/services/records';

/**
 * Servers list expired memberships as active for a while. One that renews itself is not over: it only
 * waits for its next payment.
 */
export function isMembershipOver({ expired, canceled, membership_price }: UserMembership) {
  return !!expired && (!!canceled || !membership_price?.auto_renews);
}
