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

/** Calls `onInactivityDetected` when nothing inside has been touched for `timeoutSeconds`. */
export function DetectInactivity({
  children,
  timeoutSeconds = 60,
  onInactivityDetected,
  onUserActivity,
  isEnabled = true,
}: DetectInactivityProps) {
  const touchedAt = useRef(0);
  const isInactive = useRef(false);
  /** Goes up with the first touch after a pause, which starts the timer again. */
  const [timerRestarts, setTimerRestarts] = useState(0);

  const markActive = useEffectEvent(() => {
    touchedAt.current = performance.now();
    if (!isInactive.current) return;
    isInactive.current = false;
    onUserActivity?.();
  });

  const markInactive = useEffectEvent(() => {
    isInactive.current = true;
    onInactivityDetected?.();
  });

  useEffect(() => {
    if (!isEnabled) return;
    const timeoutMs = timeoutSeconds * 1_000;
    let timer: ReturnType<typeof setTimeout>;

    function startTimer(durationMs: number) {
      timer = setTimeout(() => {
        const remainingMs = touchedAt.current + timeoutMs - performance.now();
        if (remainingMs > 0) startTimer(remainingMs);
        else markInactive();
      }, durationMs);
    }

    markActive();
    startTimer(timeoutMs);
    return () => clearTimeout(timer);
  }, [isEnabled, timeoutSeconds, timerRestarts]);

  /** Returns false, so that the children still get the touch. */
  function noteTouch() {
    touchedAt.current = performance.now();
    if (isEnabled && isInactive.current) setTimerRestarts(timerRestarts + 1);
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
