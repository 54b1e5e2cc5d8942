import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Spinner, Text } from '@/theme';

/** The loader covers the page, the page comes in under the fading loader, the page is alone. */
type Phase = 'covered' | 'crossing' | 'open';

const FADE_MS = 250;
const next = {
  covered: { phase: 'crossing', afterMs: FADE_MS },
  crossing: { phase: 'open', afterMs: 50 },
} as const;

export function PageContainer({
  children,
  loading = false,
}: {
  children?: ReactNode;
  loading?: boolean;
}) {
  const [phase, setPhase] = useState<Phase>(loading ? 'covered' : 'open');
  if (loading && phase !== 'covered') setPhase('covered');

  useEffect(() => {
    if (loading || phase === 'open') return;
    const step = next[phase];
    const timer = setTimeout(() => setPhase(step.phase), step.afterMs);
    return () => clearTimeout(timer);
  }, [loading, phase]);

  return (
    <View style={styles.frame}>
      {phase !== 'covered' && <Animated.View style={styles.content}>{children}</Animated.View>}
      {phase !== 'open' && (
        <Animated.View
          style={[styles.loader, { opacity: loading ? 1 : 0 }]}
          pointerEvents={loading ? 'auto' : 'none'}
        >
          <Spinner size="large" color="#182F59" />
          <Text color="#182F59" fontFamily="MontserratMedium" fontSize={16} marginTop={10}>
            Loading...
          </Text>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: {
    flex: 1,
    width: '100%',
    animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDuration: FADE_MS,
  },
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    transitionProperty: 'opacity',
    transitionDuration: FADE_MS,
  },
});
