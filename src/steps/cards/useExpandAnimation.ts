import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, LayoutAnimation } from 'react-native';

import { nativeDriver } from '@/theme';

/** Fades a card's body in and out while the cards below it slide to their new places. */
export function useExpandAnimation(expanded: boolean) {
  const [isMounted, setIsMounted] = useState(expanded);
  const [opacity] = useState(() => new Animated.Value(expanded ? 1 : 0));
  const wasExpanded = useRef(expanded);

  useEffect(() => {
    if (wasExpanded.current === expanded) return;
    wasExpanded.current = expanded;

    const fade = (toValue: number, duration: number, easing: (value: number) => number) =>
      Animated.timing(opacity, { toValue, duration, easing, ...nativeDriver });

    function show(isShown: boolean, slideMs: number) {
      LayoutAnimation.configureNext({ duration: slideMs, update: { type: 'easeInEaseOut' } });
      setIsMounted(isShown);
    }

    if (!expanded) {
      fade(0, 150, Easing.in(Easing.ease)).start(({ finished }) => {
        // `finished` is false if the card was opened again during the fade.
        if (finished) show(false, 250);
      });
      return;
    }
    const frame = requestAnimationFrame(() => {
      show(true, 300);
      fade(1, 200, Easing.out(Easing.ease)).start();
    });
    return () => cancelAnimationFrame(frame);
  }, [expanded, opacity]);

  return { isMounted, opacity };
}
