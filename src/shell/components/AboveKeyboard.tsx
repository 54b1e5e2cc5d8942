import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';

/**
 * Keeps a scroll view with text fields above Android's keyboard. On iPhones, the scroll view does so
 * itself if it has `automaticallyAdjustKeyboardInsets`.
 */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  return (
    <KeyboardAvoidingView
      enabled={Platform.OS === 'android'}
      behavior="padding"
      style={styles.fill}
    >
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
