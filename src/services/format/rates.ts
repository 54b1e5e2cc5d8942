import type { Rate } from '@/services/records';

import { timeForHumans } from './durations';
import { formatCents, formatCurrency } from './formatCurrency';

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

export type ShownRate = Rate & { currency?: string | null };

export type FormattedRate = ShownRate & {
  /** The period as `RATE_DURATIONS` names it, in English. */
  stringDuration?: string;
  /** The period in the rider's language. */
  formattedDuration: string;
  /** Shortened for narrow places: "$ 2" where `overview` says "$ 2.00 for 1 hour". */
  formattedPricing: string;
  overview: string;
};

/** Adds the texts that riders see to a rate whose amounts are cents. */
export function formatRate(rate: ShownRate): FormattedRate {
  const { period_duration } = rate;
  const stringDuration = period_duration
    ? RATE_DURATIONS.find(({ seconds }) => seconds === period_duration)?.value
    : undefined;
  const duration = timeForHumans(period_duration) || '';
  return {
    ...rate,
    stringDuration,
    formattedDuration: duration || 'N/A',
    ...formatPrices(rate, duration, stringDuration ?? duration),
  };
}

function formatPrices(rate: ShownRate, duration: string, englishDuration: string) {
  const { free_time, base_rate, price_per_period, currency } = rate;
  const free = free_time ? `${timeForHumans(free_time)} free, then ` : '';
  const base = free + formatPrice(base_rate, currency);
  if (!price_per_period) return { formattedPricing: base, overview: base };

  const price = formatPrice(price_per_period, currency);
  if (!base_rate) {
    return {
      formattedPricing: free + dropTrailingZeros(price),
      overview: `${free}${price}${duration && ` for ${englishDuration}`}`,
    };
  }
  const shortPrice = free ? price.replace('$ ', '') : price;
  return {
    formattedPricing: `${base} + ${shortPrice}${duration && ' per period'}`,
    overview: `${base} + ${price}${duration && ` per ${duration}`}`,
  };
}

/** "$ 1.50", but "€1.50": only dollars get a space. */
const formatPrice = (cents: Amount, currency: ShownRate['currency']) =>
  formatCents(cents, currency).replace(/^\$/, '$ ');

const dropTrailingZeros = (price: string) => price.replace(/\.00$|(?<=\.\d)0$/, '');

/** "$1.00 + $0.50 / 15 minutes". The amounts are in dollars, not in cents. */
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

/** "+1 hour, -$2.00, -10%". `amountOff` is in dollars, not in cents. */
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
