import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import {
  Animated,
  Dimensions,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

import { backButtonEnd } from '@/shell/back-button';
import { useFade } from '@/shell/components/useFade';
import { Text } from '@/theme';

import { scrollToShow } from './scrollToShow';

/** So far down the list the banner's words come under the buttons. */
const BANNER_LEAVES = 16;
const SOFTNESS = 12;

const Reveal = createContext((_card: View) => {});

type StepScrollProps = {
  /** Above the steps. */
  banner?: ReactNode;
  /** What the banner tells, for when it has scrolled away. */
  title?: string;
  children: ReactNode;
};

/** A list of steps. On a small phone it moves along with the step that the rider works on. */
export function StepScroll({ banner, title, children }: StepScrollProps) {
  const scroller = useRef<ScrollView>(null);
  const list = useRef<View>(null);
  const shown = useRef({ top: 0, height: 0 });
  const [isBannerShown, setBannerShown] = useState(true);
  const bannerOpacity = useFade(isBannerShown ? 1 : 0);
  const { height } = useWindowDimensions();

  const [reveal] = useState(() => (card: View) => {
    if (!list.current) return;
    card.measureLayout(list.current, (_left, top, _width, height) => {
      const covered = backButtonEnd(Dimensions.get('window').height);
      const y = scrollToShow({ top, height }, { ...shown.current, covered });
      if (y !== undefined) scroller.current?.scrollTo({ y, animated: true });
    });
  });

  return (
    <View style={styles.frame}>
      <ScrollView
        ref={scroller}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          shown.current.top = nativeEvent.contentOffset.y;
          setBannerShown(nativeEvent.contentOffset.y < BANNER_LEAVES);
        }}
        onLayout={({ nativeEvent }) => {
          shown.current.height = nativeEvent.layout.height;
        }}
      >
        <View ref={list} style={styles.list}>
          <Animated.View style={{ opacity: bannerOpacity }}>{banner}</Animated.View>
          <Reveal value={reveal}>{children}</Reveal>
        </View>
      </ScrollView>
      {/* The buttons that float over the list would lie on the words that scroll by. */}
      <Animated.View
        aria-hidden
        pointerEvents="none"
        style={[
          styles.edge,
          {
            height: backButtonEnd(height) - SOFTNESS,
            opacity: Animated.subtract(1, bannerOpacity),
          },
        ]}
      >
        <Text look="cardHeading" numberOfLines={1}>
          {title}
        </Text>
      </Animated.View>
    </View>
  );
}

/** For the card of a step: brings it into view when its turn comes, and again when it opens. */
export function useRevealed(isNow: boolean) {
  const reveal = use(Reveal);
  const card = useRef<View>(null);

  const show = useEffectEvent(() => {
    if (card.current) reveal(card.current);
  });
  useEffect(() => {
    if (isNow) show();
  }, [isNow]);

  return {
    ref: card,
    onLayout() {
      if (isNow && card.current) reveal(card.current);
    },
  };
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 20 },
  list: { flexGrow: 1 },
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
