import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { useBackButton } from './BackButtonProvider';

/** Shows the back button on this screen, even if the previous screen has hidden it. */
export function useShownBackButton() {
  const { setShowBackButton } = useBackButton();
  useFocusEffect(useCallback(() => setShowBackButton(true), [setShowBackButton]));
}
