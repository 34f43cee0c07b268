/*
 * Fills a tab with a two-column grid of card placeholders, drawn by a single loader so that one
 * light crosses the whole grid. gridTabLayout computes the shapes and the height from the column
 * width.
 */
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { V } from '@/platform/display/scaling';
import { spacing, theme } from '@/theme/theme';
import { ContentLoader, rect } from './ContentLoader';

export function GridTabSkeleton({ numberOfRows = 3 }: { numberOfRows?: number }) {
  const columnWidth = useColumnWidth();
  return (
    <ContentLoader
      width={columnWidth - spacing.md}
      {...gridTabLayout(columnWidth, numberOfRows)}
      style={{ marginLeft: spacing.md }}
    />
  );
}

/** Two columns of cards, each over its title. */
export function gridTabLayout(columnWidth: number, rows: number) {
  const cardWidth = columnWidth * 0.44;
  const cardHeight = cardWidth / 0.8;
  // Distance between the left edges of the two columns, not the gap between the cards.
  const columnStep = (columnWidth - spacing.md) * 0.465 + spacing.sm;
  const rowHeight = cardHeight + V(8) + V(14);

  const shapes = Array.from({ length: 2 * rows }, (_, index) => {
    const x = (index % 2) * columnStep;
    // Indexes run along the rows: index 5 is the right card of the third row.
    const y = Math.floor(index / 2) * (rowHeight + spacing.md);
    return [
      rect(x, y, cardWidth, cardHeight, theme.borderRadius.lg),
      rect(x, y + cardHeight + V(8), 0.7 * cardWidth, V(14)),
    ];
  }).flat();
  // Gaps lie only between rows, so there is one fewer than rows.
  return { shapes, height: rows * rowHeight + (rows - 1) * spacing.md };
}
