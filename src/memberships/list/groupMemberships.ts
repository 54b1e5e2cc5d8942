import type { UserMembership } from '@/services/records';

export function groupMemberships(records: readonly UserMembership[]) {
  return {
    pending: records.filter(isPendingEmailAuth),
    active: records.filter(record => !isPendingEmailAuth(record) && isActive(record)),
  };
}

function isPendingEmailAuth({ membership, approved_on, rejected_on, canceled_on }: UserMembership) {
  return membership?.auth_type === 'email' && !approved_on && !rejected_on && !canceled_on;
}

/** A cancelled membership stays active until the end of the time that is paid for. */
function isActive({ active, canceled_on, expired, expires_on }: UserMembership) {
  const isPaidFor = !!expires_on && new Date(expires_on) > new Date();
  return !!active && !expired && (!canceled_on || isPaidFor);
}
