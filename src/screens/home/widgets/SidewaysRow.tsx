/*
 * Wraps a horizontal FlashList and ties it to useScrollRestoration, which gets the list's ref and
 * data and returns the scroll and layout handlers. Those are set after the caller's props are
 * spread, so the props cannot replace them; the caller's onScroll goes through the hook. The
 * stride is taken out and not passed on.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { renderScroller } from '@/components/scrolling/renderScroller';
import { rowStyles } from './rowStyles';
import type { SidewaysRowProps } from './sidewaysRowProps';
import { useScrollRestoration } from './useScrollRestoration';

/**
 * Turns off the list's own shifting of the offset when items change; being outside the component,
 * it stays the same object between renders.
 */
const STAYS_AT_OFFSET = { disabled: true };

/** A section's row of cards: it recycles them, keeps its place, and a mouse can drag it. */
export function SidewaysRow<Item>({
  slug,
  offsetMap,
  onRestore,
  onScroll,
  stride: _stride,
  ...list
}: SidewaysRowProps<Item>) {
  const listRef = useRef<FlashListRef<Item>>(null);
  const { handleScroll, handleLayoutCommit } = useScrollRestoration({
    listRef,
    slug,
    offsetMap,
    data: list.data,
    onRestore,
    onScroll,
  });
  return (
    <FlashList
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      style={rowStyles.row}
      contentContainerStyle={rowStyles.content}
      maintainVisibleContentPosition={STAYS_AT_OFFSET}
      renderScrollComponent={renderScroller}
      scrollEventThrottle={16}
      {...list}
      ref={listRef}
      onScroll={handleScroll}
      onCommitLayoutEffect={handleLayoutCommit}
    />
  );
}
