/*
 * Lays stories out as a virtualised grid whose list items are whole rows rather than single cards.
 * The flat `items` are cut into rows, and both the index given to a card and the one reported for
 * visibility are turned back into positions in the flat list. Header, empty state and pagination
 * footer are handed to the list, so they scroll with the cards. Paging itself belongs to the
 * caller: the grid reports the end reached and how far the visible rows go.
 */
import { FlashList, type ViewToken } from '@shopify/flash-list';
import { memo, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { HorizontalGridCard } from '@/components/cards/HorizontalGridCard';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { useDrawDistance } from '@/components/scrolling/useDrawDistance';
import {
  CREATOR_GRID_COLUMN_GAP,
  CREATOR_GRID_COLUMNS,
  CREATOR_GRID_ROW_GAP,
  CREATOR_GRID_SIDE_PADDING,
  getCreatorCardWidth,
} from '@/components/skeletons/creatorGrid';
import { V } from '@/platform/display/scaling';
import type { CreatorBotItem } from '@/services/creator/creatorRecords';
import { cutIntoRows } from '@/values/cutIntoRows';
import type { CreatorPagination } from '../data/useCreatorBotsInfiniteQuery';
import { CreatorPaginationFooter } from './CreatorPaginationFooter';
import { toGridCardItem } from './toGridCardItem';

interface CreatorBotGridProps {
  items: readonly CreatorBotItem[];
  header: ReactElement;
  emptyComponent: ReactElement | null;
  onItemPress: (item: CreatorBotItem) => void;
  pagination: CreatorPagination;
  bottomInset: number;
}

type Row = readonly CreatorBotItem[];

/**
 * Added to the bottom inset under the last row, so that the content can scroll clear of a button
 * floating over the list.
 */
const ROOM_FOR_CREATE_BUTTON = V(96);
/**
 * One percent of a row in view is enough for it to count, with no minimum time on screen.
 */
const VIEWABILITY = { itemVisiblePercentThreshold: 1, minimumViewTime: 0 };
/** Another order must not make the list follow the row that showed. */
const STAYS_AT_OFFSET = { disabled: true };

export function CreatorBotGrid({
  items,
  header,
  emptyComponent,
  onItemPress,
  pagination: { onEndReached, onVisibleItemIndexChange, isFetchingNextPage, isPageError, retry },
  bottomInset,
}: CreatorBotGridProps) {
  const width = getCreatorCardWidth(useColumnWidth());

  const onViewableRows = ({ viewableItems }: { viewableItems: ViewToken<Row>[] }) => {
    // The leading -1 covers a call with no viewable rows, where Math.max alone would give
    // -Infinity; a token without an index counts as -1 too.
    const row = Math.max(-1, ...viewableItems.map(({ index }) => index ?? -1));
    // Reports the last slot of the lowest visible row: with three columns, row 2 gives (2 + 1) * 3
    // - 1 = 8. On a partly filled last row the number can lie past the last index of `items`.
    if (row >= 0) onVisibleItemIndexChange((row + 1) * CREATOR_GRID_COLUMNS - 1);
  };

  return (
    <FlashList<Row>
      testID="creator_grid"
      data={cutIntoRows(items, CREATOR_GRID_COLUMNS)}
      keyExtractor={keyOf}
      renderItem={({ item: row, index }) => (
        <View style={styles.row}>
          {row.map((item, column) => (
            <CreatorBotCard
              // biome-ignore lint/suspicious/noArrayIndexKey: a recycled row keeps its three cards
              key={column}
              item={item}
              index={index * CREATOR_GRID_COLUMNS + column}
              width={width}
              onPress={onItemPress}
            />
          ))}
        </View>
      )}
      ListHeaderComponent={header}
      ListHeaderComponentStyle={styles.header}
      ListEmptyComponent={emptyComponent}
      ListFooterComponent={
        <CreatorPaginationFooter
          isLoading={isFetchingNextPage}
          isError={isPageError}
          onRetry={retry}
        />
      }
      contentContainerStyle={{
        ...styles.content,
        paddingBottom: bottomInset + ROOM_FOR_CREATE_BUTTON,
      }}
      viewabilityConfig={VIEWABILITY}
      onViewableItemsChanged={onViewableRows}
      onEndReached={onEndReached}
      onEndReachedThreshold={1.5}
      drawDistance={useDrawDistance()}
      maintainVisibleContentPosition={STAYS_AT_OFFSET}
      showsVerticalScrollIndicator={false}
    />
  );
}

/**
 * A row is known by its first story. The type of the id is part of the key, so the number 7 and
 * the string "7" stay apart.
 */
const keyOf = (row: Row) => `${typeof row[0]?.id} ${row[0]?.id}`;

interface CreatorBotCardProps {
  item: CreatorBotItem;
  index: number;
  width: number;
  onPress: (item: CreatorBotItem) => void;
}

/**
 * Memoised, so a card is skipped while its props stay the same. That is why `onPress` takes the
 * story as an argument: the row can pass one function to every card, where a closure made per card
 * would differ on each render.
 */
const CreatorBotCard = memo(function CreatorBotCard({
  item,
  index,
  width,
  onPress,
}: CreatorBotCardProps) {
  return (
    <View testID="creator_story" style={{ width }}>
      <HorizontalGridCard
        item={toGridCardItem(item)}
        index={index}
        width={width}
        onPress={() => onPress(item)}
        maxTitleLines={2}
        showBotTypeLabel
        hideChallengeMeta
        imagePriority="high"
        imageFallbackVariant="avatar"
      />
    </View>
  );
});

const styles = StyleSheet.create({
  // Cut off at the list's end, or the sort menu's dismiss layer would lengthen a short list.
  content: { flexGrow: 1, overflow: 'hidden', paddingHorizontal: CREATOR_GRID_SIDE_PADDING },
  // The sort menu opens inside it, over the first cards.
  header: { zIndex: 2 },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: CREATOR_GRID_COLUMN_GAP,
    paddingBottom: CREATOR_GRID_ROW_GAP,
  },
});
