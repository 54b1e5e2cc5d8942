import { useEffect, useEffectEvent } from 'react';

import { useBackButton } from '../back-button';
import { onHardwareBack } from '../platform/hardwareBack';

/** Makes the back button, the floating one and the phone's own, do this instead of going back. */
export function useBackAction(action: (() => void) | undefined) {
  const { setCustomBackAction, handleBack } = useBackButton();

  const hasAction = Boolean(action);
  const runAction = useEffectEvent(() => action?.());

  useEffect(() => {
    if (!hasAction) return;
    setCustomBackAction(() => runAction());
    return () => setCustomBackAction(undefined);
  }, [hasAction, setCustomBackAction]);

  useEffect(
    () =>
      onHardwareBack(() => {
        handleBack();
        return true;
      }),
    [handleBack],
  );
}
