import { useEffect, useState } from 'react';

import { position } from '@/services/position';

import type { MapPoint } from '../MapView.types';
import { MapMarker } from './MapMarker';

const POLL_MS = 1_000;

/** The rider's last known position. Phones' maps draw such a dot by themselves, Leaflet does not. */
export function RiderDot() {
  const [lastPosition, setLastPosition] = useState<MapPoint | null>(null);
  useEffect(() => {
    const update = async () => setLastPosition(await position.lastKnown());
    void update();
    const timer = setInterval(update, POLL_MS);
    return () => clearInterval(timer);
  }, []);

  return (
    lastPosition && (
      <MapMarker coordinate={lastPosition} label="Your position">
        <div className="map-rider" />
      </MapMarker>
    )
  );
}
