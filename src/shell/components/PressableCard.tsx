import { ImpactFeedbackStyle } from 'expo-haptics';
import { useState, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';

import { nativeDriver } from '@/theme';

import { tapFeedback } from './tapFeedback';

type PressableCardProps = {
  children: ReactNode;
  onPress: () => void;
  disabled?: boolean;
};

const looks = {
  pressed: { scale: 0.98, friction: 8, tension: 300, shadow: 1, shadowMs: 100 },
  released: { scale: 1, friction: 5, tension: 200, shadow: 0.5, shadowMs: 200 },
};

/** A white card that shrinks a little while it is pressed. */
export function PressableCard({ children, onPress, disabled }: PressableCardProps) {
  const [scale] = useState(() => new Animated.Value(looks.released.scale));
  const [shadow] = useState(() => new Animated.Value(looks.released.shadow));

  function animateTo(look: keyof typeof looks) {
    const { friction, tension, shadowMs, ...target } = looks[look];
    Animated.spring(scale, { toValue: target.scale, friction, tension, ...nativeDriver }).start();
    Animated.timing(shadow, {
      toValue: target.shadow,
      duration: shadowMs,
      ...nativeDriver,
    }).start();
  }

  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Animated.View style={[styles.shadow, { opacity: shadow }]} />
      <Pressable
        accessibilityRole="button"
        disabled={disabled}
        onPressIn={() => animateTo('pressed')}
        onPressOut={() => animateTo('released')}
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
  shadow: {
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
