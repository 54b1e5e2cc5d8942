import { useQuery } from '@tanstack/react-query';

import { TopHardwareDetailsMap } from '@/maps/route-map';
import { useProcedures } from '@/services/procedures';
import type { Rental } from '@/services/records';

/** A map of where the rental began, and of its route since. */
export function RideMap({ rental: { id, start, hardware } }: { rental: Rental }) {
  const procedures = useProcedures();
  const { data: routes } = useQuery(procedures.rentalRoute.queryOptions({ rental_id: id }));

  return (
    <TopHardwareDetailsMap
      latitude={start?.station?.latitude ?? 0}
      longitude={start?.station?.longitude ?? 0}
      rentalLatitude={start?.latitude ?? 0}
      rentalLongitude={start?.longitude ?? 0}
      productName={hardware?.hardware_product_name ?? ''}
      hardwareNumber={hardware?.number ?? 0}
      routeData={routes}
    />
  );
}
