import type { ShownRate } from '@/services/format';
import type { Rate, Rental, RentalSystem } from '@/services/records';

const MOST_RATES = 4;

/** What the ride costs: the rate that it began with, or the system's where that is not fixed. */
export function ratesToShow(
  { billing }: Pick<Rental, 'billing'>,
  system: RentalSystem | undefined,
  systemRates: readonly Rate[] | null | undefined,
): ShownRate[] {
  const { rate, currency } = billing ?? {};
  const rates =
    !rate?.id || system?.use_dynamic_pricing === true
      ? (systemRates ?? []).slice(0, MOST_RATES)
      : [{ ...rate, base_rate: rate.base ?? rate.base_rate }];
  return rates.map(each => ({ ...each, currency }));
}
