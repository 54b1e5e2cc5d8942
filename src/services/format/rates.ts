import type { Rate } from '@/services/records';

import { timeForHumans } from './durations';
import { formatCurrency } from './formatCurrency';

type Amount = number | null | undefined;

export const RATE_DURATIONS = [
  { seconds: 0, value: 'None' },
  { seconds: 60, value: '1 minute' },
  { seconds: 300, value: '5 minutes' },
  { seconds: 600, value: '10 minutes' },
  { seconds: 900, value: '15 minutes' },
  { seconds: 1200, value: '20 minutes' },
  { seconds: 1800, value: '30 minutes' },
  { seconds: 3600, value: '1 hour' },
  { seconds: 7200, value: '2 hours' },
  { seconds: 10800, value: '3 hours' },
  { seconds: 21600, value: '6 hours' },
  { seconds: 28800, value: '8 hours' },
  { seconds: 43200, value: '12 hours' },
  { seconds: 64800, value: '18 hours' },
  { seconds: 86400, value: '1 day' },
  { seconds: 172800, value: '2 days' },
  { seconds: 259200, value: '3 days' },
  { seconds: 604800, value: '1 week' },
  { seconds: 2592000, value: '1 month' },
];

/** A screen may bring an `overview` of its own; it stays wherever none can be made. */
export type ShownRate = Rate & { overview?: string };

export type FormattedRate = ShownRate & {
  stringDuration?: string;
  formattedDuration: string;
  formattedPricing?: string;
};

/** Adds the texts that riders see to a rate; its amounts are cents. */
export function formatRate(rate: ShownRate): FormattedRate {
  const { free_time, base_rate, price_per_period, period_duration } = rate;
  const stringDuration = period_duration
    ? RATE_DURATIONS.find(({ seconds }) => seconds === period_duration)?.value
    : undefined;
  const formatted = {
    ...rate,
    stringDuration,
    formattedDuration: String(timeForHumans(period_duration) || 'N/A'),
  };
  if (!price_per_period) return formatted;

  const free = free_time ? `${timeForHumans(free_time)} free, then ` : '';
  const price = inUnits(price_per_period);

  if (!base_rate) {
    return {
      ...formatted,
      formattedPricing: `${free}$ ${price_per_period / 100}`,
      overview: stringDuration ? `${free}$ ${price} for ${stringDuration}` : rate.overview,
    };
  }

  const base = `${free}$ ${inUnits(base_rate)}`;
  return {
    ...formatted,
    formattedPricing: `${base} + ${free ? '' : '$ '}${price} per period`,
    overview: period_duration
      ? `${base} + $ ${price} per ${timeForHumans(period_duration)}`
      : rate.overview,
  };
}

const inUnits = (cents: number) => (cents / 100).toFixed(2);

/** "$1.00 + $0.50 / 15 minutes"; the amounts are whole units. */
export function formatRateOld(
  base: Amount,
  perPeriod: Amount,
  periodSeconds: Amount,
  currencyCode?: string | null,
) {
  const parts: string[] = [];
  if (base) parts.push(formatCurrency(base, currencyCode));
  if (perPeriod) {
    const period = periodSeconds ? ` / ${timeForHumans(periodSeconds)}` : '';
    parts.push(formatCurrency(perPeriod, currencyCode) + period);
  }
  return parts.join(' + ');
}

/** "+1 hour, -$2.00, -10%"; the amount is whole units. */
export function formatDiscounts(
  freeSeconds: Amount,
  percentOff: Amount,
  amountOff: Amount,
  currencyCode?: string | null,
) {
  const parts: string[] = [];
  if (freeSeconds) parts.push(`+${timeForHumans(freeSeconds)}`);
  if (amountOff) parts.push(`-${formatCurrency(amountOff, currencyCode)}`);
  if (percentOff) parts.push(`-${percentOff}%`);
  return parts.join(', ');
}

/** For rates of which `formatRate` makes no text: a single fee, or a period without a name. */
export function plainPrice({ free_time, base_rate, price_per_period, period_duration }: Rate) {
  const period = period_duration ? ` for ${timeForHumans(period_duration)}` : '';
  const parts = [
    base_rate && `$ ${inUnits(base_rate)}`,
    price_per_period && `$ ${inUnits(price_per_period)}${period}`,
  ].filter(Boolean);
  const free = parts.length && free_time ? `${timeForHumans(free_time)} free, then ` : '';
  return free + parts.join(' + ');
}
