import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useState, type ReactNode } from 'react';
import { Animated, KeyboardAvoidingView, PanResponder, StyleSheet, View } from 'react-native';

import { onHardwareBack } from '@/shell/platform/hardwareBack';
import { nativeDriver } from '@/theme';

type StableBottomSheetProps = {
  isOpen: boolean;
  /** The rider has dragged the sheet down or pressed the phone's back button. */
  onClose: () => void;
  children?: ReactNode;
  sheetHeight?: number;
};

export const SHEET_MARGIN = 16;

/** Slides up over the lower part of the screen. */
export function StableBottomSheet({
  isOpen,
  onClose,
  children,
  sheetHeight = 200,
}: StableBottomSheetProps) {
  /** How far the panel stands below its resting place. */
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

  const drag = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderMove: (_, { dy }) => offset.setValue(Math.max(dy, 0)),
    onPanResponderRelease: (_, { dy, vy }) => {
      if (dy > 80 || vy > 0.5) onClose();
      else springUp(offset);
    },
    onPanResponderTerminate: () => springUp(offset),
  });

  return (
    <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.room}>
      <Animated.View
        aria-hidden={!isOpen}
        pointerEvents="box-none"
        style={[
          styles.panel,
          isOpen && styles.raised,
          { height: sheetHeight, transform: [{ translateY: offset }] },
        ]}
      >
        <View {...drag.panHandlers} style={styles.strip}>
          <View style={styles.handle} />
        </View>
        {children}
      </Animated.View>
    </KeyboardAvoidingView>
  );
}

const springUp = (offset: Animated.Value) =>
  Animated.spring(offset, { toValue: 0, tension: 80, friction: 9, ...nativeDriver }).start();

const styles = StyleSheet.create({
  room: {
    ...StyleSheet.absoluteFill,
    zIndex: 1_000,
    justifyContent: 'flex-end',
    overflow: 'hidden',
  },
  panel: {
    padding: SHEET_MARGIN,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: 'white',
  },
  // Below the edge of the screen its shadow would still be seen.
  raised: { boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.15)' },
  strip: {
    alignItems: 'center',
    margin: -SHEET_MARGIN,
    marginBottom: 0,
    paddingTop: 12,
    paddingBottom: 16,
    // Browsers would take the way of a finger for a scroll, and a mouse's for a selection.
    ...({ cursor: 'grab', touchAction: 'none', userSelect: 'none' } as object),
  },
  handle: { width: 40, height: 4, borderRadius: 2, backgroundColor: '#CBD5E1' },
});
