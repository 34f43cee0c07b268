import { clamp } from '@/values/clamp';
import { FIRST_ROWS } from './invertedListTypes';

/** Few enough to be drawn between two frames of a scroll. */
export const ROWS_PER_STEP = 5;

type Rows = readonly { id: string }[];

/** How far back a list has been drawn: to a row, or to as many rows once that one is gone. */
export interface DrawnRows {
  oldestId: string | undefined;
  count: number;
  /** The list had no older row then. */
  isWhole: boolean;
}

export function drawnUpTo(rows: Rows, wanted: number): DrawnRows {
  const count = Math.min(wanted, rows.length);
  return { oldestId: rows[count - 1]?.id, count, isWhole: count === rows.length };
}

export function countDrawnRows(rows: Rows, drawn: DrawnRows | null): number {
  const toOldest = drawn ? rows.findIndex(({ id }) => id === drawn.oldestId) + 1 : 0;
  // A page's first rows take the footer's place at once: a list that shrank would move its reader.
  const ofNewPage = toOldest > 0 && drawn?.isWhole ? ROWS_PER_STEP : 0;
  return clamp((toOldest || (drawn?.count ?? 0)) + ofNewPage, FIRST_ROWS, rows.length);
}
