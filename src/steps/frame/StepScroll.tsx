import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import { Animated, Dimensions, ScrollView, StyleSheet, View } from 'react-native';

import { backButtonEnd, SoftEdge } from '@/shell/back-button';
import { AboveKeyboard } from '@/shell/components/AboveKeyboard';
import { useFade } from '@/shell/components/useFade';

import { scrollToShow } from './scrollToShow';

/** So far down the list the banner's words come under the buttons. */
const BANNER_LEAVES = 16;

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
  const revealed = useRef<View>(null);
  const [isBannerShown, setBannerShown] = useState(true);
  const bannerOpacity = useFade(isBannerShown ? 1 : 0);

  const [reveal] = useState(() => (card: View) => {
    revealed.current = card;
    if (!list.current) return;
    card.measureLayout(list.current, (_left, top, _width, height) => {
      const covered = backButtonEnd(Dimensions.get('window').height);
      const y = scrollToShow({ top, height }, { ...shown.current, covered });
      if (y !== undefined) scroller.current?.scrollTo({ y, animated: true });
    });
  });

  return (
    <AboveKeyboard>
      <ScrollView
        ref={scroller}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={styles.content}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          shown.current.top = nativeEvent.contentOffset.y;
          setBannerShown(nativeEvent.contentOffset.y < BANNER_LEAVES);
        }}
        onLayout={({ nativeEvent }) => {
          shown.current.height = nativeEvent.layout.height;
          // The offer of help, or the keyboard, has taken room from it.
          if (revealed.current) reveal(revealed.current);
        }}
      >
        <View ref={list} style={styles.list}>
          <Animated.View style={{ opacity: bannerOpacity }}>{banner}</Animated.View>
          <Reveal value={reveal}>{children}</Reveal>
        </View>
      </ScrollView>
      <SoftEdge isShown={!isBannerShown} title={title} />
    </AboveKeyboard>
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
  content: { flexGrow: 1, paddingBottom: 20 },
  list: { flexGrow: 1 },
});
