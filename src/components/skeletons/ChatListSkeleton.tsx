/*
 * Draws a column of identical placeholder rows for a chat list, eight unless told otherwise.
 */
import { StyleSheet, View } from 'react-native';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { S } from '@/platform/display/scaling';
import { spacing, theme } from '@/theme/theme';
import { ContentLoader, circle, rect } from './ContentLoader';
import { countTo } from './countTo';

/**
 * Used both as the rows' margin and in the width calculation, so the two can't drift apart.
 */
const SIDE_PADDING = theme.typography.fontSize.md;

export function ChatListSkeleton({ numberOfItems = 8 }: { numberOfItems?: number }) {
  const width = useColumnWidth() - 2 * SIDE_PADDING;
  // Built once per render and shared by all rows, since nothing in it depends on the row.
  const shapes = [
    circle(S(26), S(26), S(26)),
    rect(S(64), 8, 120, 14),
    rect(S(64), 30, 180, 12),
    rect(0.85 * width, 8, 50, 10),
  ];

  return (
    <View style={styles.list}>
      {countTo(numberOfItems).map((row) => (
        <ContentLoader key={row} width={width} height={S(52)} shapes={shapes} style={styles.row} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { overflow: 'hidden' },
  row: { marginHorizontal: SIDE_PADDING, marginVertical: spacing.sm + 2 },
});
