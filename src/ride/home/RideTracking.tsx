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
  const [refusal, setRefusal] = useState<PermissionResult>();
  const [isChecking, setChecking] = useState(false);

  const systemIds = [...new Set(rentals.flatMap(({ system }) => system?.id || []))];
  const systems = useQueries({
    queries: systemIds.map(system_id => procedures.getSystem.queryOptions({ system_id })),
  });
  const isNeeded = needsTracking(systems.map(({ data }) => data));

  const trackingFacts = (result: PermissionResult | undefined) => ({
    user_id: user.metadata.id,
    active_rentals: rentals.length,
    permission_status: result?.status,
  });

  const askAndStart = useOneAtATime(async () => {
    const { success, result } = await ensureRentalPermissions();
    setRefusal(success ? undefined : result);
    const facts = trackingFacts(result);
    if (success) {
      const hasStarted = await startTracking();
      if (hasStarted) void Analytics.track('Dashboard Location Tracking Started', facts);
    } else if (!refusal) {
      // Tracked once, when the modal opens.
      void Analytics.track('Dashboard Tracking Blocked - Location Permission', facts);
    }
  });

  const startOrStop = useEffectEvent(async () => {
    if (isNeeded && !isTracking) await askAndStart();
    // `isNeeded` is undefined while a system is still loading: tracking then goes on.
    if (isNeeded === false && isTracking) await stopTracking();
  });
  useEffect(() => void startOrStop(), [isNeeded, isTracking]);

  // Tracking may have failed, or its permission been refused. So it is tried again when the rider comes
  // back from another screen or from the settings.
  useEffect(() => {
    if (isFocused) void startOrStop();
  }, [isFocused]);
  const handleReturnToApp = useEffectEvent(async () => {
    void markRiderAsMoving();
    setChecking(true);
    await startOrStop();
    setChecking(false);
  });
  useEffect(() => onReturnToApp(() => void handleReturnToApp()), []);

  return (
    <LocationPermissionModal
      visible={Boolean(refusal && isNeeded && isFocused)}
      permissionStatus={refusal}
      isLoading={isChecking}
      onOpenSettings={() => {
        void Analytics.track('Dashboard Location Settings Opened', trackingFacts(refusal));
        void openLocationSettings();
      }}
      onDismiss={() => {
        setRefusal(undefined);
        void Analytics.track('Dashboard Location Permission - Dismissed', trackingFacts(refusal));
      }}
    />
  );
}
