import { useNavigation } from 'expo-router';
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
  const hasAction = Boolean(action);
  const run = useEffectEvent(() => action?.());

  useEffect(() => {
    if (!hasAction) return;
    setCustomBackAction(() => run());
    const stopListening = onHardwareBack(() => {
      if (!navigation.isFocused()) return false;
      run();
      return true;
    });
    return () => {
      setCustomBackAction(undefined);
      stopListening();
    };
  }, [hasAction, navigation, setCustomBackAction]);
}
