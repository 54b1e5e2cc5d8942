import type { Membership, MembershipAuthType } from '@/services/records';

import { getJoinMethod, hasAcceptedDomain } from './joinRules';

const prices = [{ id: 'P1' }];

test.each<{ membership: Omit<Membership, 'id'>; method: string | undefined }>([
  { membership: { auth_type: 'email', prices }, method: 'email' },
  { membership: { auth_type: '', prices }, method: 'purchase' },
  { membership: { prices: [] }, method: 'free' },
  { membership: { auth_type: 'fax' as MembershipAuthType }, method: undefined },
])('riders join $membership by $method', ({ membership, method }) => {
  expect(getJoinMethod({ id: 'M1', ...membership })).toBe(method);
});

test.each([
  {
    email: 'wanda@wenlock.example',
    endings: ['@other.example', '@wenlock.example'],
    isAccepted: true,
  },
  { email: 'wanda@WENLOCK.example', endings: ['@wenlock.example'], isAccepted: false },
  { email: 'anything', endings: [], isAccepted: true },
])('$email is accepted where $endings are: $isAccepted', ({ email, endings, isAccepted }) => {
  expect(hasAcceptedDomain(email, endings)).toBe(isAccepted);
});
