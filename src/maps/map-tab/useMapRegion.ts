import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { MapHandle, MapPoint, Region } from '@/maps/map-view';
import { useAuth } from '@/services/auth';
import { position } from '@/services/position';
import { useProcedures } from '@/services/procedures';
import type { Station } from '@/services/records';

import { hasNonZeroCoordinates, locateRental } from './coordinates';

/** About ten kilometres from top to bottom. */
const INITIAL_DELTAS = { latitudeDelta: 0.0922, longitudeDelta: 0.0421 };

/** Opens the map at the active rental or, without one, at the rider. */
export function useMapRegion(stations: readonly Station[]) {
  const { user } = useAuth();
  const rentalPosition = useInitialRentalPosition();
  const map = useRef<MapHandle>(null);
  const [isMapReady, setMapReady] = useState(false);
  /** Where `moveMapTo` has put the map, which may be elsewhere by now. */
  const [targetRegion, setTargetRegion] = useState<Region>();
  const [visibleRegion, setVisibleRegion] = useState<Region>();
  const [riderPosition, setRiderPosition] = useState<MapPoint>();

  function moveMapTo({ latitude, longitude }: MapPoint) {
    const region = { latitude, longitude, ...INITIAL_DELTAS };
    setTargetRegion(region);
    setVisibleRegion(region);
  }

  // Until the phone has located the rider, the map shows their last position on the server, or any station.
  if (!targetRegion && !rentalPosition) {
    const lastPosition = { lat: user.metadata.latitude, long: user.metadata.longitude };
    const knownPlace = [lastPosition, ...stations].find(hasNonZeroCoordinates);
    if (knownPlace) moveMapTo({ latitude: knownPlace.lat, longitude: knownPlace.long });
  }

  const handleRiderLocated = useEffectEvent((newPosition: MapPoint) => {
    setRiderPosition(newPosition);
    if (!rentalPosition) moveMapTo(newPosition);
  });
  useEffect(() => {
    async function locateRider() {
      if (await position.askPermission()) handleRiderLocated(await position.current());
    }
    locateRider().catch(() => {});
  }, []);

  useEffect(() => {
    if (isMapReady && rentalPosition) flyTo(map.current, rentalPosition, 0.005);
  }, [isMapReady, rentalPosition]);

  function flyToRider(newPosition: MapPoint) {
    setRiderPosition(newPosition);
    flyTo(map.current, newPosition, 0.01);
  }

  return {
    mapProps: {
      ref: map,
      region: targetRegion,
      onReady: () => setMapReady(true),
      onRegionChangeComplete: setVisibleRegion,
    },
    visibleRegion,
    riderPosition,
    flyToRider,
  };
}

/** Where the active rental was when it was first loaded. Refetches do not change the result. */
function useInitialRentalPosition() {
  const { user } = useAuth();
  const procedures = useProcedures();
  const { data, isFetchedAfterMount } = useQuery(
    procedures.rental.queryOptions(
      { query: { limit: 10, status: 'active', order: 'desc' } },
      { enabled: Boolean(user.phone && user.userToken) },
    ),
  );
  const [initialPosition, setInitialPosition] = useState<MapPoint>();

  // Cached data from an earlier visit may still list a rental that has ended.
  const rental = isFetchedAfterMount ? data?.data?.[0] : undefined;
  const rentalPosition = rental && locateRental(rental);
  if (!initialPosition && rentalPosition) setInitialPosition(rentalPosition);
  return initialPosition;
}

function flyTo(map: MapHandle | null, { latitude, longitude }: MapPoint, delta: number) {
  map?.animateToRegion({ latitude, longitude, latitudeDelta: delta, longitudeDelta: delta }, 1_000);
}
