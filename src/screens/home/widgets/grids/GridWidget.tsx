/*
 * Shows one section as a scrolling grid that loads further pages as its end is reached. The
 * section's own items serve as the first page where they can, and the pagination hook supplies the
 * list from then on. Nudge cards that the user dismisses are filtered out of that list before it
 * is cut into rows. The order matters, since later items then move up to fill the gap.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionHeader } from '@/components/cards/SectionHeader';
import { AnimatedGridItem } from '@/screens/home/cards/AnimatedGridItem';
import { NUDGE_SLUG, NUDGE_TYPE } from '@/screens/home/cards/nudgeCard';
import type { HomeItem, HomeSection } from '@/services/home/homeFormat';
import { spacing } from '@/theme/theme';
import { cutIntoRows } from '@/values/cutIntoRows';
import { LoadingFooter } from '../LoadingFooter';
import { UprightList } from '../UprightList';
import { useHomeSectionPagination } from '../useHomeSectionPagination';
import type { ItemPress, OffsetMap } from '../widgetProps';

interface GridWidgetProps {
  data: HomeSection;
  columns?: number;
  onItemPress: ItemPress;
  offsetMap?: OffsetMap;
  bottomInset?: number;
  isActive?: boolean;
}

const nudgeKeyOf = ({ id, slug }: HomeItem) => `${id}-${slug}`;
/**
 * Either mark is enough to make an item a nudge. Other items are never hidden, even if their key
 * matches a dismissed one.
 */
const isNudge = ({ slug, type }: HomeItem) => slug === NUDGE_SLUG || type === NUDGE_TYPE;
const keyOf = (row: readonly HomeItem[], index: number) => `${row[0]?.id}-${index}`;

/** A grid that is all its tab holds: it scrolls and pages by itself. */
export function GridWidget({
  data: section,
  columns = 2,
  onItemPress,
  offsetMap,
  bottomInset = 0,
  isActive,
}: GridWidgetProps) {
  const { slug, page, page_size: pageSize, has_pagination: isPaginated } = section;
  // Only the first page of a paginated section is handed over as a seed; for a later page or an
  // unpaginated section the hook gets undefined.
  const seed =
    isPaginated && page === 1 ? { items: section.items, hasMore: section.has_more } : undefined;
  const { items, isLoadingMore, handleEndReached } = useHomeSectionPagination(
    slug,
    page,
    pageSize,
    isPaginated,
    seed,
    isActive,
  );

  // Dismissals live in component state, so they are forgotten when the grid unmounts.
  const [dismissed, setDismissed] = useState<ReadonlySet<string>>(new Set());
  // A new Set is built each time because React compares state by identity, and adding to the old
  // one would not cause a render.
  const dismiss = (item: HomeItem) => setDismissed((keys) => new Set([...keys, nudgeKeyOf(item)]));
  // The section's items stand in for as long as the hook has none, so the grid is not blank
  // meanwhile. With two columns, five items make rows of 2, 2 and 1; after one nudge is dismissed,
  // two full rows remain.
  const shown = (items.length > 0 ? items : section.items).filter(
    (item) => !(isNudge(item) && dismissed.has(nudgeKeyOf(item))),
  );

  // Keying by column lets a recycled row update its cards instead of mounting new ones. State
  // inside a card therefore outlives a change of item, and the card has to follow its `item` prop.
  const renderRow = ({ item: row }: { item: readonly HomeItem[] }) => (
    <View style={styles.row}>
      {row.map((item, column) => (
        <AnimatedGridItem
          // biome-ignore lint/suspicious/noArrayIndexKey: the list recycles its cells
          key={column}
          item={item}
          cardAspectRatio={section.card_aspect_ratio}
          onPress={onItemPress}
          onNudgeDismissed={dismiss}
        />
      ))}
    </View>
  );

  return (
    <UprightList
      testID="home_grid"
      slug={slug}
      offsetMap={offsetMap}
      data={cutIntoRows(shown, columns)}
      keyExtractor={keyOf}
      renderItem={renderRow}
      onEndReached={handleEndReached}
      onEndReachedThreshold={0.5}
      ListHeaderComponent={<SectionHeader title={section.label} containerStyle={styles.header} />}
      ListFooterComponent={isLoadingMore ? LoadingFooter : null}
      contentContainerStyle={{ paddingBottom: bottomInset }}
    />
  );
}

const styles = StyleSheet.create({
  header: { marginTop: 0, marginBottom: 0, padding: spacing.md },
  row: { flexDirection: 'row', paddingLeft: spacing.md, paddingBottom: spacing.md },
});
