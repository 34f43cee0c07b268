import { columnsFor, S, V } from '@/platform/display/scaling';
import { spacing } from '@/theme/theme';

// The creator profile's story grid and its placeholder share these, so that cards take their place.
export const CREATOR_GRID_COLUMNS = columnsFor(3);
export const CREATOR_GRID_SIDE_PADDING = spacing.md;
export const CREATOR_GRID_COLUMN_GAP = S(12);
export const CREATOR_GRID_ROW_GAP = V(20);

export function getCreatorCardWidth(screenWidth: number): number {
  const gaps = (CREATOR_GRID_COLUMNS - 1) * CREATOR_GRID_COLUMN_GAP;
  return (screenWidth - 2 * CREATOR_GRID_SIDE_PADDING - gaps) / CREATOR_GRID_COLUMNS;
}
