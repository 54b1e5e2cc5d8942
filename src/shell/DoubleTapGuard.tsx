import { useIsFocused } from 'expo-router';
import { createContext, use, useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const GUARD_MS = 500;

/**
 * Whether the rider has pressed anything yet. The first screen opens without a press, so it can take one at
 * once.
 */
let wasPressed = false;

/** Returns false, so that the press goes on to what lies under the finger. */
function notePress() {
  wasPressed = true;
  return false;
}

const SetGuardContext = createContext<(guard: { isActive: boolean }) => void>(() => {});

/**
 * Ignores presses for half a second after a screen has appeared: the second tap of a double tap must
 * not press what has come under the finger.
 */
export function DoubleTapGuard({ children }: { children: ReactNode }) {
  // A new object for each start, so that a restart begins a new half second.
  const [guard, setGuard] = useState(() => ({ isActive: wasPressed }));

  useEffect(() => {
    if (!guard.isActive) return;
    const timer = setTimeout(() => setGuard({ isActive: false }), GUARD_MS);
    return () => clearTimeout(timer);
  }, [guard]);

  return (
    <View
      onStartShouldSetResponderCapture={notePress}
      pointerEvents={guard.isActive ? 'none' : 'auto'}
      style={styles.screen}
    >
      <SetGuardContext value={setGuard}>{children}</SetGuardContext>
    </View>
  );
}

/** The `screenLayout` for a stack: guards each screen when it opens and when it is uncovered again. */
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
 * Restarts the guard when it unmounts. Put it into loading skeletons, into dialogs that a press closes,
 * and beside buttons that may turn into others: a double tap then does not press what appears next.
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
