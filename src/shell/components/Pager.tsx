import {
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  type ReactNode,
  type Ref,
} from 'react';
import { ScrollView, View } from 'react-native';

export type PagerHandle = {
  moveTo: (page: number) => void;
  /** During an animated scroll, counts from the page that it leads to, so that quick presses add up. */
  moveBy: (pages: number) => void;
};

type PagerProps = {
  ref?: Ref<PagerHandle>;
  pages: readonly ReactNode[];
  width: number;
  /** Called during each scroll, with the page that is nearest by then. */
  onPage: (page: number) => void;
};

/** Shows one page at a time; the rider swipes to the next. */
export function Pager({ ref, pages, width, onPage }: PagerProps) {
  const scroller = useRef<ScrollView>(null);
  const currentPage = useRef(0);
  /** Where an animated scroll leads, while one runs. */
  const targetPage = useRef<number>(undefined);

  const clampPage = (page: number) => Math.min(Math.max(page, 0), pages.length - 1);

  function moveTo(page: number) {
    targetPage.current = clampPage(page);
    scroller.current?.scrollTo({ x: targetPage.current * width, animated: true });
  }

  useImperativeHandle(ref, () => ({
    moveTo,
    moveBy: by => moveTo((targetPage.current ?? currentPage.current) + by),
  }));

  // Android keeps the scroll position in pixels, so a folded or unfolded phone would show another
  // page. Animate the way back: Android starts to scroll before it lays out the new width.
  const returnToPage = useEffectEvent(() => {
    const page = targetPage.current ?? currentPage.current;
    if (page > 0) moveTo(page);
  });
  useLayoutEffect(() => returnToPage(), [width]);

  return (
    <ScrollView
      ref={scroller}
      // If it followed the window, Android would scroll back before the pages have their new width.
      style={{ width }}
      horizontal
      pagingEnabled
      scrollEnabled={pages.length > 1}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={50}
      onScroll={({ nativeEvent }) => {
        currentPage.current = clampPage(Math.round(nativeEvent.contentOffset.x / width));
        if (currentPage.current === targetPage.current) targetPage.current = undefined;
        onPage(currentPage.current);
      }}
      // A drag stops the animated scroll, so forget its target page.
      onScrollBeginDrag={() => (targetPage.current = undefined)}
    >
      {pages.map((page, index) => (
        <View key={index} style={{ width, height: '100%' }}>
          {page}
        </View>
      ))}
    </ScrollView>
  );
}
