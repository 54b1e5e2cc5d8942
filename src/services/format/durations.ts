import { translate } from '@/localisation/i18n';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const WEEK = 7 * DAY;
const MONTH = 30 * DAY;
const YEAR = 365 * DAY;

const units = {
  year: { seconds: YEAR, oneKey: 'year', manyKey: 'years' },
  month: { seconds: MONTH, oneKey: 'month', manyKey: 'months' },
  week: { seconds: WEEK, oneKey: 'week', manyKey: 'weeks' },
  day: { seconds: DAY, oneKey: 'day', manyKey: 'days' },
  hour: { seconds: HOUR, oneKey: 'hour', manyKey: 'hours' },
  minute: { seconds: MINUTE, oneKey: 'min', manyKey: 'mins' },
} as const;

/** "1 hour 1 minute"; 0 when there is no duration. */
export function timeForHumans(seconds: number | null | undefined): string | 0 {
  if (!seconds || seconds < 0) return 0;

  const parts: string[] = [];
  let rest = seconds;
  for (const unit of [units.year, units.day, units.hour, units.minute]) {
    const count = Math.floor(rest / unit.seconds);
    rest -= count * unit.seconds;
    if (count) parts.push(`${count} ${translate(count === 1 ? unit.oneKey : unit.manyKey)}`);
  }
  if (rest) parts.push(`${rest} ${translate(rest === 1 ? 'second' : 'seconds')}`);
  return parts.join(' ');
}

/** "01:00:00", or "00:59" below an hour. */
export function secondsToTimeString(duration: number | null | undefined) {
  const seconds = duration ?? 0;
  const hours = Math.floor(seconds / HOUR);
  const minutes = Math.floor((seconds % HOUR) / MINUTE);
  const parts = [minutes, seconds % MINUTE];
  if (hours) parts.unshift(hours);
  return parts.map(part => (part < 10 ? `0${part}` : part)).join(':');
}

/** A membership's payment interval, in the largest unit that fits exactly, else in hours. */
export function getIntervalInfo(seconds: number) {
  const { year, month, week, day, hour } = units;
  const unit = [year, month, week, day].find(larger => seconds % larger.seconds === 0) ?? hour;
  const value = seconds / unit.seconds;
  return { units: translate(value > 1 ? unit.manyKey : unit.oneKey), value };
}
