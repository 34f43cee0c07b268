/*
 * Lays scenes out two to a row under a header, in one of two ways. Alone in its tab, the widget
 * hands its rows to an UprightList, which scrolls and receives the offset map. Among other
 * sections it renders every row into a plain view. Both ways share the same rows, header, key
 * function and SceneRow, so a change to a row shows in both.
 */
import { StyleSheet, View } from 'react-native';
import { GridSceneCard } from '@/screens/home/cards/GridSceneCard';
import type { HomeItem } from '@/services/home/homeFormat';
import { spacing } from '@/theme/theme';
import { cutIntoRows } from '@/values/cutIntoRows';
import { UprightList } from '../UprightList';
import { WidgetHeader } from '../WidgetHeader';
import type { ItemPress, ScrollingWidgetProps } from '../widgetProps';

interface Grid2ColScenesWidgetProps extends ScrollingWidgetProps {
  /** Alone in its tab it scrolls by itself; among other sections it is drawn in full. */
  isSingleSection?: boolean;
  /**
   * Applied only when the widget scrolls by itself; the plain view leaves it out.
   */
  bottomInset?: number;
}

/**
 * The index keeps keys unique when two rows begin with the same id.
 */
const keyOf = (row: readonly HomeItem[], index: number) => `grid-scene-${row[0]?.id}-${index}`;

export function Grid2ColScenesWidget({
  label,
  data,
  sectionSlug,
  onItemPress,
  offsetMap,
  isSingleSection = false,
  bottomInset = 0,
}: Grid2ColScenesWidgetProps) {
  const rows = cutIntoRows(data, 2);
  const header = <WidgetHeader title={label} />;

  // Nothing is virtualised in this branch: all rows mount at once, and the section slug and offset
  // map stay unused because there is no scroll position of its own to keep.
  if (!isSingleSection) {
    return (
      <View>
        {header}
        {rows.map((row, index) => (
          <SceneRow key={keyOf(row, index)} items={row} onItemPress={onItemPress} />
        ))}
      </View>
    );
  }
  return (
    <UprightList
      slug={sectionSlug}
      offsetMap={offsetMap}
      data={rows}
      keyExtractor={keyOf}
      renderItem={({ item }) => <SceneRow items={item} onItemPress={onItemPress} />}
      ListHeaderComponent={header}
      contentContainerStyle={{ paddingBottom: bottomInset }}
    />
  );
}

function SceneRow({ items, onItemPress }: { items: readonly HomeItem[]; onItemPress?: ItemPress }) {
  return (
    <View style={styles.row}>
      {items.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: ids may repeat
        <View key={`${item.id}-${index}`} style={styles.cell}>
          <GridSceneCard
            item={item}
            imageUri={item.image}
            title={item.title || item.name || 'Unknown'}
            characterName={item.name || 'Unknown'}
            characterAvatar={item.avatar}
            onPress={onItemPress}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * Two cells of 48.5% leave 3% between them, which `space-between` turns into the gutter. When the
 * number of items is odd, the lone last cell stays at the start of its row and keeps its width.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.md,
    paddingBottom: spacing.md,
  },
  cell: { width: '48.5%' },
});
