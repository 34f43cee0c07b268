/*
 * Lays pages side by side in a horizontal scroller and reports which one is in view; a separate
 * row of dots shows it. The two share no state: the owner receives the index through `onPage` and
 * hands it back as `activeIndex`. The index is the scroll offset divided by the column's width, so
 * a page of another width would upset the count.
 */
import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { takeFocus } from '@/components/dialogs/focus';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { Scroller } from '@/components/scrolling/Scroller';
import { S } from '@/platform/display/scaling';
import { theme } from '@/theme/theme';
import { clamp } from '@/values/clamp';

interface PageRowProps {
  count: number;
  initialIndex: number;
  /** The page of which at least half is in view. */
  onPage: (index: number) => void;
  /** The pages, each as wide as the column. */
  children: ReactNode;
}

export function PageRow({ count, initialIndex, onPage, children }: PageRowProps) {
  const width = useColumnWidth();
  // Kept from the first render. Were it computed anew, each render would make a new object, and
  // the layout effect would scroll back to the page first opened. Index 2 at width 400 gives x
  // 800.
  const [start] = useState({ x: initialIndex * width, y: 0 });
  const row = useRef<ScrollView>(null);
  // Browsers ignore `contentOffset`.
  useLayoutEffect(() => row.current?.scrollTo({ ...start, animated: false }), [start]);
  // The arrow keys turn its pages from the start.
  useEffect(() => takeFocus(row.current?.getScrollableNode()), []);

  return (
    <Scroller
      ref={row}
      testID="media_pager_pages"
      role="group"
      aria-label="Pages"
      tabIndex={0}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      contentOffset={start}
      onScroll={({ nativeEvent }) => {
        // The page changes at the halfway point: at width 400, offset 590 gives 1 and offset 600
        // gives 2.
        const page = Math.round(nativeEvent.contentOffset.x / width);
        // A bounce past the first page has a negative offset: -250 at width 400 rounds to -1,
        // which becomes 0.
        onPage(clamp(page, 0, count - 1));
      }}
    >
      {children}
    </Scroller>
  );
}

interface PageDotsProps {
  count: number;
  activeIndex: number;
  inactiveColor: string;
  /** Its `top` or `bottom`. */
  style: StyleProp<ViewStyle>;
}

export function PageDots({ count, activeIndex, inactiveColor, style }: PageDotsProps) {
  const pages = Array.from({ length: count }, (_, index) => index);
  return (
    <View role="img" aria-label={`${activeIndex + 1} of ${count}`} style={[styles.dots, style]}>
      {pages.map((page) => (
        <View
          key={page}
          style={[
            styles.dot,
            { backgroundColor: page === activeIndex ? theme.colors.dotActive : inactiveColor },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    gap: S(6),
    pointerEvents: 'none',
  },
  dot: { width: S(6), height: S(6), borderRadius: S(3) },
});
