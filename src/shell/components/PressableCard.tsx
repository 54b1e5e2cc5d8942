import { ImpactFeedbackStyle } from 'expo-haptics';
import { useState, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';

import { nativeDriver } from '@/theme';

import { tapFeedback } from './tapFeedback';
import { usePressScale } from './usePressScale';

type PressableCardProps = {
  children: ReactNode;
  onPress: () => void;
  disabled?: boolean;
};

/** A white card that shrinks a little while it is pressed. */
export function PressableCard({ children, onPress, disabled }: PressableCardProps) {
  const press = usePressScale();
  const [shadowOpacity] = useState(() => new Animated.Value(0.5));
  const fadeShadow = (toValue: number, duration: number) =>
    Animated.timing(shadowOpacity, { toValue, duration, ...nativeDriver }).start();

  return (
    <Animated.View style={press.style}>
      <Animated.View style={[styles.shadow, { opacity: shadowOpacity }]} />
      <Pressable
        accessibilityRole="button"
        disabled={disabled}
        onPressIn={() => {
          press.handlers.onPressIn();
          fadeShadow(1, 100);
        }}
        onPressOut={() => {
          press.handlers.onPressOut();
          fadeShadow(0.5, 200);
        }}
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
