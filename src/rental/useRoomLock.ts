import { useQuery } from '@tanstack/react-query';

import { findBikeRoomMacs, isBikeRack } from '@/catalogue/matchHardware';
import { useProcedures } from '@/services/procedures';
import type { Rental } from '@/services/records';

/** Loads the lock of the bike room that a rented rack stands in, which the rental does not contain. */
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
