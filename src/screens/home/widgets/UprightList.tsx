import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { useDrawDistance } from '@/components/scrolling/useDrawDistance';
import { type ScrollRestoration, useScrollRestoration } from './useScrollRestoration';

type UprightListProps<Item> = Omit<FlashListProps<Item>, 'data' | 'horizontal' | 'onScroll'> &
  Pick<ScrollRestoration, 'slug' | 'offsetMap'> & { data: readonly Item[] };

const STAYS_AT_OFFSET = { disabled: true };

/** The list of a widget that scrolls up and down by itself, and keeps its place. */
export function UprightList<Item>({ slug, offsetMap, ...list }: UprightListProps<Item>) {
  const listRef = useRef<FlashListRef<Item>>(null);
  const { handleScroll, handleLayoutCommit } = useScrollRestoration({
    listRef,
    slug,
    offsetMap,
    data: NEVER_NEW,
    orientation: 'vertical',
  });
  return (
    <FlashList
      nestedScrollEnabled
      drawDistance={useDrawDistance()}
      showsVerticalScrollIndicator={false}
      maintainVisibleContentPosition={STAYS_AT_OFFSET}
      scrollEventThrottle={16}
      {...list}
      ref={listRef}
      onScroll={handleScroll}
      onCommitLayoutEffect={handleLayoutCommit}
    />
  );
}

/** Further pages leave the list where it is; putting it back would stop a fling. */
const NEVER_NEW: readonly unknown[] = [];
