import type { UserMembership } from '@/services/records';

type Renewal = Pick<UserMembership, 'canceled' | 'expires_on'>;

/** "running out" is a membership that was cancelled but is valid until it expires. */
export function getPlanState({ canceled, expires_on }: Renewal, now = new Date()) {
  if (!canceled || !expires_on) return 'going on';
  return new Date(expires_on) > now ? 'running out' : 'ended';
}
