import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useState, type ReactNode } from 'react';
import { Animated, KeyboardAvoidingView, StyleSheet } from 'react-native';

import { onHardwareBack } from '@/shell/platform/hardwareBack';
import { nativeDriver } from '@/theme';

import { DragStrip, springUp } from './DragStrip';

type StableBottomSheetProps = {
  isOpen: boolean;
  /** Called for a drag down, the phone's back button, and a screen reader's gesture to close something. */
  onClose: () => void;
  children?: ReactNode;
  sheetHeight?: number;
};

export const SHEET_PADDING = 16;

export function StableBottomSheet({
  isOpen,
  onClose,
  children,
  sheetHeight = 200,
}: StableBottomSheetProps) {
  /** How far the sheet is below its open position. */
  const [offset] = useState(() => new Animated.Value(sheetHeight));

  useEffect(() => {
    if (isOpen) springUp(offset);
    else Animated.timing(offset, { toValue: sheetHeight, duration: 200, ...nativeDriver }).start();
  }, [isOpen, offset, sheetHeight]);

  useFocusEffect(
    useCallback(() => {
      if (!isOpen) return;
      return onHardwareBack(() => {
        onClose();
        return true;
      });
    }, [isOpen, onClose]),
  );

  return (
    <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.overlay}>
      <Animated.View
        aria-hidden={!isOpen}
        onAccessibilityEscape={onClose}
        style={[
          styles.sheet,
          isOpen && styles.raised,
          { height: sheetHeight, transform: [{ translateY: offset }] },
        ]}
      >
        <DragStrip offset={offset} onDragDown={onClose} style={styles.strip} />
        {children}
      </Animated.View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 1_000,
    justifyContent: 'flex-end',
    overflow: 'hidden',
  },
  sheet: {
    padding: SHEET_PADDING,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: 'white',
  },
  // Only while open: the shadow of a closed sheet would show above the screen's lower edge.
  raised: { boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.15)' },
  strip: { margin: -SHEET_PADDING, marginBottom: 0 },
});
