import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { onHardwareBack } from '../platform/hardwareBack';
import { useBackButton } from './BackButtonProvider';

/**
 * While the caller shows, the back button and the phone's own back key do this, not the usual.
 * Without an action they do the usual.
 */
export function useBackAction(action: (() => void) | undefined) {
  const navigation = useNavigation();
  const { setCustomBackAction } = useBackButton();
  // It goes with every change of screen, and has to be set again when this one is back in front.
  const isDue = useIsFocused() && action !== undefined;
  const run = useEffectEvent(() => action?.());

  useEffect(() => {
    if (!isDue) return;
    setCustomBackAction(() => run());
    const stopListening = onHardwareBack(() => {
      if (!navigation.isFocused()) return false;
      run();
      return true;
    });
    return () => {
      stopListening();
      // The screen in front may have set one of its own by now.
      if (navigation.isFocused()) setCustomBackAction(undefined);
    };
  }, [isDue, navigation, setCustomBackAction]);
}
