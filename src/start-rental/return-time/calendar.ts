import { i18n } from '@/localisation';

/**
 * The phone's language tag, with a request for Gregorian months: a Persian phone would name its own.
 * iPhones ignore the `calendar` option of `toLocaleDateString`.
 */
export const gregorianLocale = `${i18n.language.split('-u-')[0]}-u-ca-gregory`;

export const weekdays = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];

/** The six weeks, from Monday to Sunday, that contain the whole month. */
export function weeksAround(month: Date) {
  const first = new Date(month.getFullYear(), month.getMonth(), 1);
  const daysBefore = (first.getDay() + 6) % 7;
  return Array.from({ length: 6 }, (_week, week) =>
    Array.from({ length: 7 }, (_day, day) => addDays(first, 7 * week + day - daysBefore)),
  );
}

const addDays = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);

export const startOfMonth = (today: Date, monthsAhead: number) =>
  new Date(today.getFullYear(), today.getMonth() + monthsAhead, 1);

export const startOfDay = (time: Date) => addDays(time, 0);

/** No day, the day of the return, or the first and the last day of the rental. */
export type ChosenDays = readonly [] | readonly [Date] | readonly [Date, Date];

/** The chosen days after a press on `day`. A third press starts over. */
export function chooseDay(days: ChosenDays, day: Date): ChosenDays {
  const [first, second] = days;
  if (!first || second) return [day];
  return day < first ? [day, first] : [first, day];
}
