import type { UserMembership } from '@/services/records';

import { planState } from '../detail/planState';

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

/** Whoever turns the renewal off keeps what is paid for. */
function isActive({ active, canceled_on, expired, expires_on }: UserMembership) {
  const isPaidFor = planState({ canceled: true, expires_on }) === 'running out';
  return !!active && !expired && (!canceled_on || isPaidFor);
}
