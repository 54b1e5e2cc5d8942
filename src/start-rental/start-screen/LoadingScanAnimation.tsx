import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { toTitleCase } from '@/services/format';
import { useBottomInset } from '@/shell/components/AdaptiveSafeAreaView';
import { liveRegion } from '@/shell/platform/announce';
import { useAnnounced } from '@/shell/platform/useAnnounced';
import { BouncingDots } from '@/steps/kit';
import { Icon, nativeDriver, Row, Text } from '@/theme';
import { brand } from '@/theme/brand';

import type { StartState } from '../runner/startRun.types';

const FILL_MS = 500;

type Look = {
  /** How much of the line is filled, from 0 to 1. */
  progress: number;
  text: (name: string) => string;
  dotsColor: string;
};

const looks: Record<StartState, Look> = {
  creating: { progress: 0, text: name => `Preparing ${name}...`, dotsColor: brand.faintIcon },
  preparing: { progress: 0, text: name => `Preparing ${name}...`, dotsColor: brand.faintIcon },
  unlocking: { progress: 0.5, text: name => `Unlocking ${name}...`, dotsColor: brand.movingLock },
  unlocked: { progress: 0.75, text: name => `${name} unlocked!`, dotsColor: brand.movingLock },
  ready: { progress: 1, text: () => 'Ready to ride!', dotsColor: brand.teal },
};

type Props = { state: StartState; hardwareProductName: string };

/** The progress of the start: a sentence, and a line that fills from a search icon to an open lock. */
export function LoadingScanAnimation({ state, hardwareProductName }: Props) {
  const bottom = useBottomInset();
  const { progress, text, dotsColor } = looks[state];
  const sentence = text(toTitleCase(hardwareProductName) ?? '');
  useAnnounced([sentence]);
  const [filledPart] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(filledPart, { toValue: progress, duration: FILL_MS, ...nativeDriver }).start();
  }, [filledPart, progress]);

  const isReady = state === 'ready';
  const isUnlocked = isReady || state === 'unlocked';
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
        {sentence}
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
          <Icon name="search" size={24} color={isReady ? brand.teal : '#F87171'} />
        </View>
        <View style={styles.track}>
          <Animated.View
            style={[styles.line, isReady && styles.glow, { transform: [{ scaleX: filledPart }] }]}
          />
          <View style={[styles.dots, isReady && styles.glow]}>
            <BouncingDots
              color={dotsColor}
              size={4}
              gap={4}
              padding={4}
              isMoving={state === 'unlocking'}
            />
          </View>
        </View>
        <View style={isUnlocked && styles.glow}>
          <Icon
            name="lock-open-outline"
            size={24}
            color={isUnlocked ? brand.teal : brand.faintIcon}
          />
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
    backgroundColor: brand.faintLine,
  },
  line: { ...StyleSheet.absoluteFill, backgroundColor: brand.teal, transformOrigin: 'left' },
  dots: { borderRadius: 8, backgroundColor: 'white' },
  glow: { borderRadius: 12, boxShadow: `0 0 10px ${brand.teal}` },
});
