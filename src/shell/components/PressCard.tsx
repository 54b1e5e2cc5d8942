import { ImpactFeedbackStyle } from 'expo-haptics';
import { useState, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';

import { nativeDriver } from '@/theme';

import { tapFeedback } from './tapFeedback';

type PressCardProps = {
  children: ReactNode;
  onPress: () => void;
  disabled?: boolean;
};

const moves = {
  down: { scale: 0.98, friction: 8, tension: 300, shade: 1, shadeMs: 100 },
  up: { scale: 1, friction: 5, tension: 200, shade: 0.5, shadeMs: 200 },
};

/** A white card that gives way under the finger. */
export function PressCard({ children, onPress, disabled }: PressCardProps) {
  const [scale] = useState(() => new Animated.Value(moves.up.scale));
  const [shade] = useState(() => new Animated.Value(moves.up.shade));

  function move(to: keyof typeof moves) {
    const { scale: size, friction, tension, shade: opacity, shadeMs } = moves[to];
    Animated.spring(scale, { toValue: size, friction, tension, ...nativeDriver }).start();
    Animated.timing(shade, { toValue: opacity, duration: shadeMs, ...nativeDriver }).start();
  }

  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Animated.View style={[styles.shade, { opacity: shade }]} />
      <Pressable
        accessibilityRole="button"
        disabled={disabled}
        onPressIn={() => move('down')}
        onPressOut={() => move('up')}
        onPress={() => {
          tapFeedback(ImpactFeedbackStyle.Light);
          onPress();
        }}
        style={styles.card}
      >
        {children}
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  shade: {
    ...StyleSheet.absoluteFill,
    borderRadius: 14,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 14,
    borderRadius: 14,
    backgroundColor: 'white',
  },
});
