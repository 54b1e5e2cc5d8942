import { Platform } from 'react-native';
import type { Config } from 'react-native-background-geolocation';

import { translate } from '@/localisation';
import { basicAuthorization } from '@/services/rest';

import {
  identityHeaders,
  LOCATION_ADDRESS,
  UPLOAD_TIMEOUT_MS,
  type TrackedRider,
} from './locationUpload';
import { GPS_CONFIGS, type AccuracyMode } from './presets';

/** The JSON of an uploaded position. The library inserts the values, without quotes around text. */
const fixTemplate = `{
  "coords": {
    "latitude": <%= latitude %>,
    "longitude": <%= longitude %>,
    "accuracy": <%= accuracy %>,
    "altitude": <%= altitude %>,
    "altitudeAccuracy": <%= altitude_accuracy %>,
    "heading": <%= heading %>,
    "speed": <%= speed %>
  },
  "timestamp": "<%= timestamp %>",
  "battery": { "level": <%= battery.level %>, "is_charging": <%= battery.is_charging %> },
  "activity": { "type": "<%= activity.type %>", "confidence": <%= activity.confidence %> },
  "is_moving": <%= is_moving %>,
  "odometer": <%= odometer %>
}`.replace(/\n\s*/g, '');

/** Makes the geolocation library record and upload a ride by itself, even after the app is closed. */
export function trackingConfig(
  mode: AccuracyMode,
  rider: TrackedRider,
  deviceToken?: string,
): Config {
  const preset = GPS_CONFIGS[mode];
  return {
    geolocation: {
      desiredAccuracy: preset.desiredAccuracy,
      distanceFilter: preset.distanceFilter,
      locationUpdateInterval: preset.updateIntervalMs,
      fastestLocationUpdateInterval: preset.fastestUpdateIntervalMs,
      elasticityMultiplier: 2,
      stopTimeout: 3, // minutes
      stationaryRadius: 25, // metres
      showsBackgroundLocationIndicator: true,
      // With access only "while using the app", an iPhone cannot resume paused updates in the background: the
      // route after a stop would be missing.
      pausesLocationUpdatesAutomatically: false,
      // Access "while using the app" is enough. On Android, `ensureRentalPermissions` has already asked for
      // "always". On iPhones the library asks for it, but must show no alert if the rider refuses.
      locationAuthorizationRequest: Platform.OS === 'android' ? 'WhenInUse' : 'Always',
      disableLocationAuthorizationAlert: Platform.OS === 'ios',
    },
    activity: { activityRecognitionInterval: 10_000 },
    app: {
      stopOnTerminate: false,
      startOnBoot: true,
      enableHeadless: true,
      preventSuspend: true,
      notification: {
        title: 'Location Tracking',
        text: 'Active',
        channelName: 'Background Location',
        // Android draws this icon as a white silhouette: the app's own icon would be a blob.
        smallIcon: 'drawable/notification_icon',
        priority: notificationPriority.high,
        sticky: true,
      },
      backgroundPermissionRationale: {
        title: translate('backgroundpermissionrationaletitle'),
        message: translate('backgroundpermissionrationalemessage'),
        positiveAction: translate('backgroundpermissionrationalepositiveaction'),
        negativeAction: translate('backgroundpermissionrationalenegativeaction'),
      },
    },
    http: {
      url: LOCATION_ADDRESS,
      method: 'POST',
      headers: {
        Authorization: basicAuthorization(rider.phone, rider.userToken),
        ...identityHeaders(rider, deviceToken),
      },
      rootProperty: 'location',
      autoSync: true,
      autoSyncThreshold: 1,
      batchSync: true,
      maxBatchSize: 1,
      timeout: UPLOAD_TIMEOUT_MS,
    },
    persistence: {
      locationTemplate: fixTemplate,
      persistMode: persistMode.locationsOnly,
      maxRecordsToPersist: 50,
      maxDaysToPersist: 3,
    },
    logger: { debug: false, logLevel: logLevel.errors },
  };
}

// Copied, because importing react-native-background-geolocation would load its native module.
const notificationPriority = { high: 1 } as const;
const persistMode = { locationsOnly: 1 } as const;
const logLevel = { errors: 1 } as const;
