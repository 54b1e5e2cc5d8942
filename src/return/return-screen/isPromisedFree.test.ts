import type { RentalReport } from '@/services/rental-reports';

import { isPromisedFree } from './isPromisedFree';

const earlyEnd: RentalReport = { source: 'endRental', earlyEndReported: true, noCharge: true };

test.each<[string, RentalReport, boolean]>([
  ['an ordinary return', {}, false],
  ['a start that failed', { source: 'startRental', earlyEndTags: ['short_trip'] }, true],
  ['an early end', { ...earlyEnd, earlyEndTags: ['changed_my_mind'] }, true],
  ['an early end that was reported late', { ...earlyEnd, noCharge: false }, false],
  ['a short trip', { ...earlyEnd, earlyEndTags: ['changed_my_mind', ' short_trip'] }, false],
])('%s: %j is promised to be free: %s', (_, report, isFree) => {
  expect(isPromisedFree(report)).toBe(isFree);
});
