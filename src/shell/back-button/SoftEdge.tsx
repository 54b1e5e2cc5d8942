import { Animated, StyleSheet, useWindowDimensions } from 'react-native';

import { Text } from '@/theme';

import { useFade } from '../components/useFade';
import { backButtonEnd } from './BelowBackButton';

const SOFTNESS = 12;

type SoftEdgeProps = {
  /** False while nothing has scrolled that far. */
  isShown?: boolean;
  /** What the page is about, for when its heading has scrolled away. */
  title?: string;
};

/** Where a page fades out at the top: the buttons that float there would lie on its words. */
export function SoftEdge({ isShown = true, title }: SoftEdgeProps) {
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
    // The help button.
    paddingRight: '30%',
    paddingBottom: 6,
    backgroundColor: 'white',
    boxShadow: `0 0 ${SOFTNESS}px ${SOFTNESS / 2}px white`,
  },
});
