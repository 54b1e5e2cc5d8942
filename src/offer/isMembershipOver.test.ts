import { isMembershipOver } from './isMembershipOver';

test.each([
  { state: 'running', held: { active: true }, is: false },
  { state: 'cancelled but running', held: { canceled: true }, is: false },
  {
    state: 'cancelled and ended',
    held: { canceled: true, expired: true, membership_price: { auto_renews: true } },
    is: true,
  },
  { state: 'ended for good', held: { expired: true }, is: true },
  {
    state: 'waiting for its next payment',
    held: { expired: true, membership_price: { auto_renews: true } },
    is: false,
  },
])('a membership that is $state is over: $is', ({ held, is }) => {
  expect(isMembershipOver({ id: 'UM1', ...held })).toBe(is);
});
