import type { Station } from '@/services/records';
import { settings } from '@/services/settings';

export type PinKind =
  | 'bike'
  | 'e-bike'
  | 'locker'
  | 'rack'
  | 'bike room'
  | 'scooter'
  | 'kayak'
  | 'beach chair'
  | 'dual-system-bike'
  | 'dual-system-e-bike'
  | 'IoT'
  | 'tracker';

/** A kind that has a pin of its own, or any other hardware type as the server names it. */
export type MarkerType = PinKind | (string & {});

type MaybeText = string | null | undefined;

// The first match wins: "Harbour Kayaks" of "City E-Bike Share" gets the kayak pin.
const keywords: readonly [RegExp, PinKind][] = [
  [/\b(kayaks?|canoes?|paddle|paddleboard|sup|rowing|boats?)\b/, 'kayak'],
  [
    /\b(lawn|cornhole|ping.?pong|pickleball|bocce|croquet|badminton|frisbee|games?)\b/s,
    'beach chair',
  ],
  [/\b(e.?bike|electric bike|ebikes)\b/s, 'e-bike'],
  [/\bbike.?(locker|room|rack)\b/s, 'locker'],
];

export function inferMarkerType(
  name: MaybeText,
  systemName: MaybeText,
  hardwareTypeName: MaybeText,
  systemGid?: MaybeText,
): MarkerType {
  const override = systemGid && settings.SYSTEM_MARKERS[systemGid];
  if (override) return override;

  const names = `${name ?? ''} ${systemName ?? ''}`.toLowerCase();
  const known = keywords.find(([keyword]) => keyword.test(names));
  if (known) return known[1];

  return hardwareTypeName || (/\bscooters?\b/.test(names) ? 'scooter' : 'kayak');
}

/** For a group of stations at the same place. Ignores the names of their systems. */
export function inferDualSystemType(stations: readonly Station[]): PinKind {
  const hasEBikes = stations.some(
    ({ name, hardware_type_name, system_gid }) =>
      inferMarkerType(name, undefined, hardware_type_name, system_gid) === 'e-bike',
  );
  return hasEBikes ? 'dual-system-e-bike' : 'dual-system-bike';
}
