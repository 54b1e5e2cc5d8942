import { isTimeToAsk } from './isTimeToAsk';

const DAY = 86_400_000;
const minimums = { minAppOpens: 5, minRentals: 5, minDaysSinceLastRequest: 90 };
const frequentRider = { appOpens: 5, rentalCount: 5, isRiding: false, lastRequest: undefined };

test.each([
  { rider: 'who rides often', history: {}, asked: true },
  { rider: 'in the middle of a ride', history: { isRiding: true }, asked: false },
  { rider: 'who has hardly opened the app', history: { appOpens: 4 }, asked: false },
  { rider: 'who has hardly ridden', history: { rentalCount: 4 }, asked: false },
  { rider: 'asked last month', history: { lastRequest: 70 * DAY }, asked: false },
  { rider: 'asked last season', history: { lastRequest: 10 * DAY }, asked: true },
])('a rider $rider is asked for a rating: $asked', ({ history, asked }) => {
  expect(isTimeToAsk({ ...frequentRider, ...history, now: 100 * DAY }, minimums)).toBe(asked);
});
