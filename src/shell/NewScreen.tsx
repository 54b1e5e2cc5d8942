import { useIsFocused } from 'expo-router';
import { createContext, use, useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const GUARDED_MS = 500;

/** No press has led to the screen that the app opens with, so it need not wait. */
let wasPressed = false;

function notePress() {
  wasPressed = true;
  return false;
}

const ContentArrives = createContext(() => {});

/**
 * A screen that has just appeared. It takes no press for half a second: the second tap of a double
 * tap is not meant for what has come under the finger.
 */
export function NewScreen({ children }: { children: ReactNode }) {
  const [arrivals, setArrivals] = useState(0);
  const [pressable, setPressable] = useState(() => (wasPressed ? undefined : 0));
  const [noteArrival] = useState(() => () => {
    if (wasPressed) setArrivals(before => before + 1);
  });

  useEffect(() => {
    const timer = setTimeout(() => setPressable(arrivals), GUARDED_MS);
    return () => clearTimeout(timer);
  }, [arrivals]);

  return (
    <View
      onStartShouldSetResponderCapture={notePress}
      pointerEvents={pressable === arrivals ? 'auto' : 'none'}
      style={styles.screen}
    >
      <ContentArrives value={noteArrival}>{children}</ContentArrives>
    </View>
  );
}

/** For the `screenLayout` of a stack. */
export const newScreenLayout = ({ children }: { children: ReactNode }) => (
  <NewScreen>
    <ScreenAbove />
    {children}
  </NewScreen>
);

/** Whatever covers this screen. Once it goes, this one has appeared anew. */
function ScreenAbove() {
  return useIsFocused() ? null : <ContentToCome />;
}

/**
 * Belongs into whatever stands in the place of a screen that still loads, into a dialog that a press
 * closes, and beside a button that may become another one by itself. The half second begins when it
 * goes, and the rider can press "Back" until then.
 */
export function ContentToCome() {
  const noteArrival = use(ContentArrives);
  // Before the content can be seen, and so before it can be pressed.
  useLayoutEffect(() => noteArrival, [noteArrival]);
  return null;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
