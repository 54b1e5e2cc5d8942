import { keepPreviousData, useQuery } from '@tanstack/react-query';

import { isNumber } from '@/maps/isNumber';
import { MapMarkers, type Region } from '@/maps/map-view';
import { HardwareMarkerV2, inferMarkerType } from '@/maps/markers';
import { useAuth } from '@/services/auth';
import { useProcedures } from '@/services/procedures';
import type { FreeRoamHardware } from '@/services/records';

import { thinOutMarkers } from './thinOutMarkers';

const STALE_AFTER_MS = 30_000;

type FreeUnitMarkersProps = {
  /** The region whose units are loaded. It changes less often than the visible one, to spare the server. */
  fetchedRegion: Region;
  visibleRegion: Region;
};

/** The units that stand free, outside any station. */
export function FreeUnitMarkers({ fetchedRegion, visibleRegion }: FreeUnitMarkersProps) {
  const { user } = useAuth();
  const procedures = useProcedures();
  const { data: units } = useQuery(
    procedures.freeRoamHardware.queryOptions(
      { region: fetchedRegion },
      {
        enabled: Boolean(user.phone && user.userToken),
        staleTime: STALE_AFTER_MS,
        // Keeps the markers on the map while a new region loads.
        placeholderData: keepPreviousData,
      },
    ),
  );

  return (
    <MapMarkers>
      {thinOutMarkers((units ?? []).filter(hasNumericCoordinates), visibleRegion).map(unit => (
        <HardwareMarkerV2
          key={unit.id}
          latitude={unit.lat}
          longitude={unit.long}
          hardwareId={String(unit.id)}
          markerType={inferMarkerType(unit.hardware_product_name, undefined, unit.type_name)}
          batteryPercent={unit.battery_percent}
        />
      ))}
    </MapMarkers>
  );
}

function hasNumericCoordinates(
  unit: FreeRoamHardware,
): unit is FreeRoamHardware & { lat: number; long: number } {
  return isNumber(unit.lat) && isNumber(unit.long);
}
