import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HomeItem } from '@/services/home/homeFormat';
import { spacing } from '@/theme/theme';
import { cutIntoRows } from '@/values/cutIntoRows';

interface FixedGridProps {
  data: readonly HomeItem[];
  columns: number;
  rows: number;
  columnGap: number;
  rowGap: number;
  /** Gives a cell with its key. */
  renderCell: (item: HomeItem, index: number) => ReactNode;
}

/** As many of the items as the rows hold. */
export function FixedGrid({ data, columns, rows, columnGap, rowGap, renderCell }: FixedGridProps) {
  return (
    <View style={[styles.grid, { rowGap }]}>
      {cutIntoRows(data.slice(0, columns * rows), columns).map((cells, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
        <View key={row} style={[styles.row, { columnGap }]}>
          {cells.map((item, column) => renderCell(item, row * columns + column))}
        </View>
      ))}
    </View>
  );
}

/** The widest whole cells that fit the column with these gaps. */
export function cellWidthOf(
  columnWidth: number,
  columns: number,
  columnGap: number,
  kept = 0,
): number {
  return Math.floor((columnWidth - 2 * spacing.md - columnGap * (columns - 1)) / columns - kept);
}

const styles = StyleSheet.create({
  grid: { paddingHorizontal: spacing.md },
  row: { flexDirection: 'row' },
});
