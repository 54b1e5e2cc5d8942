import { useIsFocused } from 'expo-router';
import { createContext, use, useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const GUARD_MS = 500;

/** Until the first press, no screen can have been opened by one, so none needs the guard. */
let wasPressed = false;

function notePress() {
  wasPressed = true;
  return false;
}

const RestartGuard = createContext(() => {});

/**
 * Ignores presses for half a second after a screen has appeared: the second tap of a double tap must
 * not press what has come under the finger.
 */
export function DoubleTapGuard({ children }: { children: ReactNode }) {
  const [guardNumber, setGuardNumber] = useState(0);
  const [endedGuard, setEndedGuard] = useState(() => (wasPressed ? undefined : 0));
  const [restartGuard] = useState(() => () => {
    if (wasPressed) setGuardNumber(before => before + 1);
  });

  useEffect(() => {
    const timer = setTimeout(() => setEndedGuard(guardNumber), GUARD_MS);
    return () => clearTimeout(timer);
  }, [guardNumber]);

  return (
    <View
      onStartShouldSetResponderCapture={notePress}
      pointerEvents={endedGuard === guardNumber ? 'auto' : 'none'}
      style={styles.screen}
    >
      <RestartGuard value={restartGuard}>{children}</RestartGuard>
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
  const restartGuard = use(RestartGuard);
  // A layout effect, so that the guard restarts before the new content can be seen and pressed.
  useLayoutEffect(() => restartGuard, [restartGuard]);
  return null;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
