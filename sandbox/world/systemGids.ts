import { settings } from '@/services/settings';

import { gid } from './ids';

const [eBikes = gid('system', 3)] = Object.keys(settings.SYSTEM_MARKERS);

/** The ids of the systems, each of which has other settings. */
export const systemGids = {
  kayaks: gid('system', 1),
  bikes: gid('system', 2),
  /** The app's `SYSTEM_MARKERS` setting defines the map markers of this system. */
  eBikes,
  lockers: gid('system', 4),
  games: gid('system', 5),
  chairs: gid('system', 6),
  region: gid('system', 7),
};
