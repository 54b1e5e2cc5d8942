import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, LayoutAnimation } from 'react-native';

import { nativeDriver } from '@/theme';

/** Fades a card's body in and out, and lets the cards below it glide to their new places. */
export function useFold(expanded: boolean) {
  const [isMounted, setIsMounted] = useState(expanded);
  const [opacity] = useState(() => new Animated.Value(expanded ? 1 : 0));
  const wasExpanded = useRef(expanded);

  useEffect(() => {
    if (wasExpanded.current === expanded) return;
    wasExpanded.current = expanded;

    if (!expanded) {
      fade(0, 150, Easing.in(Easing.ease)).start(({ finished }) => {
        // It is not when the card has been opened again meanwhile.
        if (finished) show(false, 250);
      });
      return;
    }
    const frame = requestAnimationFrame(() => {
      show(true, 300);
      fade(1, 200, Easing.out(Easing.ease)).start();
    });
    return () => cancelAnimationFrame(frame);

    function fade(toValue: number, duration: number, easing: (value: number) => number) {
      return Animated.timing(opacity, { toValue, duration, easing, ...nativeDriver });
    }

    function show(isShown: boolean, glideMs: number) {
      LayoutAnimation.configureNext({ duration: glideMs, update: { type: 'easeInEaseOut' } });
      setIsMounted(isShown);
    }
  }, [expanded, opacity]);

  return { isMounted, opacity };
}
