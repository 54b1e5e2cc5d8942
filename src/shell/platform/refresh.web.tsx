import { useEffect, useEffectEvent, useRef, useState, type ComponentRef } from 'react';
import { ActivityIndicator, StyleSheet, Text, View, type RefreshControlProps } from 'react-native';

import type { PullToRefresh } from './refresh.types';

/** How far riders pull the page down to refresh it, and the indicator's height during the refresh. */
const REFRESH_DISTANCE = 80;

/** As on Android, the scroll view passes itself as `children`, together with its own `style`. */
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
  const [pulledDistance, setPulledDistance] = useState(0);
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement | null;
    if (!element || !enabled) return;
    /** Where the pull began; undefined while there is none. */
    let startY: number | undefined;
    let distance = 0;

    const setDistance = (next: number) => {
      distance = next;
      setPulledDistance(next);
    };
    const startPull = (y: number) => {
      const scrollView = element.lastElementChild;
      startY = scrollView?.scrollTop === 0 ? y : undefined;
    };
    const continuePull = (y: number) => {
      if (startY === undefined) return;
      setDistance(Math.max(0, Math.min(y - startY, REFRESH_DISTANCE)));
    };
    const endPull = () => {
      if (distance === REFRESH_DISTANCE) refresh();
      startY = undefined;
      setDistance(0);
    };

    const listening = new AbortController();
    const options = { signal: listening.signal, passive: true };
    const touchY = ({ touches }: TouchEvent) => touches[0]?.clientY ?? 0;
    element.addEventListener('touchstart', event => startPull(touchY(event)), options);
    element.addEventListener('touchmove', event => continuePull(touchY(event)), options);
    element.addEventListener('touchend', endPull, options);
    element.addEventListener('mousedown', event => startPull(event.clientY), options);
    element.addEventListener('mousemove', event => continuePull(event.clientY), options);
    window.addEventListener('mouseup', endPull, options);
    return () => listening.abort();
  }, [enabled]);

  const indicatorHeight = refreshing ? REFRESH_DISTANCE : pulledDistance;

  return (
    <View ref={frame} style={[style, styles.frame]}>
      {indicatorHeight > 0 && (
        <View style={[styles.indicator, { height: indicatorHeight }]}>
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
