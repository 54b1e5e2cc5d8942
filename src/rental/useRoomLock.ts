import { useQuery } from '@tanstack/react-query';

import { findBikeRoomMacs, isBikeRack } from '@/catalogue/matchHardware';
import { useProcedures } from '@/services/procedures';
import type { Rental } from '@/services/records';

/** Loads the lock of the room in which a rented bike rack stands. The rental itself does not contain it. */
export function useRoomLock(rental: Rental | undefined) {
  const procedures = useProcedures();
  const { id, hardware_product_name } = rental?.hardware ?? {};
  return useQuery(
    procedures.hardware.queryOptions(
      { params: { hardware_id: [id ?? ''] } },
      {
        enabled: Boolean(id) && isBikeRack(hardware_product_name),
        select: ({ data }) => findBikeRoomMacs(data?.[0]),
      },
    ),
  );
}
