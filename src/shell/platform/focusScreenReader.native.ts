import { AccessibilityInfo } from 'react-native';

import type { FocusScreenReader } from './focusScreenReader.types';

export const focusScreenReader: FocusScreenReader = text =>
  AccessibilityInfo.sendAccessibilityEvent(text, 'focus');
