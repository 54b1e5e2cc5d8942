import { useEffect, useState } from 'react';

import { position } from '@/services/position';

import type { MapPoint } from '../MapView.types';
import { MapMarker } from './MapMarker';

const LOOK_EVERY_MS = 1_000;

/** Where the app last found the rider: a browser's map does not look by itself. */
export function RiderDot() {
  const [place, setPlace] = useState<MapPoint | null>(null);
  useEffect(() => {
    const look = async () => setPlace(await position.lastKnown());
    void look();
    const timer = setInterval(look, LOOK_EVERY_MS);
    return () => clearInterval(timer);
  }, []);

  return (
    place && (
      <MapMarker coordinate={place} label="Your position">
        <div className="map-rider" />
      </MapMarker>
    )
  );
}
