import { elapsedSince } from './elapsed';
import { ratesToShow } from './ratesToShow';

const SECOND = 1_000;
const DAY = 86_400 * SECOND;

test.each([
  { ago: 0, shown: '0d 00:00:00' },
  { ago: -90 * SECOND, shown: '0d 00:00:00' },
  { ago: 729 * SECOND, shown: '0d 00:12:09' },
  { ago: DAY + 3_661 * SECOND, shown: '1d 01:01:01' },
])('a ride that began $ago ms ago has lasted $shown', ({ ago, shown }) => {
  const { days, hours, minutes, seconds } = elapsedSince(5 * DAY - ago, 5 * DAY);
  expect(`${days}d ${hours}:${minutes}:${seconds}`).toBe(shown);
});

const systemRates = ['1', '2', '3', '4', '5'].map(gid => ({ gid }));
const rentalWith = (rate: object) => ({ billing: { rate, currency: 'EUR' } });

test.each([
  { rate: { id: 'R', base: 0, base_rate: 100 }, base_rate: 0 },
  { rate: { id: 'R', base_rate: 100 }, base_rate: 100 },
  // The server may send a text instead of a number, even an empty one.
  { rate: { id: 'R', base: '', base_rate: 100 }, base_rate: 100 },
  { rate: { id: 'R', base: '500' }, base_rate: '500' },
])('a ride on its own rate costs $base_rate cents at first', ({ rate, base_rate }) => {
  expect(ratesToShow(rentalWith(rate), {}, systemRates)).toMatchObject([{ base_rate }]);
});

test('without a rate of its own, or with changing prices, a ride shows four of the system', () => {
  const fourRates = systemRates.slice(0, 4).map(rate => ({ ...rate, currency: 'EUR' }));
  expect(ratesToShow(rentalWith({}), {}, systemRates)).toEqual(fourRates);
  const changing = { use_dynamic_pricing: true };
  expect(ratesToShow(rentalWith({ id: 'R' }), changing, systemRates)).toEqual(fourRates);
  expect(ratesToShow({}, undefined, undefined)).toEqual([]);
});
