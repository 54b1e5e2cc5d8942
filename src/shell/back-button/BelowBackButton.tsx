import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const TOP = 0.05;
const HEIGHT = 64;

/** How far down the floating back button reaches, and a little air, in a window of this height. */
export const backButtonEnd = (windowHeight: number) => windowHeight * TOP + HEIGHT;

/** The part of a screen that the floating back button leaves free. */
export function BelowBackButton({ children }: { children: ReactNode }) {
  return <View style={styles.area}>{children}</View>;
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, top: `${TOP * 100}%`, paddingTop: HEIGHT },
});
