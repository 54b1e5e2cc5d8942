import type { Rental } from '@/services/records';

/** One of the home's two lists of rentals. During a refetch it keeps the rentals that are known. */
export type RentalList =
  | { state: 'loading'; rentals?: undefined }
  | { state: 'failed'; reason: string; rentals?: undefined }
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

export const isKnownEmpty = ({ rentals }: RentalList) => rentals?.length === 0;
