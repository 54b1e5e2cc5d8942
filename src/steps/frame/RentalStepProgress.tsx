import { Fragment, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import type { EndRentalConfig, ProgressIcon } from '@/catalogue/endRental.types';
import { BottomBand } from '@/shell/components/BottomBand';
import { nativeDriver, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { progressIcons, progressIndex, progressSentence, type ProgressState } from './progress';
import { ProgressDrawing } from './ProgressDrawing';

type RentalStepProgressProps = {
  state?: ProgressState;
  config?: EndRentalConfig;
  hardwareType?: string;
  headerText?: string;
};

/** The progress bar under a list of steps: an icon for each step, and a text about the current one. */
export function RentalStepProgress({
  state = 'preparing',
  config,
  hardwareType = 'device',
  headerText = 'Ending Rental',
}: RentalStepProgressProps) {
  const icons = progressIcons(config);
  const currentIndex = progressIndex(state, config);
  const isOnlyIcon = icons.length === 1;
  const sentence = progressSentence(state, hardwareType, config);

  return (
    <BottomBand title={headerText} titleHeight={60} cardStyle={styles.card}>
      <View
        accessibilityRole="progressbar"
        accessibilityLabel={headerText}
        aria-valuemin={0}
        aria-valuemax={icons.length}
        aria-valuenow={Math.min(currentIndex, icons.length)}
        style={styles.row}
      >
        {isOnlyIcon && <Line {...sideLine} />}
        {icons.map((icon, position) => (
          <Fragment key={`${position} ${icon}`}>
            {position > 0 && (
              <Line
                {...connectingLine}
                isFull={position <= currentIndex}
                delay={(position - 1) * 150}
              />
            )}
            <StepIcon
              state={state}
              icon={icon}
              position={position}
              currentIndex={currentIndex}
              isOnlyIcon={isOnlyIcon}
            />
          </Fragment>
        ))}
        {isOnlyIcon && (
          <Line {...sideLine} color={currentIndex > 0 ? brand.green : brand.pending} />
        )}
      </View>
      <Text
        look="name"
        textAlign="center"
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
      >
        {sentence || ' '}
      </Text>
    </BottomBand>
  );
}

type StepIconProps = {
  state: ProgressState;
  icon: ProgressIcon;
  position: number;
  currentIndex: number;
  isOnlyIcon: boolean;
};

type IconLook = { color: string; glow?: string };

const iconLooks: Record<'pending' | 'current' | 'done', IconLook> = {
  pending: { color: brand.pending },
  current: { color: brand.teal, glow: brand.teal },
  done: { color: brand.green, glow: brand.green },
};
const onlyIconLooks: typeof iconLooks = {
  pending: { color: brand.pending },
  current: { color: brand.teal },
  done: { color: brand.green, glow: brand.teal },
};

function iconProgress(position: number, currentIndex: number) {
  if (position < currentIndex) return 'done';
  return position === currentIndex ? 'current' : 'pending';
}

function StepIcon({ state, icon, position, currentIndex, isOnlyIcon }: StepIconProps) {
  const progress = iconProgress(position, currentIndex);
  const isCurrent = progress === 'current';
  const opacity = useBlink(state, isCurrent);
  const scale = usePulse(isCurrent && !isOnlyIcon);
  const { color, glow } = (isOnlyIcon ? onlyIconLooks : iconLooks)[progress];
  const isLarge = isOnlyIcon || (isCurrent && position === 0);
  const isOpenLock = progress === 'done' && icon === 'lock' && (position === 1 || position === 2);

  return (
    <Animated.View
      style={{
        opacity,
        transform: [{ scale: isOnlyIcon ? 1.15 : scale }],
        filter: glow && `drop-shadow(0 0 3px ${glow}80)`,
      }}
    >
      {isOpenLock ? (
        <ProgressDrawing icon="openLock" color={color} size={24} />
      ) : (
        <ProgressDrawing icon={icon} color={color} size={isLarge ? 34 : 30} />
      )}
    </Animated.View>
  );
}

/** An opacity that blinks whenever the current icon stands for a new step. */
function useBlink(state: ProgressState, isCurrent: boolean) {
  const [opacity] = useState(() => new Animated.Value(1));
  const previousState = useRef(state);

  useEffect(() => {
    // If this icon stays current for a second step, it flashes again.
    const isNewStep = isCurrent && state !== previousState.current;
    previousState.current = state;
    if (!isNewStep) return;
    const fade = (toValue: number, duration = 100) =>
      Animated.timing(opacity, { toValue, duration, ...nativeDriver });
    Animated.sequence([fade(0.7), fade(1), fade(0.8), fade(1, 150)]).start();
  }, [state, isCurrent, opacity]);

  return opacity;
}

function usePulse(isPulsing: boolean) {
  const [scale] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (!isPulsing) return;
    const grow = (toValue: number) =>
      Animated.timing(scale, {
        toValue,
        duration: 1_200,
        easing: Easing.bezier(0.4, 0, 0.2, 1),
        ...nativeDriver,
      });
    const pulse = Animated.loop(Animated.sequence([grow(1.15), grow(1)]));
    pulse.start();
    return () => {
      pulse.stop();
      scale.setValue(1);
    };
  }, [isPulsing, scale]);

  return scale;
}

type LineProps = {
  color?: string;
  isFull: boolean;
  delay: number;
  duration: number;
  easing: (value: number) => number;
};

/** The line on either side of a single icon. */
const sideLine = { isFull: true, delay: 100, duration: 700, easing: Easing.out(Easing.cubic) };
const connectingLine = { duration: 500, easing: Easing.out(Easing.quad) };

/** A line that fills from the left. */
function Line({ color = brand.green, isFull, delay, duration, easing }: LineProps) {
  const [scaleX] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isFull) {
      scaleX.setValue(0);
      return;
    }
    const fill = Animated.timing(scaleX, { toValue: 1, delay, duration, easing, ...nativeDriver });
    fill.start();
    return () => fill.stop();
  }, [isFull, delay, duration, easing, scaleX]);

  return (
    <View style={styles.line}>
      <Animated.View style={[styles.fill, { backgroundColor: color, transform: [{ scaleX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'stretch', gap: 8, paddingBottom: 12, paddingHorizontal: 24 },
  row: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  line: {
    flex: 1,
    height: 3,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: brand.faintLine,
  },
  fill: {
    height: '100%',
    borderRadius: 2,
    transformOrigin: 'left',
  },
});
