export const FAILURES = {
  lost: 'lost without a word',
  textGone: 'called unsent, and the text is gone',
  doubled: 'stored and answered twice',
  falselyUnsent: 'called unsent though stored',
  misplaced: 'shown in a wrong chat or account',
  lineUnseen: 'stored, and not shown exactly once',
  answerUnseen: 'answers not shown exactly once',
  disordered: 'answers shown in another order',
};

export interface Failure {
  kind: keyof typeof FAILURES;
  what: string;
}

export interface WrittenLine {
  text: string;
  account: 'noor' | 'kabir';
  slug: string;
  /** The account was left before the line was stored: it may be lost, not doubled. */
  isExcused: boolean;
  /** The user has been told since that something was not sent. */
  isAnnounced: boolean;
}

export interface ShownRow {
  text: string;
  /** It has one tick only. */
  isUnsent: boolean;
}

/** What tells a row from others: some lines are written in the same words as earlier ones. */
const markOf = (text: string) => /(line|answer) \w+\./.exec(text)?.[0];

/** Compares the lines that were written into a chat with those that the server has. */
export function judgeStored(
  lines: readonly WrittenLine[],
  storedTexts: readonly string[],
): Failure[] {
  return marksIn(lines).flatMap((mark): Failure[] => {
    const written = having(mark, lines);
    const stored = having(mark, storedTexts).length;
    const forgiven = written.filter((line) => line.isExcused || line.isAnnounced).length;
    if (stored > written.length) return [{ kind: 'doubled', what: mark }];
    if (stored + forgiven < written.length) return [{ kind: 'lost', what: mark }];
    return [];
  });
}

/** Compares the rows of an open chat with what the server has, and with the lines that it lacks. */
export function judgeShown(
  rows: readonly ShownRow[],
  storedTexts: readonly string[],
  lines: readonly WrittenLine[],
): Failure[] {
  const marks = new Set([...marksIn(storedTexts), ...marksIn(lines), ...marksIn(rows)]);
  const wrongRows = [...marks].flatMap((mark): Failure[] => {
    const written = having(mark, lines);
    const stored = having(mark, storedTexts).length;
    const shown = having(mark, rows);
    const missing = Math.max(written.length - stored, 0);
    const excused = written.filter((line) => line.isExcused).length;
    const told = written.filter((line) => line.isAnnounced && !line.isExcused).length;
    const isLine = mark.startsWith('line');

    if (isLine && written.length === 0) return [{ kind: 'misplaced', what: mark }];
    if (shown.filter(({ isUnsent }) => isUnsent).length > missing) {
      return [{ kind: 'falselyUnsent', what: mark }];
    }
    if (shown.length < stored || shown.length > stored + missing) {
      const kind = isLine ? 'lineUnseen' : 'answerUnseen';
      return [{ kind, what: `${mark} shown ${shown.length} times` }];
    }
    const isTextGone = shown.length < stored + Math.min(missing - excused, told);
    return isTextGone ? [{ kind: 'textGone', what: mark }] : [];
  });
  return wrongRows.length > 0 ? wrongRows : judgeOrder(rows, storedTexts);
}

/** The user's lines may stand lower than in the history: an answer was on its way meanwhile. */
function judgeOrder(rows: readonly ShownRow[], storedTexts: readonly string[]): Failure[] {
  const answersIn = (all: readonly Text[]) =>
    marksIn(all).filter((mark) => mark.startsWith('answer'));
  const stored = answersIn(storedTexts);
  const wrong = answersIn(rows).find((mark, place) => mark !== stored[place]);
  return wrong ? [{ kind: 'disordered', what: wrong }] : [];
}

type Text = string | { text: string };

const textOf = (one: Text) => (typeof one === 'string' ? one : one.text);

function having<One extends Text>(mark: string, all: readonly One[]): One[] {
  return all.filter((one) => markOf(textOf(one)) === mark);
}

function marksIn(all: readonly Text[]): string[] {
  return [...new Set(all.flatMap((one) => markOf(textOf(one)) ?? []))];
}
