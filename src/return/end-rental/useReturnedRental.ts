import { useQuery } from '@tanstack/react-query';

import { useAuth } from '@/services/auth';
import { useProcedures } from '@/services/procedures';

import { findBikeRoomMac } from './chooseReturn';

/** The rental with what its return depends on. */
export function useReturnedRental(id: string) {
  const procedures = useProcedures();
  // A return that is opened by its address comes before the phone has said who the rider is.
  const { loading: isRiderUnknown } = useAuth();
  const asked = useQuery(
    procedures.rental.queryOptions(
      { query: { rental_id: id, limit: 1 } },
      { enabled: !isRiderUnknown },
    ),
  );
  const rental = asked.data?.data?.[0];

  const system_id = rental?.system?.id ?? '';
  const system = useQuery(
    procedures.getSystem.queryOptions({ system_id }, { enabled: system_id !== '' }),
  );

  const { id: hardware_id, hardware_product_name } = rental?.hardware ?? {};
  const rack = useQuery(
    procedures.hardware.queryOptions(
      { params: { hardware_id: [hardware_id ?? ''] } },
      { enabled: Boolean(hardware_id) && hardware_product_name?.toLowerCase() === 'bike rack' },
    ),
  );

  // A rack in a room is returned by other steps than one outside, whose lock opens by itself.
  const isPlaceUnknown = rack.isLoading;

  return {
    rental: isPlaceUnknown ? undefined : rental,
    isLoading: asked.isPending || (!rental && asked.isFetching) || isPlaceUnknown,
    tryAgain: () => void asked.refetch(),
    system: system.data,
    /** The system's settings are here, or will not come. */
    isSystemKnown: rental !== undefined && !system.isLoading,
    bikeRoomMac: findBikeRoomMac(rack.data?.data?.[0]),
  };
}
