import type { InfiniteData } from '@tanstack/react-query';

import type { Rental, RentalStats } from '@/services/records';

import type { RentalPage } from './contract';

export type RentalHistory = InfiniteData<RentalPage, string | null>;

/** Puts the rental first in a cached list. A list that was never fetched stays undefined. */
export function withRental(list: RentalPage | undefined, rental: Rental) {
  return list?.data ? { ...list, data: [rental, ...without(rental.id, list.data)] } : list;
}

export function withoutRental(list: RentalPage | undefined, rentalId: string) {
  return list?.data ? { ...list, data: without(rentalId, list.data) } : list;
}

export function withEndedRental(
  history: RentalHistory | undefined,
  rental: Rental,
  endTime: string,
): RentalHistory {
  const ended = { ...rental, status: 'completed', endTime };
  const [first, ...older] = history?.pages ?? [];
  if (!history || !first?.data) {
    // With a `null` in `pageParams`, a refetch would send it to the server as the cursor.
    return { pages: [{ data: [ended], nextCursor: null }], pageParams: [] };
  }
  return {
    ...history,
    pages: [{ ...first, data: [ended, ...without(rental.id, first.data)] }, ...older],
  };
}

export function withOneMoreEnded(stats: RentalStats | undefined) {
  if (!stats) return undefined;
  const total_ended_rentals = (stats.total_ended_rentals ?? 0) + 1;
  return { ...stats, total_ended_rentals, isOptimisticUpdate: true };
}

function without(rentalId: string, rentals: Rental[]) {
  return rentals.filter(({ id }) => id !== rentalId);
}
