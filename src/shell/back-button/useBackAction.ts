import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { onHardwareBack } from '../platform/hardwareBack';
import { useBackButton } from './BackButtonProvider';

/** While the calling screen is in front, the back buttons of app and phone call `action`, if given. */
export function useBackAction(action: (() => void) | undefined) {
  const navigation = useNavigation();
  const { setCustomBackAction } = useBackButton();
  // `BackButtonProvider` drops the action when another screen opens, so each focus sets it again.
  const isActive = useIsFocused() && action !== undefined;
  const run = useEffectEvent(() => action?.());

  useEffect(() => {
    if (!isActive) return;
    setCustomBackAction(() => run());
    const stopListening = onHardwareBack(() => {
      if (!navigation.isFocused()) return false;
      run();
      return true;
    });
    return () => {
      stopListening();
      // A screen that has come to the front may have set its own action, which must stay.
      if (navigation.isFocused()) setCustomBackAction(undefined);
    };
  }, [isActive, navigation, setCustomBackAction]);
}
