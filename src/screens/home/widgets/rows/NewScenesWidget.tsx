/*
 * Cuts the items into columns and passes those to a sideways row, where each cell is a whole
 * column and not a single item. Items therefore run downwards first and then to the right. The
 * snap offsets are computed from the same fixed stride as the cells, which is what makes the row
 * rest on a column's edge.
 */
import { useMappingHelper } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { S } from '@/platform/display/scaling';
import { NewSceneCard } from '@/screens/home/cards/NewSceneCard';
import type { HomeItem } from '@/services/home/homeFormat';
import { spacing } from '@/theme/theme';
import { cutIntoRows } from '@/values/cutIntoRows';
import { SidewaysRow } from '../SidewaysRow';
import { WidgetHeader } from '../WidgetHeader';
import type { ItemPress, ScrollingWidgetProps } from '../widgetProps';

const CARD_WIDTH = S(210);
const CARD_HEIGHT = S(100);
/**
 * The added spacing is the right margin in the column style; if only one of them changed, the
 * snapping would drift further with each column.
 */
const STRIDE = CARD_WIDTH + spacing.sm;

/**
 * A column is an array without an id of its own, so its place identifies it.
 */
const keyOf = (_column: unknown, index: number) => `column-${index}`;

/** Columns of small cards, which come to rest column by column. */
export function NewScenesWidget({
  label,
  data,
  sectionSlug,
  onItemPress,
  offsetMap,
  itemsPerColumn = 3,
}: ScrollingWidgetProps & { itemsPerColumn?: number }) {
  // Seven items at three to a column give columns of 3, 3 and 1.
  const columns = cutIntoRows(data, itemsPerColumn);
  return (
    <View style={styles.widget}>
      <WidgetHeader title={label} />
      <SidewaysRow
        slug={sectionSlug}
        offsetMap={offsetMap}
        data={columns}
        keyExtractor={keyOf}
        renderItem={({ item }) => <Column items={item} onItemPress={onItemPress} />}
        stride={STRIDE}
        snapToOffsets={columns.map((_, index) => index * STRIDE)}
        decelerationRate="fast"
      />
    </View>
  );
}

function Column({ items, onItemPress }: { items: readonly HomeItem[]; onItemPress?: ItemPress }) {
  // Within a FlashList the helper returns a key suited to recycling, so the cards in a reused cell
  // are updated and not mounted again.
  const { getMappingKey } = useMappingHelper();
  return (
    <View style={styles.column}>
      {items.map((item, index) => (
        <NewSceneCard
          key={getMappingKey(`${item.id}-${index}`, index)}
          item={item}
          title={item.name}
          width={CARD_WIDTH}
          height={CARD_HEIGHT}
          onPress={onItemPress}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  widget: { paddingBottom: spacing.md },
  column: { gap: 2 * spacing.sm, marginRight: spacing.sm },
});
