import type { ShownRate } from '@/services/format';
import type { Rate, Rental, RentalSystem } from '@/services/records';

const MAX_RATES = 4;

/** The rate that the ride began with. Without one, or with dynamic pricing, the rates of the system. */
export function ratesToShow(
  { billing }: Pick<Rental, 'billing'>,
  system: RentalSystem | undefined,
  systemRates: readonly Rate[] | null | undefined,
): ShownRate[] {
  const { rate, currency } = billing ?? {};
  const rates =
    !rate?.id || system?.use_dynamic_pricing === true
      ? (systemRates ?? []).slice(0, MAX_RATES)
      : [{ ...rate, base_rate: rate.base || rate.base === 0 ? rate.base : rate.base_rate }];
  return rates.map(each => ({ ...each, currency }));
}
