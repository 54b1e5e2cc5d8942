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

/** Tells when the rider has not touched what it wraps for a while. */
export function DetectInactivity({
  children,
  timeoutSeconds = 60,
  onInactivityDetected,
  onUserActivity,
  isEnabled = true,
}: DetectInactivityProps) {
  const touchedAt = useRef(0);
  const isInactive = useRef(false);
  /** Counts the returns from inactivity; each starts the wait anew. */
  const [returns, setReturns] = useState(0);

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

    function waitFor(milliseconds: number) {
      timer = setTimeout(() => {
        const rest = touchedAt.current + longestPause - performance.now();
        if (rest > 0) waitFor(rest);
        else endActivity();
      }, milliseconds);
    }

    beginActivity();
    waitFor(longestPause);
    return () => clearTimeout(timer);
  }, [isEnabled, timeoutSeconds, returns]);

  /** Sees every touch and leaves it to the children. */
  function watch() {
    touchedAt.current = performance.now();
    if (isEnabled && isInactive.current) setReturns(returns + 1);
    return false;
  }

  return (
    <View
      style={{ flex: 1 }}
      onStartShouldSetResponderCapture={watch}
      onMoveShouldSetResponderCapture={watch}
    >
      {children}
    </View>
  );
}
