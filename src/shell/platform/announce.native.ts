import { AccessibilityInfo } from 'react-native';

import type { Announce, LiveRegion } from './announce.types';

export const announce: Announce = text =>
  // Without `queue`, an iPhone would break off what it is reading at the moment.
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

export const liveRegion: LiveRegion = {};
