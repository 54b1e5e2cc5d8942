import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Modal,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { nativeDriver } from '@/theme';
import { brand } from '@/theme/brand';

import { GuardNextContent } from '../DoubleTapGuard';
import { DragStrip } from './DragStrip';

type SlidingSheetProps = {
  isOpen: boolean;
  /** Called for the phone's back button, and for a screen reader's gesture to close something. */
  onRequestClose: () => void;
  onPressOutside?: () => void;
  /** Gives the sheet a handle by which the rider drags it down. */
  onDragDown?: () => void;
  /** Called once the sheet has slid away, and also after mounting a sheet that is closed. */
  onClosed?: () => void;
  /** Rendered in front of the sheet, such as a `ToastHost`. */
  inFront?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const OPENING_MS = 300;
const CLOSING_MS = 250;

/** Slides up over the whole screen. The children are mounted only while the sheet is visible. */
export function SlidingSheet({
  isOpen,
  onRequestClose,
  onPressOutside,
  onDragDown,
  onClosed,
  inFront,
  style,
  children,
}: SlidingSheetProps) {
  const { bottom } = useSafeAreaInsets();
  const [phase, setPhase] = useState<'closed' | 'sliding' | 'open'>('closed');
  const [openness] = useState(() => new Animated.Value(0));
  const [dragOffset] = useState(() => new Animated.Value(0));
  const translateY = Animated.add(
    openness.interpolate({ inputRange: [0, 1], outputRange: [300, 0] }),
    dragOffset,
  );

  if (isOpen && phase === 'closed') setPhase('sliding');

  const handleSlideEnd = useEffectEvent(() => {
    setPhase(isOpen ? 'open' : 'closed');
    if (!isOpen) onClosed?.();
  });

  useEffect(() => {
    if (isOpen) dragOffset.setValue(0);
    const duration = isOpen ? OPENING_MS : CLOSING_MS;
    Animated.timing(openness, { toValue: isOpen ? 1 : 0, duration, ...nativeDriver }).start();
    // If the sheet opens again while closing, this timer is cleared and the sheet stays mounted.
    const timer = setTimeout(handleSlideEnd, duration);
    return () => clearTimeout(timer);
  }, [isOpen, openness, dragOffset]);

  return (
    <Modal
      visible={phase !== 'closed'}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onRequestClose}
    >
      {isOpen && <GuardNextContent />}
      <Animated.View style={[styles.backdrop, { opacity: openness }]} />
      <Animated.View
        onAccessibilityEscape={onRequestClose}
        // The second tap of a double tap must not press what slides under the finger.
        pointerEvents={isOpen && phase === 'open' ? 'auto' : 'none'}
        style={[styles.screen, { opacity: openness, transform: [{ translateY }] }]}
      >
        <KeyboardAvoidingView behavior="padding" style={styles.screen}>
          <Pressable aria-hidden tabIndex={-1} style={styles.outside} onPress={onPressOutside} />
          <View style={[styles.sheet, style]}>
            {onDragDown && <DragStrip offset={dragOffset} onDragDown={onDragDown} />}
            {children}
          </View>
        </KeyboardAvoidingView>
        {/* Fills the space under the system's buttons. The keyboard may cover it. */}
        <View style={{ height: bottom, backgroundColor: 'white' }} />
      </Animated.View>
      {inFront}
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: brand.backdrop },
  screen: { flex: 1 },
  outside: { flex: 1 },
  sheet: {
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
});
