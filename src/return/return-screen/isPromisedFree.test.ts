import type { RentalReport } from '@/services/rental-reports';

import { isPromisedFree } from './isPromisedFree';

const early: RentalReport = { source: 'endRental', earlyEndReported: true, noCharge: true };

test.each<[string, RentalReport, boolean]>([
  ['an ordinary return', {}, false],
  ['a start that failed', { source: 'startRental', earlyEndTags: ['short_trip'] }, true],
  ['an early end', { ...early, earlyEndTags: ['changed_my_mind'] }, true],
  ['an early end that was told late', { ...early, noCharge: false }, false],
  ['a short trip', { ...early, earlyEndTags: ['changed_my_mind', ' short_trip'] }, false],
])('%s: %j is promised to be free: %s', (_, report, isFree) => {
  expect(isPromisedFree(report)).toBe(isFree);
});
