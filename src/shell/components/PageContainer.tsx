import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Spinner, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { ContentToCome } from '../NewScreen';
import { FADE_MS, useFade } from './useFade';

/** The loader covers the page, the page comes in under the fading loader, the page is alone. */
type Phase = 'covered' | 'crossing' | 'open';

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

  const loaderOpacity = useFade(loading ? 1 : 0);
  const contentOpacity = useFade(phase === 'covered' ? 0 : 1, 0);

  return (
    <View style={styles.frame}>
      {phase === 'covered' && <ContentToCome />}
      {phase !== 'covered' && (
        <Animated.View style={[styles.content, { opacity: contentOpacity }]}>
          {children}
        </Animated.View>
      )}
      {phase !== 'open' && (
        <Animated.View
          style={[styles.loader, { opacity: loaderOpacity }]}
          pointerEvents={loading ? 'auto' : 'none'}
        >
          <Spinner size="large" color={brand.navy} />
          <Text color={brand.navy} fontWeight={500} fontSize={16} marginTop={10}>
            Loading...
          </Text>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: { flex: 1, width: '100%' },
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
});
