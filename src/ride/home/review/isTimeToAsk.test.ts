import { isTimeToAsk } from './isTimeToAsk';

const DAY = 86_400_000;
const least = { minAppOpens: 5, minRentals: 5, minDaysSinceLastRequest: 90 };
const faithful = { appOpens: 5, rentalCount: 5, isRiding: false, lastRequest: undefined };

test.each([
  { rider: 'who rides often', facts: {}, asked: true },
  { rider: 'in the middle of a ride', facts: { isRiding: true }, asked: false },
  { rider: 'who has hardly opened the app', facts: { appOpens: 4 }, asked: false },
  { rider: 'who has hardly ridden', facts: { rentalCount: 4 }, asked: false },
  { rider: 'asked last month', facts: { lastRequest: 70 * DAY }, asked: false },
  { rider: 'asked last season', facts: { lastRequest: 10 * DAY }, asked: true },
])('a rider $rider is asked for a rating: $asked', ({ facts, asked }) => {
  expect(isTimeToAsk({ ...faithful, ...facts, now: 100 * DAY }, least)).toBe(asked);
});
