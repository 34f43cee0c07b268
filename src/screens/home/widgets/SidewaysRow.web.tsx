import { Fragment, useImperativeHandle, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { Scroller } from '@/components/scrolling/Scroller';
import { useDrawDistance } from '@/components/scrolling/useDrawDistance';
import { rowStyles } from './rowStyles';
import type { SidewaysRowProps } from './sidewaysRowProps';
import { type ScrollRestoration, useScrollRestoration } from './useScrollRestoration';

/**
 * A section's row of cards: it keeps its place, and a mouse can drag it. A `FlashList` measures each
 * row three times before home's first frame. The width of a card is known, so this one is drawn at
 * once, with the cards in sight. Those that come near follow and stay.
 */
export function SidewaysRow<Item>({
  slug,
  offsetMap,
  onRestore,
  onScroll,
  data,
  keyExtractor,
  renderItem,
  stride,
  ...snapping
}: SidewaysRowProps<Item>) {
  const reach = useColumnWidth() + (useDrawDistance() ?? 0);
  const [furthest, setFurthest] = useState(0);
  const drawn = data.slice(0, furthest + Math.ceil(reach / stride));
  const reachOffset = (offset: number) =>
    setFurthest((last) => Math.max(last, Math.ceil(offset / stride)));

  const scrollerRef = useRef<ScrollView>(null);
  const listRef: ScrollRestoration['listRef'] = useRef(null);
  const placeRef = useRef(0);
  useImperativeHandle(
    listRef,
    () => ({
      scrollToOffset({ offset, animated }) {
        // Even a scroll to where the row is has the browser lay out the page.
        if (offset !== placeRef.current) scrollerRef.current?.scrollTo({ x: offset, animated });
        placeRef.current = offset;
      },
    }),
    [],
  );
  const { handleScroll } = useScrollRestoration({
    listRef,
    slug,
    offsetMap,
    data,
    onRestore(offset) {
      reachOffset(offset);
      onRestore?.(offset);
    },
    onScroll(event) {
      placeRef.current = event.nativeEvent.contentOffset.x;
      reachOffset(placeRef.current);
      onScroll?.(event);
    },
  });

  return (
    <Scroller
      {...snapping}
      ref={scrollerRef}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={handleScroll}
      style={rowStyles.row}
      contentContainerStyle={rowStyles.content}
    >
      {drawn.map((item, index) => (
        <Fragment key={keyExtractor(item, index)}>{renderItem({ item, index })}</Fragment>
      ))}
      {drawn.length < data.length && (
        <View style={{ width: (data.length - drawn.length) * stride }} />
      )}
    </Scroller>
  );
}
