import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { renderScroller } from '@/components/scrolling/renderScroller';
import { theme } from '@/theme/theme';
import { type ScrollRestoration, useScrollRestoration } from './useScrollRestoration';

type SidewaysRowProps<Item> = Omit<FlashListProps<Item>, 'data' | 'horizontal' | 'onScroll'> &
  Pick<ScrollRestoration, 'slug' | 'offsetMap' | 'onRestore' | 'onScroll'> & {
    data: readonly Item[];
  };

const STAYS_AT_OFFSET = { disabled: true };
/** The row clips its content, and a card's focus ring lies outside the card. */
const RING_ROOM = 4;

/** A section's row of cards: it recycles them, keeps its place, and a mouse can drag it. */
export function SidewaysRow<Item>({
  slug,
  offsetMap,
  onRestore,
  onScroll,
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
      style={styles.row}
      contentContainerStyle={styles.content}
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

const styles = StyleSheet.create({
  row: { marginVertical: -RING_ROOM },
  content: { paddingHorizontal: theme.spacing.md, paddingVertical: RING_ROOM },
});
