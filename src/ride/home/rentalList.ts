import type { Rental } from '@/services/records';

/** One of the home's two lists of rentals. While it is fetched again, the old rentals stay known. */
export type RentalList =
  | { state: 'loading' }
  | { state: 'failed'; reason: string }
  | { state: 'known'; rentals: Rental[] };

type Query = {
  data: unknown;
  error: { message: string } | null;
  isFetching: boolean;
};

export function toRentalList(
  { data, error, isFetching }: Query,
  rentals: Rental[] | null | undefined,
): RentalList {
  if (data !== undefined) return { state: 'known', rentals: rentals ?? [] };
  return error && !isFetching ? { state: 'failed', reason: error.message } : { state: 'loading' };
}

const isEmpty = (list: RentalList) => list.state === 'known' && !list.rentals.length;

/** True only once both lists have loaded and are empty. */
export const isNewRider = (active: RentalList, history: RentalList) =>
  isEmpty(active) && isEmpty(history);
