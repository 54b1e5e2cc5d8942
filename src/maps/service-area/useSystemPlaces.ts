import { useQuery } from '@tanstack/react-query';

import { useProcedures } from '@/services/procedures';

import { placesToDraw } from './placesToDraw';

/** The zones and stations of a system, as far as a map can draw them. */
export function useSystemPlaces(system_id: string) {
  const procedures = useProcedures();
  const { data, isLoading } = useQuery(
    procedures.locationGpsList.queryOptions({ system_id }, { select: placesToDraw }),
  );
  return { zones: data?.zones ?? [], stations: data?.stations ?? [], isLoading };
}
