import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The part of a screen that the floating back button leaves free. */
export function BelowBackButton({ children }: { children: ReactNode }) {
  return <View style={styles.area}>{children}</View>;
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, top: '5%', paddingTop: 64 },
});
