import { useState } from 'react';

import type { MapPoint } from '@/maps/map-view';
import { inTime } from '@/services/inTime';
import { position } from '@/services/position';
import { Button, Spinner } from '@/theme';

/** Asks the phone where the rider is. Without an answer nothing happens. */
export function NearbyButton({ onFound }: { onFound: (place: MapPoint) => void }) {
  const [isLooking, setLooking] = useState(false);

  async function handlePress() {
    setLooking(true);
    try {
      await position.askPermission();
      if (await position.isAllowed()) onFound(await inTime(position.current()));
    } catch {
      // The map stays where it is.
    }
    setLooking(false);
  }

  return (
    <Button
      position="absolute"
      bottom={16}
      left={16}
      right={16}
      aria-label="Nearby"
      aria-busy={isLooking}
      disabled={isLooking}
      onPress={handlePress}
      style={{ boxShadow: '0 2px 8px rgba(24, 47, 89, 0.3)' }}
    >
      {isLooking ? <Spinner color="white" /> : 'Nearby'}
    </Button>
  );
}
