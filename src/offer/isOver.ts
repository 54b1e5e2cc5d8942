import type { UserMembership } from '@/services/records';

/**
 * Servers list a membership among the active ones for a while after its end. It can be joined anew,
 * unless it renews itself and only waits for its payment.
 */
export function isOver({ expired, canceled, membership_price }: UserMembership) {
  return !!expired && (!!canceled || !membership_price?.auto_renews);
}
