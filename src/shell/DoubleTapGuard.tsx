import { useIsFocused } from 'expo-router';
import { createContext, use, useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const GUARD_MS = 500;

/** Until the first press, no screen can have been opened by one, so none needs the guard. */
let wasPressed = false;

/** Returns false, so that the press goes on to what lies under the finger. */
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
  /** Each guard has a number. The latest one is over once its number is in `endedGuard`. */
  const [latestGuard, setLatestGuard] = useState(0);
  const [endedGuard, setEndedGuard] = useState(() => (wasPressed ? undefined : 0));
  const isGuarding = latestGuard !== endedGuard;
  // In a state, since `GuardNextContent` would restart the guard whenever this function changed.
  const [restartGuard] = useState(() => () => {
    if (wasPressed) setLatestGuard(before => before + 1);
  });

  useEffect(() => {
    const timer = setTimeout(() => setEndedGuard(latestGuard), GUARD_MS);
    return () => clearTimeout(timer);
  }, [latestGuard]);

  return (
    <View
      onStartShouldSetResponderCapture={notePress}
      pointerEvents={isGuarding ? 'none' : 'auto'}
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
