import { timeForHumans, type ShownRate } from '@/services/format';
import type { Rate, Rental, RentalRate, RentalSystem } from '@/services/records';

const MOST_RATES = 4;

/** What the ride costs: the rate that it began with, or the system's where that is not fixed. */
export function ratesToShow(
  { billing }: Pick<Rental, 'billing'>,
  system: RentalSystem | undefined,
  systemRates: readonly Rate[] | null | undefined,
): ShownRate[] {
  const rate = billing?.rate;
  if (!rate?.id || system?.use_dynamic_pricing === true) {
    return (systemRates ?? []).slice(0, MOST_RATES);
  }
  return [{ ...rate, base_rate: baseOf(rate), overview: overviewOf(rate) }];
}

const baseOf = ({ base, base_rate }: RentalRate) => base ?? base_rate ?? 0;
const inDollars = (cents: number) => `$${(cents / 100).toFixed(2)}`;

function overviewOf(rate: RentalRate) {
  const { free_time, price_per_period, period_duration } = rate;
  const base = baseOf(rate);
  return [
    free_time ? `${timeForHumans(free_time)} free, then ` : '',
    base ? `${inDollars(base)} + ` : '',
    inDollars(price_per_period ?? 0),
    period_duration ? ` for ${timeForHumans(period_duration)}` : '',
  ].join('');
}
