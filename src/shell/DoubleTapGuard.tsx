import { useIsFocused } from 'expo-router';
import { createContext, use, useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const GUARD_MS = 500;

/** Whether the rider has pressed anything yet. Before that, no double tap can hit a new screen. */
let wasPressed = false;

const SetGuardContext = createContext<(guard: { isActive: boolean }) => void>(() => {});

/**
 * Ignores presses for half a second after a screen has appeared: the second tap of a double tap must
 * not press what has come under the finger.
 */
export function DoubleTapGuard({ children }: { children: ReactNode }) {
  // An object, not a boolean: each new one restarts the timer.
  const [guard, setGuard] = useState(() => ({ isActive: wasPressed }));

  useEffect(() => {
    if (!guard.isActive) return;
    const timer = setTimeout(() => setGuard({ isActive: false }), GUARD_MS);
    return () => clearTimeout(timer);
  }, [guard]);

  /** Returns whether to keep the touch from what lies under the finger. */
  function handleTouch() {
    wasPressed = true;
    // A slow phone may have aimed the touch before `pointerEvents` took effect.
    return guard.isActive;
  }

  return (
    <View
      onStartShouldSetResponderCapture={handleTouch}
      pointerEvents={guard.isActive ? 'none' : 'auto'}
      style={styles.screen}
    >
      <SetGuardContext value={setGuard}>{children}</SetGuardContext>
    </View>
  );
}

/** The `screenLayout` for a stack: ignores presses for a moment when a screen opens or is shown again. */
export const withDoubleTapGuard = ({ children }: { children: ReactNode }) => (
  <DoubleTapGuard>
    <GuardWhenUncovered />
    {children}
  </DoubleTapGuard>
);

function GuardWhenUncovered() {
  return useIsFocused() ? null : <GuardNextContent />;
}

/**
 * When this unmounts, presses are ignored for half a second, so that a double tap does not press what appears
 * next. Put it into loading skeletons and into dialogs that a press closes.
 */
export function GuardNextContent() {
  const setGuard = use(SetGuardContext);
  // A layout effect, so that the guard restarts before the new content can be seen and pressed.
  useLayoutEffect(
    () => () => {
      if (wasPressed) setGuard({ isActive: true });
    },
    [setGuard],
  );
  return null;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
