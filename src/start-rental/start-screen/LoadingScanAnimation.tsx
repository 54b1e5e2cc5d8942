import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { toTitleCase } from '@/services/format';
import { useBottomInset } from '@/shell/components/AdaptiveSafeAreaView';
import { liveRegion } from '@/shell/platform/announce';
import { useAnnounced } from '@/shell/platform/useAnnounced';
import { BouncingDots } from '@/steps/kit';
import { Icon, nativeDriver, Row, Text, type Color } from '@/theme';
import { brand } from '@/theme/brand';

import type { StartState } from '../runner/runStart';

const RUN_MS = 500;
const red = '#F87171';

type Look = {
  /** Of the track. */
  progress: number;
  text: (name: string) => string;
  search: Color;
  lock: Color;
  dots: string;
};

const preparing: Look = {
  progress: 0,
  text: name => `Preparing ${name}...`,
  search: red,
  lock: brand.silver,
  dots: brand.silver,
};

const looks: Record<StartState, Look> = {
  creating: preparing,
  preparing,
  unlocking: {
    progress: 0.5,
    text: name => `Unlocking ${name}...`,
    search: red,
    lock: brand.silver,
    dots: brand.midnight,
  },
  unlocked: {
    progress: 0.75,
    text: name => `${name} unlocked!`,
    search: red,
    lock: brand.teal,
    dots: brand.midnight,
  },
  ready: {
    progress: 1,
    text: () => 'Ready to ride!',
    search: brand.teal,
    lock: brand.teal,
    dots: brand.teal,
  },
};

type Props = { state: StartState; hardwareProductName: string };

/** How far the start is: from the search for the hardware to its open lock. */
export function LoadingScanAnimation({ state, hardwareProductName }: Props) {
  const bottom = useBottomInset();
  const { progress, text, search, lock, dots } = looks[state];
  const line = text(toTitleCase(hardwareProductName) ?? '');
  useAnnounced([line]);
  const [filled] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(filled, { toValue: progress, duration: RUN_MS, ...nativeDriver }).start();
  }, [filled, progress]);

  const isReady = state === 'ready';
  return (
    <View style={styles.band}>
      <Text
        {...liveRegion}
        color="white"
        fontSize={18}
        fontWeight={600}
        textAlign="center"
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={0.75}
        paddingVertical={14}
        paddingHorizontal={16}
      >
        {line}
      </Text>
      <Row
        minHeight={80 + bottom}
        gap={16}
        paddingHorizontal={24}
        alignItems="center"
        backgroundColor="white"
        style={[styles.card, { paddingBottom: bottom }]}
      >
        <View style={isReady && styles.glow}>
          <Icon name="search" size={24} color={search} />
        </View>
        <View style={styles.track}>
          <Animated.View
            style={[styles.line, isReady && styles.glow, { transform: [{ scaleX: filled }] }]}
          />
          <View style={[styles.dots, isReady && styles.glow]}>
            <BouncingDots
              color={dots}
              size={4}
              gap={4}
              padding={4}
              isMoving={state === 'unlocking'}
            />
          </View>
        </View>
        <View style={(isReady || state === 'unlocked') && styles.glow}>
          <Icon name="lock-open-outline" size={24} color={lock} />
        </View>
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { backgroundColor: '#16215C' },
  card: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  track: {
    flex: 1,
    height: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: brand.emptyLine,
  },
  line: { ...StyleSheet.absoluteFill, backgroundColor: brand.teal, transformOrigin: 'left' },
  dots: { borderRadius: 8, backgroundColor: 'white' },
  glow: { borderRadius: 12, boxShadow: `0 0 10px ${brand.teal}` },
});
