/** The geolocation library's values for `desiredAccuracy`. */
export const accuracyClass = { navigation: -2, high: -1, low: 100 } as const;

export type AccuracyMode = 'high' | 'standard';
export type PointPreset = 'quick' | 'balanced' | 'precise';

/** For continuous tracking. "high" finds the rider more exactly, but uses more battery. */
export const GPS_CONFIGS = {
  high: {
    samples: 3,
    distanceFilter: 5,
    maxAcceptableAccuracy: 50,
    desiredAccuracy: accuracyClass.navigation,
    timeoutSeconds: 15,
    updateIntervalMs: 5_000,
    fastestUpdateIntervalMs: 2_000,
  },
  standard: {
    samples: 2,
    distanceFilter: 10,
    maxAcceptableAccuracy: 65,
    desiredAccuracy: accuracyClass.high,
    timeoutSeconds: 10,
    updateIntervalMs: 10_000,
    fastestUpdateIntervalMs: 5_000,
  },
} as const;

/** For reading the position once. */
export const GPS_POINT_CONFIGS = {
  quick: {
    samples: 1,
    maxAcceptableAccuracy: 100,
    desiredAccuracy: accuracyClass.high,
    timeoutSeconds: 10,
    maximumAgeMs: 10_000,
  },
  balanced: {
    samples: 2,
    maxAcceptableAccuracy: 50,
    desiredAccuracy: accuracyClass.navigation,
    timeoutSeconds: 15,
    maximumAgeMs: 0,
  },
  precise: {
    samples: 3,
    maxAcceptableAccuracy: 30,
    desiredAccuracy: accuracyClass.navigation,
    timeoutSeconds: 25,
    maximumAgeMs: 0,
  },
} as const;
