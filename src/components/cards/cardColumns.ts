import { StyleSheet } from 'react-native';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { S } from '@/platform/display/scaling';
import type { HomeItem } from '@/services/home/homeFormat';
import { spacing } from '@/theme/theme';

/** The rank counts from 1, within the list that the item stands in. */
export type RankedPress = (item: HomeItem, rank: number) => void;

/** The cards leave about this much at both sides and between them; all else lines up with them. */
export const EDGE = S(12);

export const useCardWidth = () => useColumnWidth() * 0.45;

export const columnStyles = StyleSheet.create({
  grid: { paddingHorizontal: EDGE / 2 },
  cell: { alignItems: 'center', paddingBottom: spacing.md },
  sectionHeader: { marginTop: spacing.md, paddingHorizontal: EDGE },
});
