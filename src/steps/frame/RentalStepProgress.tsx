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
        {isOnlyIcon && <Line isDone />}
        {icons.map((icon, position) => (
          <Fragment key={`${position} ${icon}`}>
            {position > 0 && <Line isDone={position <= currentIndex} place={position - 1} />}
            <StepIcon
              state={state}
              icon={icon}
              position={position}
              currentIndex={currentIndex}
              isOnlyIcon={isOnlyIcon}
            />
          </Fragment>
        ))}
        {isOnlyIcon && <Line isDone={currentIndex > 0} />}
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
  const { opacity, scale } = useStepAnimation(state, isCurrent, isCurrent && !isOnlyIcon);
  const { color, glow } = (isOnlyIcon ? onlyIconLooks : iconLooks)[progress];
  const usualSize = isOnlyIcon || (isCurrent && position === 0) ? 34 : 30;
  // A lock that is done is drawn open if it is the second or third icon.
  const isOpenLock = progress === 'done' && icon === 'lock' && (position === 1 || position === 2);

  return (
    <Animated.View
      style={{
        opacity,
        transform: [{ scale: isOnlyIcon ? 1.15 : scale }],
        filter: glow && `drop-shadow(0 0 3px ${glow}80)`,
      }}
    >
      <ProgressDrawing
        icon={isOpenLock ? 'openLock' : icon}
        color={color}
        size={isOpenLock ? 24 : usualSize}
      />
    </Animated.View>
  );
}

/** Makes an icon blink when its step becomes the current one, and pulse while it is. */
function useStepAnimation(state: ProgressState, isActive: boolean, pulses: boolean) {
  const [opacity] = useState(() => new Animated.Value(1));
  const [scale] = useState(() => new Animated.Value(1));
  const previousState = useRef(state);

  useEffect(() => {
    // A step without an icon activates the next step's icon: only the state tells the two apart.
    const isNewStep = isActive && state !== previousState.current;
    previousState.current = state;
    if (!isNewStep) return;
    const fade = (toValue: number, duration = 100) =>
      Animated.timing(opacity, { toValue, duration, ...nativeDriver });
    Animated.sequence([fade(0.7), fade(1), fade(0.8), fade(1, 150)]).start();
  }, [state, isActive, opacity]);

  useEffect(() => {
    if (!pulses) return;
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
  }, [pulses, scale]);

  return { opacity, scale };
}

/** Fills once the step before it is done. Without a `place`, beside a single icon, it is always full. */
function Line({ isDone, place }: { isDone: boolean; place?: number }) {
  const [scaleX] = useState(() => new Animated.Value(0));
  const isFull = isDone || place === undefined;

  useEffect(() => {
    if (!isFull) {
      scaleX.setValue(0);
      return;
    }
    const pace =
      place === undefined
        ? { delay: 100, duration: 700, easing: Easing.out(Easing.cubic) }
        : { delay: place * 150, duration: 500, easing: Easing.out(Easing.quad) };
    const fill = Animated.timing(scaleX, { toValue: 1, ...pace, ...nativeDriver });
    fill.start();
    return () => fill.stop();
  }, [isFull, place, scaleX]);

  const backgroundColor = isDone ? brand.green : brand.pending;
  return (
    <View style={styles.line}>
      <Animated.View style={[styles.fill, { backgroundColor, transform: [{ scaleX }] }]} />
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
