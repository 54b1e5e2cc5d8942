import { useEffect, useEffectEvent, useState } from 'react';
import type { Location } from 'react-native-background-geolocation';

import { Analytics, failureDetails, failureText } from '@/services/analytics';
import { useAuth } from '@/services/auth';

import { locationKit } from './locationKit';
import {
  accuracyClass,
  GPS_CONFIGS,
  GPS_POINT_CONFIGS,
  judgeFix,
  type AccuracyMode,
  type PointPreset,
} from './presets';
import { configureAndStart, expectMovement, takeOverTracking, uploadsAs } from './tracking';

type Options = {
  accuracyMode?: AccuracyMode;
  /** Named in the events about inexact fixes. */
  rentalId?: string;
};

const FIRST_FIX_MAXIMUM_AGE_MS = 5_000;

/**
 * Records the rider's way, also in the background and after the app is closed, until some screen
 * stops it. Every screen that uses this sees the same tracking. Nothing here throws.
 */
export function useBackgroundGeolocation({ accuracyMode = 'high', rentalId }: Options = {}) {
  const { user, loading } = useAuth();
  const { phone, userToken } = user;
  const [isTracking, setIsTracking] = useState(false);
  const [currentLocation, setCurrentLocation] = useState<Location | null>(null);
  const [error, setError] = useState<string | null>(null);
  const [currentMode, setCurrentMode] = useState(accuracyMode);
  const ofRental = rentalId ? { rental_id: rentalId } : {};

  async function takeFix(preset: PointPreset, maximumAge: number) {
    const { samples, desiredAccuracy, timeoutSeconds: timeout } = GPS_POINT_CONFIGS[preset];
    const persist = uploadsAs({ phone, userToken });
    const request = { samples, desiredAccuracy, timeout, maximumAge, persist };
    return locationKit().getCurrentPosition(request);
  }

  /** Answers whether it runs. */
  async function startTracking(mode = currentMode) {
    function fail(failure: unknown) {
      void Analytics.track('Background Geo Config Error', failureDetails(failure));
      setError('Failed to configure location tracking');
    }

    try {
      await configureAndStart(mode, { phone, userToken });
    } catch (failure) {
      fail(failure);
      return false;
    }
    setCurrentMode(mode);
    setIsTracking(true);
    // Nobody waits for the first fix: it may take ten seconds, and the kit runs without one.
    expectMovement()
      .then(() => takeFix('quick', FIRST_FIX_MAXIMUM_AGE_MS))
      .then(setCurrentLocation, fail);
    return true;
  }

  async function stopTracking() {
    try {
      await locationKit().stop();
      setIsTracking(false);
    } catch (failure) {
      void Analytics.track('Background Geo Stop Error', failureDetails(failure));
      setError('Failed to stop tracking');
    }
  }

  async function getCurrentLocation(preset: PointPreset = 'balanced') {
    const { maximumAgeMs, maxAcceptableAccuracy } = GPS_POINT_CONFIGS[preset];
    try {
      const fix = await takeFix(preset, maximumAgeMs);
      if (fix.coords.accuracy > maxAcceptableAccuracy) {
        void Analytics.track('GPSAccuracyInfo', {
          accuracy: fix.coords.accuracy,
          threshold: maxAcceptableAccuracy,
          mode: preset,
          context: 'get_current_location',
          ...ofRental,
        });
      }
      setCurrentLocation(fix);
      return fix;
    } catch (failure) {
      void Analytics.track('Background Geo Location Error', failureDetails(failure));
      void Analytics.track('CurrentLocationError', {
        error: failureText(failure),
        mode: preset,
        ...ofRental,
      });
      setError('Failed to get current location');
      return null;
    }
  }

  /** Wakes the receiver, so that the next real reading comes sooner. */
  async function preWarmGPS() {
    try {
      await locationKit().getCurrentPosition({
        samples: 1,
        desiredAccuracy: accuracyClass.low,
        timeout: 5,
        maximumAge: 30_000,
        persist: false,
      });
    } catch {
      // The real reading will tell.
    }
  }

  async function setAccuracyMode(mode: AccuracyMode) {
    if (isTracking) await startTracking(mode);
    else setCurrentMode(mode);
  }

  const takeOver = useEffectEvent(() => takeOverTracking(currentMode, { phone, userToken }));

  useEffect(() => {
    // The rider of a running tracking may not have been read yet.
    if (loading) return;
    takeOver().then(setIsTracking, (failure: unknown) => {
      void Analytics.track('Background Geo Config Error', failureDetails(failure));
    });
  }, [loading, phone, userToken]);

  const considerFix = useEffectEvent((fix: Location) => {
    const { accuracy, latitude, longitude } = fix.coords;
    const judgement = judgeFix(accuracy, currentMode);
    if (judgement === 'accept') setCurrentLocation(fix);
    if (judgement === 'report') {
      void Analytics.track('LocationFiltered', {
        accuracy,
        threshold: GPS_CONFIGS[currentMode].maxAcceptableAccuracy,
        mode: currentMode,
        latitude,
        longitude,
        ...ofRental,
      });
    }
  });

  useEffect(() => {
    try {
      const subscriptions = [
        // Without a second listener, the first one would get failures as fixes that have no place.
        locationKit().onLocation(
          fix => considerFix(fix),
          () => {},
        ),
        locationKit().onEnabledChange(setIsTracking),
      ];
      return () => subscriptions.forEach(subscription => subscription.remove());
    } catch {
      // This build has no kit, as the look for a running tracking reports.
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
