import { useQuery } from '@tanstack/react-query';

import { findBikeRoomMacs, isBikeRack } from '@/catalogue/matchHardware';
import { useProcedures } from '@/services/procedures';
import type { Rental } from '@/services/records';

/** For a rented bike rack: loads the lock of the bike room around it, which is missing in the rental. */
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
