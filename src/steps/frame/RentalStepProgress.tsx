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

/** The bar under a list of steps: which are done, which one is on, and what the app is doing. */
export function RentalStepProgress({
  state = 'preparing',
  config,
  hardwareType = 'device',
  headerText = 'Ending Rental',
}: RentalStepProgressProps) {
  const icons = progressIcons(config);
  const index = progressIndex(state, config);
  const isAlone = icons.length === 1;
  const sentence = progressSentence(state, hardwareType, config);

  return (
    <BottomBand title={headerText} titleHeight={60} cardStyle={styles.card}>
      <View
        accessibilityRole="progressbar"
        accessibilityLabel={headerText}
        aria-valuemin={0}
        aria-valuemax={icons.length}
        aria-valuenow={Math.min(index, icons.length)}
        style={styles.row}
      >
        {isAlone && <Line isDone />}
        {icons.map((icon, position) => (
          <Fragment key={`${position} ${icon}`}>
            {position > 0 && <Line isDone={position <= index} place={position - 1} />}
            <StepIcon
              state={state}
              icon={icon}
              position={position}
              index={index}
              isAlone={isAlone}
            />
          </Fragment>
        ))}
        {isAlone && <Line isDone={index > 0} />}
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
  index: number;
  /** The only icon of its row. */
  isAlone: boolean;
};

function StepIcon({ state, icon, position, index, isAlone }: StepIconProps) {
  const isDone = position < index;
  const isActive = position === index;
  const { opacity, scale } = useAttention(state, isActive, isActive && !isAlone);
  const color = isDone ? brand.green : isActive ? brand.teal : brand.gray;
  const glow = isAlone ? isDone && brand.teal : (isDone || isActive) && color;
  const isOpened = isDone && icon === 'lock' && (position === 1 || position === 2);

  return (
    <Animated.View
      style={{
        opacity,
        transform: [{ scale: isAlone ? 1.15 : scale }],
        filter: glow ? `drop-shadow(0 0 3px ${glow}80)` : undefined,
      }}
    >
      <ProgressDrawing
        icon={isOpened ? 'openLock' : icon}
        color={color}
        size={isOpened ? 24 : isAlone || (isActive && position === 0) ? 34 : 30}
      />
    </Animated.View>
  );
}

/** Blinks when the rider gets to a step, and pulses for as long as it lasts. */
function useAttention(state: ProgressState, isActive: boolean, pulses: boolean) {
  const [opacity] = useState(() => new Animated.Value(1));
  const [scale] = useState(() => new Animated.Value(1));
  const before = useRef(state);

  useEffect(() => {
    // Two steps may share an icon: the state tells them apart.
    const hasArrived = isActive && state !== before.current;
    before.current = state;
    if (!hasArrived) return;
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

/** Fills up once the step before it is done. Those beside an only icon have no place, and are full. */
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

  const backgroundColor = isDone ? brand.green : brand.gray;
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
    backgroundColor: brand.emptyLine,
  },
  fill: {
    height: '100%',
    borderRadius: 2,
    transformOrigin: 'left',
  },
});
