import type { Location } from 'react-native-background-geolocation';

import { Analytics, failureDetails, failureText } from '@/services/analytics';

import { GPS_CONFIGS, GPS_POINT_CONFIGS, type AccuracyMode, type PointPreset } from './presets';

export function trackInaccurateReading(fix: Location, preset: PointPreset, rentalId?: string) {
  void Analytics.track('GPSAccuracyInfo', {
    accuracy: fix.coords.accuracy,
    threshold: GPS_POINT_CONFIGS[preset].maxAcceptableAccuracy,
    mode: preset,
    context: 'get_current_location',
    ...ofRental(rentalId),
  });
}

export function trackFailedReading(error: unknown, preset: PointPreset, rentalId?: string) {
  void Analytics.track('Background Geo Location Error', failureDetails(error));
  void Analytics.track('CurrentLocationError', {
    error: failureText(error),
    mode: preset,
    ...ofRental(rentalId),
  });
}

export function trackRejectedFix({ coords }: Location, mode: AccuracyMode, rentalId?: string) {
  void Analytics.track('LocationFiltered', {
    accuracy: coords.accuracy,
    threshold: GPS_CONFIGS[mode].maxAcceptableAccuracy,
    mode,
    latitude: coords.latitude,
    longitude: coords.longitude,
    ...ofRental(rentalId),
  });
}

const ofRental = (rentalId?: string) => (rentalId ? { rental_id: rentalId } : {});
