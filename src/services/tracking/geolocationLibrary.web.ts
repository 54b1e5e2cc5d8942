import type { Config, Location, State } from 'react-native-background-geolocation';

import { simulatedPhone } from '@/services/phone/simulatedPhone';
import { position } from '@/services/position/position';
import type { Position } from '@/services/position/position.types';

import type { GeolocationLibrary } from './geolocationLibrary.types';

const fixListeners = new Set<(fix: Location) => void>();
const enabledListeners = new Set<(enabled: boolean) => void>();

const library: GeolocationLibrary = {
  getState: async () => stateOf(),

  async reset(config = {}) {
    changeTracking({ config });
    return stateOf();
  },
  ready: config => library.reset(config),

  start: async () => setEnabled(true),
  stop: async () => setEnabled(false),
  changePace: async isMoving => ({ ...stateOf(), isMoving }),

  async getCurrentPosition({ timeout = 30, persist = stateOf().enabled } = {}) {
    const fix = await new Promise<Location>((resolve, reject) => {
      const timer = setTimeout(() => reject(new Error('Location timeout')), timeout * 1_000);
      position
        .current()
        .then(here => resolve(fixAt(here)), reject)
        .finally(() => clearTimeout(timer));
    });
    if (persist) void upload(fix);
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
  if (!stateOf().enabled) return;
  const fix = fixAt(here);
  void upload(fix);
  for (const listener of fixListeners) listener(fix);
});

function stateOf() {
  const { enabled, config } = simulatedPhone.state.tracking;
  return { ...config, enabled } as State;
}

function changeTracking(changes: Partial<typeof simulatedPhone.state.tracking>) {
  simulatedPhone.script({ tracking: { ...simulatedPhone.state.tracking, ...changes } });
}

function setEnabled(enabled: boolean) {
  changeTracking({ enabled });
  for (const listener of enabledListeners) listener(enabled);
  return stateOf();
}

function fixAt({ latitude, longitude, accuracy }: Position) {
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

/** Like the library: one request for each fix, with the configured template. */
async function upload(fix: Location) {
  changeTracking({ fixes: [...simulatedPhone.state.tracking.fixes, fix] });
  const { http, persistence }: Config = stateOf();
  if (!http?.url) return;

  const template = persistence?.locationTemplate;
  const record = template ? fillTemplate(template, fix) : JSON.stringify(fix);
  const body = `{"${http.rootProperty}":${record}}`;
  await fetch(http.url, { method: http.method, headers: http.headers, body }).catch(() => {});
}

/** Inserts the fix's values for "<%= latitude %>", "<%= battery.level %>" and so on. */
function fillTemplate(template: string, fix: Location) {
  const values: Record<string, unknown> = { ...fix.coords, ...fix };
  return template.replace(/<%= (\w+)\.?(\w*) %>/g, (_, name, part) => {
    const value = values[name];
    return String(part ? (value as Record<string, unknown>)[part] : value);
  });
}
