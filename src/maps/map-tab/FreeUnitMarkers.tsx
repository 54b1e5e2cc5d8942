import { keepPreviousData, useQuery } from '@tanstack/react-query';

import { isNumber } from '@/maps/isNumber';
import { MapMarkers, type Region } from '@/maps/map-view';
import { HardwareMarkerV2, inferMarkerType } from '@/maps/markers';
import { useAuth } from '@/services/auth';
import { useProcedures } from '@/services/procedures';
import type { FreeRoamHardware } from '@/services/records';

import { thinOutMarkers } from './thinOutMarkers';
import { useThrottledRegion } from './useThrottledRegion';

const STALE_AFTER_MS = 30_000;
/** Zoomed out farther than this, the map would show more free units than riders can tell apart. */
const MAX_LATITUDE_DELTA = 0.06;

/** The units that stand free, outside any station, once the rider has zoomed in. */
export function FreeUnitMarkers({ region }: { region: Region }) {
  const isZoomedIn = region.latitudeDelta <= MAX_LATITUDE_DELTA;
  // Spares the server a request for each of many quick moves.
  const fetchedRegion = useThrottledRegion(isZoomedIn ? region : undefined);

  if (!isZoomedIn || !fetchedRegion) return null;
  return <FetchedUnitMarkers fetchedRegion={fetchedRegion} visibleRegion={region} />;
}

type FetchedUnitMarkersProps = { fetchedRegion: Region; visibleRegion: Region };

function FetchedUnitMarkers({ fetchedRegion, visibleRegion }: FetchedUnitMarkersProps) {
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
