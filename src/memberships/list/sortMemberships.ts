import type { UserMembership } from '@/services/records';

/** What the rider holds, and what still waits for the code from an e-mail; anything else is past. */
export function sortMemberships(records: readonly UserMembership[]) {
  return {
    pending: records.filter(isPendingEmailAuth),
    active: records.filter(record => !isPendingEmailAuth(record) && isActive(record)),
  };
}

function isPendingEmailAuth({ membership, approved_on, rejected_on, canceled_on }: UserMembership) {
  return membership?.auth_type === 'email' && !approved_on && !rejected_on && !canceled_on;
}

const isActive = ({ active, canceled_on, expired }: UserMembership) =>
  !!active && !canceled_on && !expired;
