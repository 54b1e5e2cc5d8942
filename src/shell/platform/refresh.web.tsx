import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { ActivityIndicator, StyleSheet, Text, View, type RefreshControlProps } from 'react-native';

import type { PullToRefresh } from './refresh.types';

const PULL_TO_REFRESH = 80;

/** As on phones, the scroll view passes its content as `children`, together with its own `style`. */
export const RefreshControl: PullToRefresh = ({
  refreshing,
  onRefresh,
  enabled = true,
  title,
  tintColor,
  style,
  children,
}: RefreshControlProps) => {
  const frame = useRef<ComponentRef<typeof View>>(null);
  const [pulled, setPulled] = useState(0);

  useEffect(() => {
    const area = frame.current as unknown as HTMLElement | null;
    if (!area || !enabled) return;
    let startedAt: number | undefined;
    let distance = 0;

    const pull = (next: number) => {
      distance = next;
      setPulled(next);
    };
    const start = (y: number) => {
      const scroller = area.lastElementChild;
      startedAt = scroller?.scrollTop === 0 ? y : undefined;
    };
    const move = (y: number) => {
      if (startedAt !== undefined) pull(Math.max(0, Math.min(y - startedAt, PULL_TO_REFRESH)));
    };
    const end = () => {
      if (distance === PULL_TO_REFRESH) onRefresh?.();
      startedAt = undefined;
      pull(0);
    };

    const listening = new AbortController();
    const options = { signal: listening.signal, passive: true };
    area.addEventListener('touchstart', event => start(event.touches[0]?.clientY ?? 0), options);
    area.addEventListener('touchmove', event => move(event.touches[0]?.clientY ?? 0), options);
    area.addEventListener('touchend', end, options);
    area.addEventListener('mousedown', event => start(event.clientY), options);
    area.addEventListener('mousemove', event => move(event.clientY), options);
    window.addEventListener('mouseup', end, options);
    return () => listening.abort();
  }, [enabled, onRefresh]);

  const shown = refreshing ? PULL_TO_REFRESH : pulled;

  return (
    <View ref={frame} style={[style, styles.frame]}>
      {shown > 0 && (
        <View style={[styles.indicator, { height: shown }]}>
          <ActivityIndicator color={tintColor} animating={refreshing} hidesWhenStopped={false} />
          {title && <Text>{title}</Text>}
        </View>
      )}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  // Prevents the browser's own pull-to-refresh, which would reload the page.
  frame: { overflow: 'hidden', overscrollBehavior: 'contain' } as object,
  indicator: { alignItems: 'center', justifyContent: 'center', gap: 4, overflow: 'hidden' },
});
