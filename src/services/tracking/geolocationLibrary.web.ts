import type { Config, Location, State } from 'react-native-background-geolocation';

import { simulatedPhone } from '@/services/phone/simulatedPhone';
import { position } from '@/services/position/position';
import type { Position } from '@/services/position/position.types';
import { withTimeout } from '@/services/withTimeout';

import type { GeolocationLibrary } from './geolocationLibrary.types';

const fixListeners = new Set<(fix: Location) => void>();
const enabledListeners = new Set<(enabled: boolean) => void>();

/** Replaces react-native-background-geolocation in a browser. */
const library: GeolocationLibrary = {
  getState: async () => readState(),

  async reset(config = {}) {
    changeTracking({ config });
    return readState();
  },
  ready: config => library.reset(config),

  start: async () => setEnabled(true),
  stop: async () => setEnabled(false),
  changePace: async isMoving => ({ ...readState(), isMoving }),

  async getCurrentPosition({ timeout = 30, persist = readState().enabled } = {}) {
    const fix = toFix(await withTimeout(position.current(), timeout * 1_000));
    if (persist) void recordAndUpload(fix);
    return fix;
  },

  destroyLocations: async () => true,

  onLocation(listener) {
    fixListeners.add(listener);
    return { remove: () => fixListeners.delete(listener) };
  },
  onEnabledChange(listener) {
    enabledListeners.add(listener);
    return { remove: () => enabledListeners.delete(listener) };
  },

  startBackgroundTask: async () => 0,
  stopBackgroundTask: async () => {},
};

export const geolocationLibrary = () => library;

simulatedPhone.on('moved', here => {
  if (!readState().enabled) return;
  const fix = toFix(here);
  void recordAndUpload(fix);
  for (const listener of fixListeners) listener(fix);
});

function readState() {
  const { enabled, config } = simulatedPhone.state.tracking;
  return { ...config, enabled } as State;
}

function changeTracking(changes: Partial<typeof simulatedPhone.state.tracking>) {
  simulatedPhone.script({ tracking: { ...simulatedPhone.state.tracking, ...changes } });
}

function setEnabled(enabled: boolean) {
  changeTracking({ enabled });
  for (const listener of enabledListeners) listener(enabled);
  return readState();
}

function toFix({ latitude, longitude, accuracy }: Position) {
  return {
    coords: {
      latitude,
      longitude,
      accuracy,
      altitude: 0,
      altitude_accuracy: 1,
      heading: 0,
      speed: 4,
    },
    timestamp: new Date().toISOString(),
    battery: { level: 0.8, is_charging: false },
    activity: { type: 'on_bicycle', confidence: 100 },
    is_moving: true,
    odometer: 0,
  } as Location;
}

/** Uploads each position in a request of its own, as react-native-background-geolocation does on phones. */
async function recordAndUpload(fix: Location) {
  changeTracking({ fixes: [...simulatedPhone.state.tracking.fixes, fix] });
  const { http, persistence }: Config = readState();
  if (!http?.url) return;

  const template = persistence?.locationTemplate;
  const record = template ? fillTemplate(template, fix) : JSON.stringify(fix);
  const body = `{"${http.rootProperty}":${record}}`;
  await fetch(http.url, { method: http.method, headers: http.headers, body }).catch(() => {});
}

/** Replaces "<%= latitude %>", "<%= battery.level %>" and so on with the values of `fix`. */
function fillTemplate(template: string, fix: Location) {
  const values: Record<string, unknown> = { ...fix.coords, ...fix };
  return template.replace(/<%= (\w+)\.?(\w*) %>/g, (_, name, part) => {
    const value = values[name];
    return String(part ? (value as Record<string, unknown>)[part] : value);
  });
}
