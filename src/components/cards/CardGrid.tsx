/*
 * Lays items out in two columns of a FlashList and draws the next page's spinner below them.
 * Sizes, cell style and press handler are the same for the whole grid, so they travel from
 * CardGrid through CardCell to HorizontalGridCard, while item and index change per cell. Paging
 * stays with the caller: the end-reached props pass straight through, and isLoadingMore decides
 * only whether the footer shows. CardCell and cardKey also serve RecommendedSection, which maps
 * its items without a list.
 */
import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { memo } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { useDrawDistance } from '@/components/scrolling/useDrawDistance';
import type { HomeItem } from '@/services/home/homeFormat';
import { spacing, theme } from '@/theme/theme';
import { HorizontalGridCard } from './HorizontalGridCard';

interface Cells {
  cardWidth: number;
  /** Of the pictures: width ÷ height. */
  aspectRatio?: number;
  cellStyle: StyleProp<ViewStyle>;
  /**
   * The index counts from 0, and the item is the very object from the list.
   */
  onItemPress: (item: HomeItem, index: number) => void;
}

type ListProps = Pick<
  FlashListProps<HomeItem>,
  'testID' | 'contentContainerStyle' | 'onEndReached' | 'onEndReachedThreshold'
>;

interface CardGridProps extends Cells, ListProps {
  items: readonly HomeItem[];
  isLoadingMore: boolean;
}

/** Rows that fill a phone's screen are drawn in one go, not a pair after the other. */
const FIRST_DRAWN = { initialDrawBatchSize: 3 };

/** Bot cards in two columns, page after page. */
export function CardGrid({
  items,
  isLoadingMore,
  cardWidth,
  aspectRatio,
  cellStyle,
  onItemPress,
  ...list
}: CardGridProps) {
  // A new object on each render, but it is spread into CardCell, whose memo compares the fields
  // one by one. Cells skip a render as long as the caller keeps cellStyle and onItemPress
  // identical.
  const cells = { cardWidth, aspectRatio, cellStyle, onItemPress };
  return (
    <FlashList
      {...list}
      data={items}
      numColumns={2}
      drawDistance={useDrawDistance()}
      overrideProps={FIRST_DRAWN}
      keyExtractor={cardKey}
      renderItem={({ item, index }) => (
        <ErrorBoundary name="Card" resetKey={item}>
          <CardCell {...cells} item={item} index={index} />
        </ErrorBoundary>
      )}
      ListFooterComponent={isLoadingMore ? MoreSpinner : null}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    />
  );
}

/** A bot may stand in a list twice. */
export const cardKey = ({ id }: HomeItem, index: number) => `${id}-${index}`;

/**
 * The memo has to stand here: the onPress arrow below is new on each render, so
 * HorizontalGridCard's own memo finds a changed prop whenever this cell renders.
 */
export const CardCell = memo(function CardCell({
  item,
  index,
  cardWidth,
  aspectRatio,
  cellStyle,
  onItemPress,
}: Cells & { item: HomeItem; index: number }) {
  return (
    <View style={cellStyle}>
      <HorizontalGridCard
        item={item}
        index={index}
        width={cardWidth}
        aspectRatio={aspectRatio}
        maxTitleLines={2}
        onPress={() => onItemPress(item, index)}
      />
    </View>
  );
});

function MoreSpinner() {
  return (
    <ActivityIndicator
      accessibilityLabel="Loading more"
      color={theme.colors.primary}
      style={styles.spinner}
    />
  );
}

const styles = StyleSheet.create({ spinner: { paddingVertical: spacing.lg } });
