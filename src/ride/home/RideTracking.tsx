import { useQueries } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { Analytics } from '@/services/analytics';
import { onReturnToApp } from '@/services/app-state';
import { useAuth } from '@/services/auth';
import { ensureRentalPermissions, type PermissionResult } from '@/services/permissions';
import { useProcedures } from '@/services/procedures';
import type { Rental } from '@/services/records';
import { markRiderAsMoving, useBackgroundGeolocation } from '@/services/tracking';
import { useOneAtATime } from '@/shell/components/useSingleRun';
import { LocationPermissionModal, openLocationSettings } from '@/shell/permissions';

import { needsTracking } from './needsTracking';

/** Tracks the rider's location while the system of a running rental needs it. */
export function RideTracking({ rentals }: { rentals: readonly Rental[] }) {
  const { user } = useAuth();
  const procedures = useProcedures();
  const { isTracking, startTracking, stopTracking } = useBackgroundGeolocation();
  const isFocused = useIsFocused();
  const [refused, setRefused] = useState<PermissionResult>();
  const [isChecking, setChecking] = useState(false);

  const systemIds = [...new Set(rentals.flatMap(({ system }) => system?.id || []))];
  const systems = useQueries({
    queries: systemIds.map(system_id => procedures.getSystem.queryOptions({ system_id })),
  });
  const isNeeded = needsTracking(systems.map(({ data }) => data));

  const describe = (result: PermissionResult | undefined) => ({
    user_id: user.metadata.id,
    active_rentals: rentals.length,
    permission_status: result?.status,
  });

  const start = useOneAtATime(async () => {
    const { success, result } = await ensureRentalPermissions();
    setRefused(success ? undefined : result);
    if (!success) {
      // The modal is open already, and its event was tracked when it opened.
      if (refused) return;
      void Analytics.track('Dashboard Tracking Blocked - Location Permission', describe(result));
    } else if (await startTracking()) {
      void Analytics.track('Dashboard Location Tracking Started', describe(result));
    }
  });

  const startOrStop = useEffectEvent(async () => {
    if (isNeeded && !isTracking) await start();
    if (isNeeded === false && isTracking) await stopTracking();
  });
  useEffect(() => void startOrStop(), [isNeeded, isTracking]);

  // Tracking may have failed, or its permission been refused. So it is tried again when the rider comes
  // back from another screen or from the settings.
  useEffect(() => {
    if (isFocused) void startOrStop();
  }, [isFocused]);
  const handleReturn = useEffectEvent(async () => {
    void markRiderAsMoving();
    setChecking(true);
    await startOrStop();
    setChecking(false);
  });
  useEffect(() => onReturnToApp(() => void handleReturn()), []);

  return (
    <LocationPermissionModal
      visible={Boolean(refused && isNeeded && isFocused)}
      permissionStatus={refused}
      isLoading={isChecking}
      onOpenSettings={() => {
        void Analytics.track('Dashboard Location Settings Opened', describe(refused));
        void openLocationSettings();
      }}
      onDismiss={() => {
        setRefused(undefined);
        void Analytics.track('Dashboard Location Permission - Dismissed', describe(refused));
      }}
    />
  );
}
