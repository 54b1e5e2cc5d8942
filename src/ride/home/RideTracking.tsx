import { useQueries } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { Analytics } from '@/services/analytics';
import { onReturnToApp } from '@/services/app-state';
import { useAuth } from '@/services/auth';
import { ensureRentalPermissions, type PermissionResult } from '@/services/permissions';
import { useProcedures } from '@/services/procedures';
import type { Rental, RentalSystem } from '@/services/records';
import { useBackgroundGeolocation } from '@/services/tracking';
import { useOneAtATime } from '@/shell/components/useSingleRun';
import { LocationPermissionModal, openLocationSettings } from '@/shell/permissions';

/** Tracks the rider's position as long as an active rental belongs to a system that asks for it. */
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
  const isTrackingNeeded = needsTracking(systems.map(({ data }) => data));

  const eventProperties = (result: PermissionResult | undefined) => ({
    user_id: user.metadata.id,
    active_rentals: rentals.length,
    permission_status: result?.status,
  });

  const askAndStart = useOneAtATime(async () => {
    const { success, result } = await ensureRentalPermissions();
    setRefusal(success ? undefined : result);
    const properties = eventProperties(result);
    if (success) {
      const hasStarted = await startTracking();
      if (hasStarted) void Analytics.track('Dashboard Location Tracking Started', properties);
    } else if (!refusal) {
      // Only for the first refusal, which opens the modal below.
      void Analytics.track('Dashboard Tracking Blocked - Location Permission', properties);
    }
  });

  const syncTracking = useEffectEvent(async () => {
    if (isTrackingNeeded && !isTracking) await askAndStart();
    // `isTrackingNeeded` is undefined while a system is still loading: tracking then goes on.
    if (isTrackingNeeded === false && isTracking) await stopTracking();
  });
  useEffect(() => void syncTracking(), [isTrackingNeeded, isTracking]);

  // If tracking has failed or the permission was refused, it is tried again when the rider comes back from
  // another screen or from the phone's settings.
  useEffect(() => {
    if (isFocused) void syncTracking();
  }, [isFocused]);
  const handleReturnToApp = useEffectEvent(async () => {
    setChecking(true);
    await syncTracking();
    setChecking(false);
  });
  useEffect(() => onReturnToApp(() => void handleReturnToApp()), []);

  return (
    <LocationPermissionModal
      visible={Boolean(refusal && isTrackingNeeded && isFocused)}
      permissionStatus={refusal}
      isLoading={isChecking}
      onOpenSettings={() => {
        void Analytics.track('Dashboard Location Settings Opened', eventProperties(refusal));
        void openLocationSettings();
      }}
      onDismiss={() => {
        setRefusal(undefined);
        void Analytics.track('Dashboard Location Permission - Dismissed', eventProperties(refusal));
      }}
    />
  );
}

/** Whether any system needs the rider's position. Undefined if that depends on a system that still loads. */
function needsTracking(systems: readonly (RentalSystem | undefined)[]) {
  if (systems.some(system => system?.use_user_device_gps === true)) return true;
  return systems.includes(undefined) ? undefined : false;
}
