import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';

type DetectInactivityProps = {
  children: ReactNode;
  timeoutSeconds?: number;
  onInactivityDetected?: () => void;
  /** The first touch after `onInactivityDetected`. */
  onUserActivity?: () => void;
  isEnabled?: boolean;
};

/** Calls `onInactivityDetected` when the rider has not touched the children for a while. */
export function DetectInactivity({
  children,
  timeoutSeconds = 60,
  onInactivityDetected,
  onUserActivity,
  isEnabled = true,
}: DetectInactivityProps) {
  const touchedAt = useRef(0);
  const isInactive = useRef(false);
  /** Goes up with the first touch after a pause, which restarts the timer. */
  const [reactivations, setReactivations] = useState(0);

  const beginActivity = useEffectEvent(() => {
    touchedAt.current = performance.now();
    if (!isInactive.current) return;
    isInactive.current = false;
    onUserActivity?.();
  });

  const endActivity = useEffectEvent(() => {
    isInactive.current = true;
    onInactivityDetected?.();
  });

  useEffect(() => {
    if (!isEnabled) return;
    const longestPause = timeoutSeconds * 1_000;
    let timer: ReturnType<typeof setTimeout>;

    function checkIn(milliseconds: number) {
      timer = setTimeout(() => {
        const remainingPause = touchedAt.current + longestPause - performance.now();
        if (remainingPause > 0) checkIn(remainingPause);
        else endActivity();
      }, milliseconds);
    }

    beginActivity();
    checkIn(longestPause);
    return () => clearTimeout(timer);
  }, [isEnabled, timeoutSeconds, reactivations]);

  /** Returns false, so that the children still get the touch. */
  function noteTouch() {
    touchedAt.current = performance.now();
    if (isEnabled && isInactive.current) setReactivations(reactivations + 1);
    return false;
  }

  return (
    <View
      style={{ flex: 1 }}
      onStartShouldSetResponderCapture={noteTouch}
      onMoveShouldSetResponderCapture={noteTouch}
    >
      {children}
    </View>
  );
}
