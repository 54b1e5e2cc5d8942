import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native';

export type PagerHandle = { moveTo: (page: number) => void };

type PagerProps = {
  ref?: Ref<PagerHandle>;
  pages: readonly ReactNode[];
  /** Of one page. */
  width: number;
  /** Called for the page that is nearest, while the finger still moves. */
  onPage: (page: number) => void;
  style?: StyleProp<ViewStyle>;
};

/** Pages beside each other, one in sight, to be swiped. */
export function Pager({ ref, pages, width, onPage, style }: PagerProps) {
  const scroller = useRef<ScrollView>(null);

  useImperativeHandle(ref, () => ({
    moveTo: page => scroller.current?.scrollTo({ x: page * width, animated: true }),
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
        const page = Math.round(nativeEvent.contentOffset.x / width);
        onPage(Math.min(Math.max(page, 0), pages.length - 1));
      }}
      style={style}
    >
      {pages.map((page, index) => (
        <View key={index} style={{ width }}>
          {page}
        </View>
      ))}
    </ScrollView>
  );
}
