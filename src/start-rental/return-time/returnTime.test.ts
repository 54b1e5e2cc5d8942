import { chooseDay, type ChosenDays, weeksAround } from './calendar';
import { hourOfDay, isWithinOpeningHours, needsVexo, returnByLabel } from './returnTime';

const now = new Date(2026, 11, 18, 10);
const at = (hour: number, minutes = 0) => new Date(2026, 11, 18, hour, minutes);

/** Seconds after midnight UTC at which the phone's clock shows this time, such as "21:13". */
function toUtcSeconds(clock: string) {
  const [hour = 0, minutes] = clock.split(':').map(Number);
  const time = at(hour, minutes);
  return time.getUTCHours() * 3_600 + time.getUTCMinutes() * 60;
}

test.each([
  { open: '12:00', close: '21:13', hour: 12, isOpen: true },
  { open: '12:00', close: '21:13', hour: 21, isOpen: true },
  { open: '12:00', close: '21:13', hour: 22, isOpen: false },
  { open: '12:00', close: '18:00', hour: 18, isOpen: true },
  // Over midnight.
  { open: '21:00', close: '06:13', hour: 23, isOpen: true },
  { open: '21:00', close: '06:13', hour: 6, isOpen: true },
  { open: '21:00', close: '06:13', hour: 7, isOpen: false },
  // Around the clock.
  { open: '00:00', close: '00:00', hour: 7, isOpen: true },
])('a system open from $open to $close is open at $hour: $isOpen', row => {
  const hours = { openTime: toUtcSeconds(row.open), closeTime: toUtcSeconds(row.close) };
  expect(isWithinOpeningHours(at(row.hour), hours, now)).toBe(row.isOpen);
});

test('a rental of more than four hours needs the vexo membership', () => {
  expect(needsVexo(at(14), now)).toBe(false);
  expect(needsVexo(at(15), now)).toBe(true);
});

test('return times read as riders say them', () => {
  expect(returnByLabel(new Date(2026, 11, 19, 15))).toBe('Return by Dec 19, 2026 by 3 PM.');
  expect([hourOfDay(12, 'AM'), hourOfDay(12, 'PM'), hourOfDay(3, 'PM')]).toEqual([0, 12, 15]);
});

test('two presses choose the first and the last day of a rental, and a third starts over', () => {
  const [first, second, third] = [at(0), new Date(2026, 11, 20), new Date(2026, 11, 27)];
  const press = (...days: Date[]) => days.reduce<ChosenDays>(chooseDay, []);
  expect(press(second)).toEqual([second]);
  expect(press(second, first)).toEqual([first, second]);
  expect(press(second, second)).toEqual([second, second]);
  expect(press(first, second, third)).toEqual([third]);
});

test.each([
  // February 2027 begins on a Monday, August 2027 on a Sunday.
  { month: new Date(2027, 1), first: new Date(2027, 1, 1), last: new Date(2027, 2, 14) },
  { month: new Date(2027, 7), first: new Date(2027, 6, 26), last: new Date(2027, 8, 5) },
])('the weeks of $month run from $first to $last', ({ month, first, last }) => {
  const days = weeksAround(month).flat();
  expect([days.length, days[0], days.at(-1)]).toEqual([42, first, last]);
});
