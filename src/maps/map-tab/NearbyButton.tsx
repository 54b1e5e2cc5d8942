import { useState } from 'react';

import type { MapPoint } from '@/maps/map-view';
import { position } from '@/services/position';
import { withTimeout } from '@/services/withTimeout';
import { Button, Spinner } from '@/theme';

/** Locates the rider. `onLocated` is not called if the phone gives no position. */
export function NearbyButton({ onLocated }: { onLocated: (location: MapPoint) => void }) {
  const [isLocating, setLocating] = useState(false);

  async function handlePress() {
    setLocating(true);
    try {
      await position.askPermission();
      if (await position.isAllowed()) onLocated(await withTimeout(position.current()));
    } catch {
      // The map stays where it is.
    }
    setLocating(false);
  }

  return (
    <Button
      position="absolute"
      bottom={16}
      left={16}
      right={16}
      aria-label="Nearby"
      aria-busy={isLocating}
      disabled={isLocating}
      onPress={handlePress}
      style={{ boxShadow: '0 2px 8px rgba(24, 47, 89, 0.3)' }}
    >
      {isLocating ? <Spinner color="white" /> : 'Nearby'}
    </Button>
  );
}
