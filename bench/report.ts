export interface Row {
  name: string;
  value: number;
  unit?: string;
  /**
   * The goal: what is wanted, or where that is out of reach, what it holds on a quiet machine and a
   * sixth more. So "MISSED" tells of what has become worse. A row without one is for comparison.
   */
  atMost?: number;
  /** Beside `atMost`, where too little misses the goal as well. */
  atLeast?: number;
  note?: string;
}

/** Prints figures under a title, each with its goal and whether it is met. */
export function printRows(title: string, rows: Row[]): void {
  const lines = rows.map(cellsOf);
  const widthOf = (column: number) => Math.max(...lines.map((cells) => cells[column]?.length ?? 0));
  console.log(`\n${title}`);
  for (const cells of lines) {
    console.log(
      `  ${cells.map((cell, column) => cell.padEnd(widthOf(column))).join('  ')}`.trimEnd(),
    );
  }
}

function cellsOf({ name, value, unit = '', atMost, atLeast, note = '' }: Row): string[] {
  const amount = (figure: number) =>
    `${Number(figure.toFixed(figure < 10 ? 2 : 1))} ${unit}`.trim();
  if (atMost === undefined) return [name, amount(value), '', '', note];
  const from = atLeast === undefined ? '≤' : `${atLeast} to`;
  const isMet = value <= atMost && value >= (atLeast ?? value);
  return [name, amount(value), `goal ${from} ${amount(atMost)}`, isMet ? 'met' : 'MISSED', note];
}

/** The value that this share of all values stays within. Of none it is NaN, which meets no goal. */
export function percentile(values: number[], share: number): number {
  const sorted = values.toSorted((a, b) => a - b);
  return sorted[Math.ceil(sorted.length * share) - 1] ?? Number.NaN;
}

export const median = (values: number[]) => percentile(values, 0.5);

export async function medianOf(
  runs: number,
  measure: (run: number) => number | Promise<number>,
): Promise<number> {
  const values: number[] = [];
  for (let run = 0; run < runs; run += 1) values.push(await measure(run));
  return median(values);
}
