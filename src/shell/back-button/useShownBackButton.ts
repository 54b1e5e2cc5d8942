import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { useBackButton } from './BackButtonProvider';

/** Shows the back button on this screen, whatever the one before it did. */
export function useShownBackButton() {
  const { setShowBackButton } = useBackButton();
  useFocusEffect(useCallback(() => setShowBackButton(true), [setShowBackButton]));
}
