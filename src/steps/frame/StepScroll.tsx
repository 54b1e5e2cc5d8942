import {
  createContext,
  useCallback,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import { Animated, Dimensions, ScrollView, StyleSheet, View } from 'react-native';

import { backButtonEnd, TopFade } from '@/shell/back-button';
import { AboveKeyboard } from '@/shell/components/AboveKeyboard';
import { useFade } from '@/shell/components/useFade';

import { findScrollOffset } from './findScrollOffset';

/** The scroll offset at which the banner's text would slide under the floating buttons. */
const BANNER_HIDDEN_AT = 16;

const ScrollToCardContext = createContext((_card: View) => {});

type StepScrollProps = {
  /** Above the steps. */
  banner?: ReactNode;
  /** Replaces the banner once it has scrolled away. */
  title?: string;
  children: ReactNode;
};

/** A scrolling list of steps, which keeps the current step's card in view. */
export function StepScroll({ banner, title, children }: StepScrollProps) {
  const scroller = useRef<ScrollView>(null);
  const list = useRef<View>(null);
  const visibleSpan = useRef({ top: 0, height: 0 });
  const currentCard = useRef<View>(null);
  const [isBannerShown, setBannerShown] = useState(true);
  const bannerOpacity = useFade(isBannerShown ? 1 : 0);

  // The same function on each render: otherwise all cards would render again, too.
  const scrollToCard = useCallback((card: View) => {
    currentCard.current = card;
    if (!list.current) return;
    card.measureLayout(list.current, (_left, top, _width, height) => {
      const coveredHeight = backButtonEnd(Dimensions.get('window').height);
      const y = findScrollOffset({ top, height }, { ...visibleSpan.current, coveredHeight });
      if (y !== undefined) scroller.current?.scrollTo({ y, animated: true });
    });
  }, []);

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
          visibleSpan.current.top = nativeEvent.contentOffset.y;
          setBannerShown(nativeEvent.contentOffset.y < BANNER_HIDDEN_AT);
        }}
        onLayout={({ nativeEvent }) => {
          visibleSpan.current.height = nativeEvent.layout.height;
          // The keyboard or the support banner may have made the list smaller.
          if (currentCard.current) scrollToCard(currentCard.current);
        }}
      >
        <View ref={list} style={styles.list}>
          <Animated.View style={{ opacity: bannerOpacity }}>{banner}</Animated.View>
          <ScrollToCardContext value={scrollToCard}>{children}</ScrollToCardContext>
        </View>
      </ScrollView>
      <TopFade isShown={!isBannerShown} title={title} />
    </AboveKeyboard>
  );
}

/** Scrolls a step's card into view when its step becomes the current one, and when the card resizes. */
export function useScrollIntoView(isActive: boolean) {
  const scrollToCard = use(ScrollToCardContext);
  const card = useRef<View>(null);

  function showActiveCard() {
    if (isActive && card.current) scrollToCard(card.current);
  }
  const handleActiveChange = useEffectEvent(showActiveCard);
  useEffect(() => handleActiveChange(), [isActive]);

  return { ref: card, onLayout: showActiveCard };
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 20 },
  list: { flexGrow: 1 },
});
