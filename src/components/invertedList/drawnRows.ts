import { FIRST_ROWS } from './invertedListTypes';

type Rows = readonly { id: string }[];

/** How far back a list has been drawn: to a row, or to as many rows once that one is gone. */
export interface DrawnRows {
  oldestId: string | undefined;
  count: number;
}

export function drawnUpTo(rows: Rows, wanted: number): DrawnRows {
  const count = Math.min(wanted, rows.length);
  return { oldestId: rows[count - 1]?.id, count };
}

export function countDrawnRows(rows: Rows, drawn: DrawnRows | null): number {
  const toOldest = drawn ? rows.findIndex(({ id }) => id === drawn.oldestId) + 1 : 0;
  return Math.min(rows.length, Math.max(FIRST_ROWS, toOldest || (drawn?.count ?? 0)));
}
