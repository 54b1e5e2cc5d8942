import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Spinner, Text } from '@/theme';
import { brand } from '@/theme/brand';

import { GuardNextContent } from '../DoubleTapGuard';
import { FADE_MS, useFade } from './useFade';

/** The loader fades out, then the page fades in below it, and a moment later the loader is removed. */
type Phase = 'loader' | 'both' | 'page';

const nextPhases = {
  loader: { phase: 'both', afterMs: FADE_MS },
  both: { phase: 'page', afterMs: 50 },
} as const;

export function PageContainer({
  children,
  loading = false,
}: {
  children?: ReactNode;
  loading?: boolean;
}) {
  const [phase, setPhase] = useState<Phase>(loading ? 'loader' : 'page');
  if (loading && phase !== 'loader') setPhase('loader');

  useEffect(() => {
    if (loading || phase === 'page') return;
    const next = nextPhases[phase];
    const timer = setTimeout(() => setPhase(next.phase), next.afterMs);
    return () => clearTimeout(timer);
  }, [loading, phase]);

  const loaderOpacity = useFade(loading ? 1 : 0);
  const contentOpacity = useFade(phase === 'loader' ? 0 : 1, 0);

  return (
    <View style={styles.frame}>
      {phase === 'loader' && <GuardNextContent />}
      {phase !== 'loader' && (
        <Animated.View style={[styles.content, { opacity: contentOpacity }]}>
          {children}
        </Animated.View>
      )}
      {phase !== 'page' && (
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
