import type { Rental } from '@/services/records';

/** What is known of one of the home's lists. An old answer stands until a newer one arrives. */
export type RentalList =
  | { state: 'loading' }
  | { state: 'failed'; reason: string }
  | { state: 'known'; rentals: Rental[] };

type Query = {
  data: unknown;
  error: { message: string } | null;
  isFetching: boolean;
};

export function listOf(
  { data, error, isFetching }: Query,
  rentals: Rental[] | null | undefined,
): RentalList {
  if (data !== undefined) return { state: 'known', rentals: rentals ?? [] };
  return error && !isFetching ? { state: 'failed', reason: error.message } : { state: 'loading' };
}

const isEmpty = (list: RentalList) => list.state === 'known' && !list.rentals.length;

/** Only somebody who has surely never rented is new here. */
export const isNewRider = (active: RentalList, history: RentalList) =>
  isEmpty(active) && isEmpty(history);
