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

    if (expanded) {
      glide(300);
      setIsMounted(true);
      Animated.timing(opacity, {
        toValue: 1,
        duration: 200,
        easing: Easing.out(Easing.ease),
        ...nativeDriver,
      }).start();
    } else {
      Animated.timing(opacity, {
        toValue: 0,
        duration: 150,
        easing: Easing.in(Easing.ease),
        ...nativeDriver,
      }).start(({ finished }) => {
        if (!finished) return;
        glide(250);
        setIsMounted(false);
      });
    }
  }, [expanded, opacity]);

  return { isMounted, opacity };
}

/** Moves what the next drawing puts elsewhere. What goes away just goes. */
function glide(duration: number) {
  LayoutAnimation.configureNext({ duration, update: { type: 'easeInEaseOut' } });
}
