import { useQuery } from '@tanstack/react-query';

import { findRoomLock, isBikeRack } from '@/catalogue/matchHardware';
import { useProcedures } from '@/services/procedures';
import type { Rental } from '@/services/records';

/** Where a bike rack stands in a room, only the rack's own record names the room's lock. */
export function useRoomLock(rental: Rental | undefined) {
  const procedures = useProcedures();
  const { id, hardware_product_name } = rental?.hardware ?? {};
  return useQuery(
    procedures.hardware.queryOptions(
      { params: { hardware_id: [id ?? ''] } },
      {
        enabled: Boolean(id) && isBikeRack(hardware_product_name),
        select: ({ data }) => findRoomLock(data?.[0]),
      },
    ),
  );
}
