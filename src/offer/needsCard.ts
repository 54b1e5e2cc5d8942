import type { RentalSystem } from '@/services/records';

/** A rental costs something, or the operator wants a card whatever it costs. */
export function needsCard(system: RentalSystem) {
  const { hasRates, billing, allow_rental_without_card, requireCreditCard } = system;
  return !!requireCreditCard || (!!hasRates && !!billing && !allow_rental_without_card);
}
