import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';

/**
 * Keeps a scroll view with text fields clear of the keyboard. An iPhone's scroll view does so itself
 * with `automaticallyAdjustKeyboardInsets`, and also moves to the field; Android's moves to the field
 * once it has become shorter.
 */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  return (
    <KeyboardAvoidingView
      enabled={Platform.OS === 'android'}
      behavior="padding"
      style={styles.room}
    >
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ room: { flex: 1 } });
