import { i18n } from '@/localisation';

/**
 * The phone's language with the months of this calendar: some phones count by another. An iPhone
 * heeds it as a part of the language only, not as an option.
 */
export const locale = `${i18n.language.split('-u-')[0]}-u-ca-gregory`;

export const weekdays = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];

/** Six weeks from a Monday on, with the whole month in them. */
export function weeksAround(month: Date) {
  const first = new Date(month.getFullYear(), month.getMonth(), 1);
  const daysBefore = (first.getDay() + 6) % 7;
  return Array.from({ length: 6 }, (_week, week) =>
    Array.from({ length: 7 }, (_day, day) => addDays(first, 7 * week + day - daysBefore)),
  );
}

const addDays = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);

export const addMonths = (month: Date, count: number) =>
  new Date(month.getFullYear(), month.getMonth() + count, 1);

export const midnight = (time: Date) => addDays(time, 0);

/** No day, the day of the return, or the first and the last day of the rental. */
export type Days = readonly [] | readonly [Date] | readonly [Date, Date];

/** What is chosen after a press on this day. A third press begins anew. */
export function chooseDay(days: Days, day: Date): Days {
  const [first, second] = days;
  if (!first || second) return [day];
  return day < first ? [day, first] : [first, day];
}
