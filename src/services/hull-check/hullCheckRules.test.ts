import type { SessionUser } from '@/services/auth';

import { hullCheckAge, isOwedBy, mustRedirectToHullCheck } from './hullCheckRules';

const hullCheck = {
  rentalId: '17',
  rentalGid: 'R1',
  type: 'start' as const,
  hardwareProductName: 'Kayak',
  hardwareId: 'H1',
  timestamp: 0,
  userId: 'U1',
  systemId: 'S1',
  hardwareNumber: '12',
};
const rider: SessionUser = { phone: '+43123', userToken: 'T1', metadata: { id: 'U1' } };

test.each([
  ['the rider who rented', hullCheck, rider, true],
  ['another rider', hullCheck, { ...rider, metadata: { id: 'U2' } }, false],
  ['nobody while signed out', hullCheck, { ...rider, userToken: '' }, false],
  ['nobody when the rental is unknown', { ...hullCheck, rentalGid: '' }, rider, false],
])('a check is owed by %s', (_, owed, user, isOwed) => {
  expect(isOwedBy(owed, user)).toBe(isOwed);
});

test.each([
  [23, false],
  [24, false],
  [24.01, true],
])('after %d hours a check has expired: %s', (hours, hasExpired) => {
  expect(hullCheckAge(hullCheck, hours * 3_600_000).hasExpired).toBe(hasExpired);
});

test.each([
  { path: '/map', left: ['navigation', 'launch', 'return to app'] },
  { path: '/rentalDetails/active/R2', left: ['launch', 'return to app'] },
  { path: '/startRentalCheck/R1', left: ['return to app'] },
  { path: '/reportIssue/R1', left: [] },
  { path: '/endRental/R2', left: [] },
])('a rider on $path is redirected to the hull check after $left', ({ path, left }) => {
  const moments = ['navigation', 'launch', 'return to app'] as const;
  expect(moments.filter(moment => mustRedirectToHullCheck(path, moment))).toEqual(left);
});
