import { useInfiniteQuery } from '@tanstack/react-query';

import type { Queries } from './contract';
import { useProcedures } from './ProceduresProvider';

/** Rentals page by page, as far as the rider has scrolled. */
export function useRentalPages(input: Queries['rental']['input']) {
  const procedures = useProcedures();
  return useInfiniteQuery(
    procedures.rental.infiniteQueryOptions(input, {
      getNextPageParam: lastPage => lastPage.nextCursor || null,
    }),
  );
}
