import { settings } from '@/services/settings';

import { gid } from './ids';

const [eBikes = gid('system', 3)] = Object.keys(settings.SYSTEM_MARKERS);

/** The operators' systems, each with settings of its own. */
export const systemGids = {
  kayaks: gid('system', 1),
  bikes: gid('system', 2),
  /** The one whose map markers are fixed by the app's settings. */
  eBikes,
  lockers: gid('system', 4),
  games: gid('system', 5),
  chairs: gid('system', 6),
  region: gid('system', 7),
};
