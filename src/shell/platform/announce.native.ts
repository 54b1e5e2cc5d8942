import { AccessibilityInfo } from 'react-native';

import type { Announce, LiveRegion } from './announce.types';

export const announce: Announce = text =>
  // Otherwise an iPhone breaks off what it is just saying.
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

export const liveRegion: LiveRegion = {};
