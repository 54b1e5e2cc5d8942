import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { ScrollView, View } from 'react-native';

export type PagerHandle = {
  moveTo: (page: number) => void;
  /** Counted from where the pages are moving to, so that quick presses add up. */
  moveBy: (pages: number) => void;
};

type PagerProps = {
  ref?: Ref<PagerHandle>;
  pages: readonly ReactNode[];
  /** Of one page. */
  width: number;
  /** Called for the page that is nearest, while the finger still moves. */
  onPage: (page: number) => void;
};

/** Pages beside each other, one in sight, to be swiped. */
export function Pager({ ref, pages, width, onPage }: PagerProps) {
  const scroller = useRef<ScrollView>(null);
  const shown = useRef(0);
  const goal = useRef<number>(undefined);

  const within = (page: number) => Math.min(Math.max(page, 0), pages.length - 1);

  function moveTo(page: number) {
    goal.current = within(page);
    scroller.current?.scrollTo({ x: goal.current * width, animated: true });
  }

  useImperativeHandle(ref, () => ({
    moveTo,
    moveBy: by => moveTo((goal.current ?? shown.current) + by),
  }));

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      scrollEnabled={pages.length > 1}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={50}
      onScroll={({ nativeEvent }) => {
        shown.current = within(Math.round(nativeEvent.contentOffset.x / width));
        if (shown.current === goal.current) goal.current = undefined;
        onPage(shown.current);
      }}
      // A finger may stop them on the way.
      onScrollBeginDrag={() => (goal.current = undefined)}
    >
      {pages.map((page, index) => (
        <View key={index} style={{ width, height: '100%' }}>
          {page}
        </View>
      ))}
    </ScrollView>
  );
}
