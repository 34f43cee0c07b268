/**
 * Splits copy with `{{name}}` markers into runs to draw and one plain string to read, in which a
 * coin is the word "coin" and white space is collapsed.
 */
export type CopyRun = { kind: 'text'; value: string } | { kind: 'coin' } | { kind: 'arrow' };

export interface FormattedCopy {
  text: string;
  runs: CopyRun[];
}

/**
 * The capture group makes `split` keep the names, so they land at odd indices: `a{{star}}b` gives
 * `a`, `star`, `b`.
 */
const MARKER = /\{\{([^{}]+)\}\}/;

/** Reads the markers in the server's copy. Copy that shows nothing gives way to the fallback. */
export function formatCopy(copy: string | undefined, fallback: string): FormattedCopy {
  const runs = (copy ?? fallback)
    .split(MARKER)
    .flatMap((piece, index) => (index % 2 === 0 ? textRun(piece) : markerRun(piece)));
  const text = runs.map(runText).join('').replace(/\s+/g, ' ').trim();
  // The second call passes undefined, so it cannot recurse again, even with an empty fallback.
  return copy !== undefined && !text ? formatCopy(undefined, fallback) : { text, runs };
}

function textRun(value: string): CopyRun[] {
  return value ? [{ kind: 'text', value }] : [];
}

function markerRun(name: string): CopyRun[] {
  switch (name.trim().toLowerCase()) {
    case 'arrow':
      return textRun('→');
    case 'coin':
      return [{ kind: 'coin' }];
    default:
      return [];
  }
}

function runText(run: CopyRun): string {
  return run.kind === 'text' ? run.value : run.kind;
}
