/** The newest rows always have a box each: the list finds its place by them. */
const NEVER_FOLDED = 50;
const ROWS_PER_FOLD = 25;

/** The rows that have been far from the screen, with the height that they had then. */
export type FarRows = ReadonlyMap<string, { height: number; isFolded: boolean }>;

/** Far neighbours that share one empty box, since each box costs something in every frame. */
export interface Fold {
  ids: string[];
  height: number;
}

/** Newest first: each row with its index, or the fold that stands for it. */
export function foldRows<Row extends { id: string }>(rows: readonly Row[], far: FarRows) {
  const pieces: ({ row: Row; index: number } | Fold)[] = [];
  rows.forEach((row, index) => {
    const rested = index < NEVER_FOLDED ? undefined : far.get(row.id);
    const last = pieces.at(-1);
    if (!rested?.isFolded) {
      pieces.push({ row, index });
    } else if (last && 'ids' in last && index % ROWS_PER_FOLD !== 0) {
      last.ids.push(row.id);
      last.height += rested.height;
    } else {
      pieces.push({ ids: [row.id], height: rested.height });
    }
  });
  return pieces;
}

/** `heights` are those of the rows that have just been put to rest. */
export function withFolded(
  far: FarRows,
  rows: readonly { id: string }[],
  heights: ReadonlyMap<string, number>,
): FarRows {
  const folded = rows.slice(NEVER_FOLDED).flatMap(({ id }) => {
    const height = heights.get(id);
    return height === undefined ? [] : [[id, { height, isFolded: true }] as const];
  });
  return folded.length > 0 ? new Map([...far, ...folded]) : far;
}

export function withUnfolded(far: FarRows, ids: readonly string[]): FarRows {
  const next = new Map(far);
  for (const id of ids) {
    const rested = far.get(id);
    if (rested) next.set(id, { ...rested, isFolded: false });
  }
  return next;
}
