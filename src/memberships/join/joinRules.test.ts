import type { Membership, MembershipAuthType } from '@/services/records';

import { getJoinMethod, hasAcceptedDomain } from './joinRules';

const prices = [{ id: 'P1' }];

test.each<{ membership: Omit<Membership, 'id'>; method: string | undefined }>([
  { membership: { auth_type: 'email', prices }, method: 'email' },
  { membership: { auth_type: '', prices }, method: 'purchase' },
  { membership: { prices: [] }, method: 'free' },
  { membership: { auth_type: 'fax' as MembershipAuthType }, method: undefined },
])('$membership is joined by $method', ({ membership, method }) => {
  expect(getJoinMethod({ id: 'M1', ...membership })).toBe(method);
});

test.each([
  { email: 'wanda@wenlock.example', endings: ['@other.example', '@wenlock.example'], is: true },
  { email: 'wanda@WENLOCK.example', endings: ['@wenlock.example'], is: false },
  { email: 'anything', endings: [], is: true },
])('$email for $endings: $is', ({ email, endings, is }) => {
  expect(hasAcceptedDomain(email, endings)).toBe(is);
});
