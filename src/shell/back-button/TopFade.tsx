import { Animated, StyleSheet, useWindowDimensions } from 'react-native';

import { Text } from '@/theme';

import { useFade } from '../components/useFade';
import { backButtonEnd } from './BelowBackButton';

const SOFTNESS = 12;

type TopFadeProps = {
  /** False until content has scrolled under the floating buttons. */
  isShown?: boolean;
  /** Replaces the page's heading when that has scrolled away. */
  title?: string;
};

/** Fades a page out at its top, where the floating buttons would otherwise cover its text. */
export function TopFade({ isShown = true, title }: TopFadeProps) {
  const { height } = useWindowDimensions();
  const opacity = useFade(isShown ? 1 : 0);

  return (
    <Animated.View
      aria-hidden
      pointerEvents="none"
      style={[styles.edge, { height: backButtonEnd(height) - SOFTNESS, opacity }]}
    >
      <Text look="cardHeading" numberOfLines={1} adjustsFontSizeToFit>
        {title}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  edge: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    justifyContent: 'flex-end',
    paddingLeft: 72,
    // Leaves room for the help button.
    paddingRight: '30%',
    paddingBottom: 6,
    backgroundColor: 'white',
    boxShadow: `0 0 ${SOFTNESS}px ${SOFTNESS / 2}px white`,
  },
});
