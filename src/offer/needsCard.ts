import type { RentalSystem } from '@/services/records';

/** Whether riders need a payment card: for paid rentals, unless the operator decides otherwise. */
export function needsCard(system: RentalSystem) {
  const { hasRates, billing, allow_rental_without_card, requireCreditCard } = system;
  return !!requireCreditCard || (!!hasRates && !!billing && !allow_rental_without_card);
}
