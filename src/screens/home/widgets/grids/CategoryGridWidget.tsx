/*
 * Draws a titled grid of category tiles, with a column count fitted to the display. The row count
 * is then recalculated from the section's configuration, so that a different number of columns
 * still leaves at least as many places as were asked for.
 */
import { View } from 'react-native';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { columnsFor, S, V } from '@/platform/display/scaling';
import { CategoryTile } from '@/screens/home/cards/CategoryTile';
import type { GridConfig } from '@/services/home/homeFormat';
import { WidgetHeader } from '../WidgetHeader';
import type { WidgetProps } from '../widgetProps';
import { cellWidthOf, FixedGrid } from './FixedGrid';

interface CategoryGridWidgetProps extends Omit<WidgetProps, 'sectionSlug'> {
  gridConfig?: GridConfig | null;
}

const COLUMN_GAP = S(10);

export function CategoryGridWidget({
  label,
  data,
  gridConfig,
  onItemPress,
}: CategoryGridWidgetProps) {
  const sentColumns = countOr(gridConfig?.columns, 4);
  const columns = columnsFor(sentColumns);
  const width = cellWidthOf(useColumnWidth(), columns, COLUMN_GAP);
  // Rows are rounded up so that no requested place is lost: 2 rows of 4 are 8 places, which on 6
  // columns need 2 rows and on 3 columns need 3.
  return (
    <View>
      <WidgetHeader title={label} />
      <FixedGrid
        data={data}
        columns={columns}
        rows={Math.ceil((countOr(gridConfig?.max_rows, 2) * sentColumns) / columns)}
        columnGap={COLUMN_GAP}
        rowGap={V(2)}
        renderCell={(item, index) => (
          <CategoryTile
            key={`${item.id}-${index}-${item.image}`}
            item={item}
            width={width}
            onPress={onItemPress}
          />
        )}
      />
    </View>
  );
}

/**
 * Zero, negative numbers, fractions, numeric strings, null and undefined all give the fallback.
 */
function countOr(sent: unknown, fallback: number): number {
  return typeof sent === 'number' && Number.isInteger(sent) && sent > 0 ? sent : fallback;
}
