import { AccessibilityInfo } from 'react-native';

import type { MoveReader } from './moveReader.types';

export const moveReader: MoveReader = text =>
  AccessibilityInfo.sendAccessibilityEvent(text, 'focus');
