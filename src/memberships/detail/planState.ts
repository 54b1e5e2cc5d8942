import type { UserMembership } from '@/services/records';

type Plan = Pick<UserMembership, 'canceled' | 'expires_on'>;

/** A cancelled membership is good until it expires, and can be renewed before and after that. */
export function planState({ canceled, expires_on }: Plan, now = new Date()) {
  if (!canceled || !expires_on) return 'going on';
  return new Date(expires_on) > now ? 'running out' : 'ended';
}
