import { useQuery } from '@tanstack/react-query';

import { useProcedures } from '@/services/procedures';

import { placesToDraw } from './placesToDraw';

/** The zones and stations of a system, without those that have no coordinates. */
export function useSystemPlaces(system_id: string) {
  const procedures = useProcedures();
  const { data, isLoading } = useQuery(
    procedures.locationGpsList.queryOptions({ system_id }, { select: placesToDraw }),
  );
  return { zones: data?.zones ?? [], stations: data?.stations ?? [], isLoading };
}
