import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';

import { backButtonEnd } from '@/shell/back-button';
import { AboveKeyboard } from '@/shell/components/AboveKeyboard';

import { scrollToShow } from './scrollToShow';

const Reveal = createContext((_card: View) => {});

/** A list of steps. On a small phone it moves along with the step that the rider works on. */
export function StepScroll({ children }: { children: ReactNode }) {
  const scroller = useRef<ScrollView>(null);
  const list = useRef<View>(null);
  const shown = useRef({ top: 0, height: 0 });

  const [reveal] = useState(() => (card: View) => {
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
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => {
          shown.current.top = nativeEvent.contentOffset.y;
        }}
        onLayout={({ nativeEvent }) => {
          shown.current.height = nativeEvent.layout.height;
        }}
      >
        <View ref={list} style={styles.list}>
          <Reveal value={reveal}>{children}</Reveal>
        </View>
      </ScrollView>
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
