import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

const TOP = 0.05;
const HEIGHT = 64;

/** Where a page's content can begin below the floating back button, in a window of this height. */
export const backButtonEnd = (windowHeight: number) => windowHeight * TOP + HEIGHT;

/** Fills the screen below the floating back button. */
export function BelowBackButton({ children }: { children: ReactNode }) {
  return <View style={styles.area}>{children}</View>;
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, top: `${TOP * 100}%`, paddingTop: HEIGHT },
});
