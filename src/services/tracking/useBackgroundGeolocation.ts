import { useEffect, useEffectEvent, useState } from 'react';
import type { Location } from 'react-native-background-geolocation';

import { Analytics, failureDetails } from '@/services/analytics';
import { onReturnToApp } from '@/services/app-state';
import { useAuth } from '@/services/auth';

import { geolocationLibrary } from './geolocationLibrary';
import {
  accuracyClass,
  GPS_CONFIGS,
  GPS_POINT_CONFIGS,
  type AccuracyMode,
  type PointPreset,
} from './presets';
import {
  configureAndStart,
  isConfiguredFor,
  markRiderAsMoving,
  resumeOrEndTracking,
} from './tracking';
import { trackFailedReading, trackInaccurateReading, trackRejectedFix } from './trackingEvents';

type Options = {
  accuracyMode?: AccuracyMode;
  /** For the analytics events. */
  rentalId?: string;
};

const FIRST_FIX_MAXIMUM_AGE_MS = 5_000;

/**
 * Records the rider's route, even in the background and after the app is closed, until a screen stops
 * it. All screens share one tracking. None of the functions throws.
 */
export function useBackgroundGeolocation({ accuracyMode = 'high', rentalId }: Options = {}) {
  const { user, loading } = useAuth();
  const { phone, userToken } = user;
  const [isTracking, setIsTracking] = useState(false);
  const [currentLocation, setCurrentLocation] = useState<Location | null>(null);
  const [error, setError] = useState<string | null>(null);
  const [currentMode, setCurrentMode] = useState(accuracyMode);

  async function readPosition(preset: PointPreset, maximumAge: number) {
    const { samples, desiredAccuracy, timeoutSeconds: timeout } = GPS_POINT_CONFIGS[preset];
    // The library uploads each persisted position as the configured rider's: persist only that rider's.
    const persist = isConfiguredFor({ phone, userToken });
    const request = { samples, desiredAccuracy, timeout, maximumAge, persist };
    return geolocationLibrary().getCurrentPosition(request);
  }

  async function startTracking(mode = currentMode) {
    try {
      await configureAndStart(mode, { phone, userToken });
    } catch (failure) {
      handleStartFailure(failure);
      return false;
    }
    setCurrentMode(mode);
    setIsTracking(true);
    // Not awaited: the first position may take ten seconds.
    markRiderAsMoving()
      .then(() => readPosition('quick', FIRST_FIX_MAXIMUM_AGE_MS))
      .then(setCurrentLocation, handleStartFailure);
    return true;
  }

  function handleStartFailure(failure: unknown) {
    void Analytics.track('Background Geo Config Error', failureDetails(failure));
    setError('Failed to configure location tracking');
  }

  async function stopTracking() {
    try {
      await geolocationLibrary().stop();
      setIsTracking(false);
    } catch (failure) {
      void Analytics.track('Background Geo Stop Error', failureDetails(failure));
      setError('Failed to stop tracking');
    }
  }

  async function getCurrentLocation(preset: PointPreset = 'balanced') {
    const { maximumAgeMs, maxAcceptableAccuracy } = GPS_POINT_CONFIGS[preset];
    try {
      const fix = await readPosition(preset, maximumAgeMs);
      if (fix.coords.accuracy > maxAcceptableAccuracy) {
        trackInaccurateReading(fix, preset, rentalId);
      }
      setCurrentLocation(fix);
      return fix;
    } catch (failure) {
      trackFailedReading(failure, preset, rentalId);
      setError('Failed to get current location');
      return null;
    }
  }

  /** Despite its name, asks for a rough position, which the phone finds without GPS. */
  async function preWarmGPS() {
    try {
      await geolocationLibrary().getCurrentPosition({
        samples: 1,
        desiredAccuracy: accuracyClass.low,
        timeout: 5,
        maximumAge: 30_000,
        persist: false,
      });
    } catch {
      // If the problem lasts, the next call of `getCurrentLocation` reports it.
    }
  }

  async function setAccuracyMode(mode: AccuracyMode) {
    if (isTracking) await startTracking(mode);
    else setCurrentMode(mode);
  }

  const resumeOrEnd = useEffectEvent(() => {
    resumeOrEndTracking(currentMode, { phone, userToken }).then(
      setIsTracking,
      (failure: unknown) => {
        void Analytics.track('Background Geo Config Error', failureDetails(failure));
      },
    );
  });

  useEffect(() => {
    // Until the signed-in rider is loaded, tracking would be ended for lack of a rider.
    if (loading) return;
    resumeOrEnd();
    // The rider may have taken back the location permission, or "Allow Once" has ended.
    return onReturnToApp(() => resumeOrEnd());
  }, [loading, phone, userToken]);

  const handleFix = useEffectEvent((fix: Location) => {
    const { accuracy } = fix.coords;
    // Ignore a fix without an accuracy: it may be far off.
    if (!accuracy) return;
    const isAccurate = accuracy <= GPS_CONFIGS[currentMode].maxAcceptableAccuracy;
    if (isAccurate) setCurrentLocation(fix);
    else trackRejectedFix(fix, currentMode, rentalId);
  });

  useEffect(() => {
    try {
      const subscriptions = [
        // Without an error callback, the library would call the first callback for errors too.
        geolocationLibrary().onLocation(
          fix => handleFix(fix),
          () => {},
        ),
        geolocationLibrary().onEnabledChange(setIsTracking),
      ];
      return () => subscriptions.forEach(subscription => subscription.remove());
    } catch {
      // This build lacks the native module. `resumeOrEnd` fails for the same reason, and reports it to
      // analytics.
    }
  }, []);

  return {
    isTracking,
    currentLocation,
    error,
    currentMode,
    startTracking,
    stopTracking,
    getCurrentLocation,
    preWarmGPS,
    setAccuracyMode,
    gpsConfig: GPS_CONFIGS[currentMode],
    pointConfigs: GPS_POINT_CONFIGS,
  };
}
