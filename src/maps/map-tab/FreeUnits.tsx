import { keepPreviousData, useQuery } from '@tanstack/react-query';

import { isNumber } from '@/maps/isNumber';
import { MapMarkers, type Region } from '@/maps/map-view';
import { HardwareMarkerV2, inferMarkerType } from '@/maps/markers';
import { useAuth } from '@/services/auth';
import { useProcedures } from '@/services/procedures';
import type { FreeRoamHardware } from '@/services/records';

import { thinOut } from './thinOut';

const FRESH_MS = 30_000;

/** The free units of the region `asked` for, as many as can be told apart in the one `shown`. */
export function FreeUnits({ asked, shown }: { asked: Region; shown: Region }) {
  const { user } = useAuth();
  const procedures = useProcedures();
  const { data: units } = useQuery(
    procedures.freeRoamHardware.queryOptions(
      { region: asked },
      {
        enabled: Boolean(user.phone && user.userToken),
        staleTime: FRESH_MS,
        // Otherwise every move of the map would take them away for a moment.
        placeholderData: keepPreviousData,
      },
    ),
  );

  return (
    <MapMarkers>
      {thinOut((units ?? []).filter(isPlaced), shown).map(unit => (
        <HardwareMarkerV2
          key={unit.id}
          latitude={unit.lat}
          longitude={unit.long}
          hardwareId={String(unit.id)}
          markerType={inferMarkerType(
            unit.hardware_product_name,
            undefined,
            unit.type_name,
            undefined,
          )}
          batteryPercent={unit.battery_percent}
        />
      ))}
    </MapMarkers>
  );
}

function isPlaced(
  unit: FreeRoamHardware,
): unit is FreeRoamHardware & { lat: number; long: number } {
  return isNumber(unit.lat) && isNumber(unit.long);
}
