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

import { ContentToCome } from '../NewScreen';
import { DragStrip } from './DragStrip';

type SlidingSheetProps = {
  isOpen: boolean;
  /** The phone's own back button was pressed, or a screen reader's gesture for it was made. */
  onRequestClose: () => void;
  onPressOutside?: () => void;
  /** Gives the sheet a handle by which the rider drags it down. */
  onDragDown?: () => void;
  /** The sheet has slid away. A sheet that starts closed tells so, too. */
  onClosed?: () => void;
  /** Stands before the whole screen, as toasts do that must be seen while the sheet is open. */
  inFront?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const OPENING_MS = 300;
const CLOSING_MS = 250;

/** A sheet over the whole screen. What it holds lives only while it is in sight. */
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
  const [phase, setPhase] = useState<'away' | 'sliding' | 'standing'>('away');
  const [slide] = useState(() => new Animated.Value(0));
  const [dragged] = useState(() => new Animated.Value(0));
  const translateY = Animated.add(
    slide.interpolate({ inputRange: [0, 1], outputRange: [300, 0] }),
    dragged,
  );

  if (isOpen && phase === 'away') setPhase('sliding');

  const handleEnd = useEffectEvent(() => {
    setPhase(isOpen ? 'standing' : 'away');
    if (!isOpen) onClosed?.();
  });

  useEffect(() => {
    if (isOpen) dragged.setValue(0);
    const duration = isOpen ? OPENING_MS : CLOSING_MS;
    Animated.timing(slide, { toValue: isOpen ? 1 : 0, duration, ...nativeDriver }).start();
    // Opened again while it closes, the sheet stays.
    const timer = setTimeout(handleEnd, duration);
    return () => clearTimeout(timer);
  }, [isOpen, slide, dragged]);

  return (
    <Modal
      visible={phase !== 'away'}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onRequestClose}
    >
      {/* A double tap that closes the sheet presses nothing below it. */}
      {isOpen && <ContentToCome />}
      <Animated.View style={[styles.backdrop, { opacity: slide }]} />
      <Animated.View
        onAccessibilityEscape={onRequestClose}
        // The second tap of a double tap is not meant for what slides under the finger.
        pointerEvents={phase === 'standing' ? 'auto' : 'none'}
        style={[styles.screen, { opacity: slide, transform: [{ translateY }] }]}
      >
        <KeyboardAvoidingView behavior="padding" style={styles.screen}>
          <Pressable aria-hidden tabIndex={-1} style={styles.outside} onPress={onPressOutside} />
          <View style={[styles.sheet, style]}>
            {onDragDown && <DragStrip offset={dragged} onDragDown={onDragDown} />}
            {children}
          </View>
        </KeyboardAvoidingView>
        {/* Under the system's buttons. The keyboard covers it, too. */}
        <View style={{ height: bottom, backgroundColor: 'white' }} />
      </Animated.View>
      {inFront}
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: brand.veil },
  screen: { flex: 1 },
  outside: { flex: 1 },
  sheet: {
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
});
