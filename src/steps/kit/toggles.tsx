import { useEffect, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

import { nativeDriver } from '@/theme';
import { brand } from '@/theme/brand';

type ToggleProps = {
  selected?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  /** Names what the toggle switches, since it shows no text. */
  accessibilityLabel?: string;
  /** For a toggle that opens and closes a card. */
  'aria-expanded'?: boolean;
};

/** A plus that turns into a tick. */
export function ToggleIcon({ selected = false, ...props }: ToggleProps) {
  const outline = selected ? brand.green : brand.amber;
  return (
    <Toggle
      {...props}
      selected={selected}
      rotates
      offIcon={<PlusSquare outline={outline} />}
      onIcon={
        <Svg width={17} height={17} viewBox="0 0 17 17">
          <Square outline={outline} fill={SQUARE_FILL} />
          <Tick color={brand.green} />
        </Svg>
      }
    />
  );
}

/** A plus that turns into a minus, for a card that opens and closes. */
export function ToggleMinusIcon({ selected = false, ...props }: ToggleProps) {
  return (
    <Toggle
      {...props}
      selected={selected}
      rotates
      offIcon={<PlusSquare outline={selected ? brand.coral : brand.amber} />}
      onIcon={
        <Svg width={17} height={17} viewBox="0 0 17 17">
          <Square outline={brand.coral} fill={brand.coral} />
          <Path d="M5.15 8.15h6" stroke="white" strokeWidth={2} strokeLinecap="round" />
        </Svg>
      }
    />
  );
}

/** A box to tick. */
export function EmptyToggleIcon({ selected = false, disabled = false, ...props }: ToggleProps) {
  const enabledColor = selected ? brand.green : brand.pending;
  const color = disabled ? brand.disabled : enabledColor;
  return (
    <Toggle
      {...props}
      selected={selected}
      disabled={disabled}
      marginRight={32}
      offIcon={
        <Svg width={17} height={17} viewBox="0 0 17 17">
          <Square outline={color} />
        </Svg>
      }
      onIcon={
        <Svg width={17} height={17} viewBox="0 0 17 17">
          <Square outline={color} />
          <Tick color={disabled ? color : brand.green} />
        </Svg>
      }
    />
  );
}

type ToggleLayers = ToggleProps & {
  selected: boolean;
  disabled?: boolean;
  rotates?: boolean;
  marginRight?: number;
  offIcon: React.ReactNode;
  onIcon: React.ReactNode;
};

function Toggle({ selected, rotates, marginRight, offIcon, onIcon, ...props }: ToggleLayers) {
  const progress = useSpringTo(selected ? 1 : 0);

  return (
    <Pressable
      {...props}
      accessibilityRole="checkbox"
      aria-checked={selected}
      hitSlop={14}
      style={({ pressed }) => [
        styles.box,
        { marginRight },
        pressed && { opacity: 0.8 },
        props.disabled && { opacity: 0.6 },
      ]}
    >
      <Animated.View
        style={[
          styles.layer,
          {
            opacity: progress.interpolate(fadeOut),
            transform: rotates ? [{ rotate: progress.interpolate(quarterTurn) }] : [],
          },
        ]}
      >
        {offIcon}
      </Animated.View>
      <Animated.View style={[styles.layer, { opacity: progress.interpolate(fadeIn) }]}>
        {onIcon}
      </Animated.View>
    </Pressable>
  );
}

/** An animated value that springs to each new target. It starts at the first one. */
function useSpringTo(target: number) {
  const [progress] = useState(() => new Animated.Value(target));
  const lastTarget = useRef(target);

  useEffect(() => {
    if (lastTarget.current === target) return;
    lastTarget.current = target;
    Animated.spring(progress, {
      toValue: target,
      damping: 10,
      stiffness: 100,
      ...nativeDriver,
    }).start();
  }, [progress, target]);

  return progress;
}

const fadeOut = { inputRange: [0, 0.5], outputRange: [1, 0], extrapolate: 'clamp' as const };
const fadeIn = { inputRange: [0.5, 1], outputRange: [0, 1], extrapolate: 'clamp' as const };
const quarterTurn = { inputRange: [0, 1], outputRange: ['0deg', '90deg'] };

const SQUARE_FILL = '#FFFAFA';

function Square({ outline, fill = 'none' }: { outline: string; fill?: string }) {
  return (
    <Rect
      x={0.75}
      y={0.75}
      width={14.8}
      height={14.8}
      rx={3.6}
      stroke={outline}
      strokeWidth={1.5}
      fill={fill}
    />
  );
}

function PlusSquare({ outline }: { outline: string }) {
  return (
    <Svg width={16} height={18} viewBox="0 0 16 18">
      <Square outline={outline} fill={SQUARE_FILL} />
      <Path
        d="M8.15 4.9v6.5M4.9 8.15h6.5"
        stroke={brand.amber}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}

function Tick({ color }: { color: string }) {
  return (
    <Path
      d="M4.2 8.9l1.3-1.3 1.8 1.8 4.4-4.6 1.3 1.3-5.7 5.9Z"
      fill={color}
      stroke="white"
      strokeWidth={0.5}
    />
  );
}

const styles = StyleSheet.create({
  box: { width: 17, height: 17 },
  layer: { position: 'absolute', top: 0, left: 0 },
});
