/*
 * Draws placeholders in the two-column shape of the results, with or without a title bar.
 */
import { StyleSheet } from 'react-native';
import { EDGE } from '@/components/cards/cardColumns';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { ContentLoader, rect, type Shape } from '@/components/skeletons/ContentLoader';
import { countTo } from '@/components/skeletons/countTo';
import { S } from '@/platform/display/scaling';
import { spacing } from '@/theme/theme';

const TITLE = rect(0, spacing.sm, S(150), S(24));

export function SearchDefaultSkeletonLoader() {
  return <CardBlocks title={TITLE} rows={2} cardHeight={S(220)} />;
}

export function SearchQuerySkeletonLoader({ numberOfRows = 2 }: { numberOfRows?: number }) {
  return <CardBlocks rows={numberOfRows} cardHeight={S(180)} />;
}

interface CardBlocksProps {
  title?: Shape;
  rows: number;
  cardHeight: number;
}

function CardBlocks({ title, rows, cardHeight }: CardBlocksProps) {
  // With a column of 360 and an `EDGE` of 16, the width is 328 and each card is (328 - 16) / 2 =
  // 156. The second card starts at 172 and ends at 328, flush with the right side.
  const width = useColumnWidth() - 2 * EDGE;
  const cardWidth = (width - EDGE) / 2;
  // Cards start below the title when there is one, otherwise at 0. Row 1 sits exactly at `top`,
  // hence `row - 1` below.
  const top = title ? title.y + title.height + spacing.md : 0;
  const rowHeight = cardHeight + spacing.md;
  const cards = countTo(rows).flatMap((row) =>
    [0, cardWidth + EDGE].map((x) =>
      rect(x, top + (row - 1) * rowHeight, cardWidth, cardHeight, S(12)),
    ),
  );

  return (
    <ContentLoader
      width={width}
      height={top + rows * rowHeight}
      shapes={title ? [title, ...cards] : cards}
      style={styles.loader}
    />
  );
}

const styles = StyleSheet.create({ loader: { marginLeft: EDGE, marginTop: spacing.sm } });
