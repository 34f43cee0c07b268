export const FAILURES = {
  lost: 'lost without a word',
  textGone: 'called unsent, and the text is gone',
  doubled: 'stored and answered twice',
  falselyUnsent: 'called unsent though stored',
  misplaced: 'shown in a wrong chat or account',
  lineUnseen: 'lines not shown exactly once',
  answerUnseen: 'answers not shown exactly once',
};

export interface Failure {
  kind: keyof typeof FAILURES;
  what: string;
}

export interface WrittenLine {
  text: string;
  account: string;
  slug: string;
  /** The page went, or its account, before the line was stored: it may be lost, but not doubled. */
  isExcused: boolean;
  /** The user has been told that something was not sent since. */
  isAnnounced: boolean;
}

export interface ShownRow {
  text: string;
  /** Its ticks say that it has left. */
  isSent: boolean;
}

/** A chat's page of history holds so many, and the list loads no more by itself. */
const NEWEST = 20;
const MARK = /(line|answer) \d+\./;

export const markOf = (text: string): string => MARK.exec(text)?.[0] ?? '';

/** What became of each line, whatever the screen shows. */
export function judgeStored(
  lines: readonly WrittenLine[],
  storedIn: (account: string, slug: string) => readonly string[],
): Failure[] {
  return lines.flatMap(({ text, account, slug, isExcused, isAnnounced }): Failure[] => {
    const mark = markOf(text);
    const times = storedIn(account, slug).filter((stored) => markOf(stored) === mark).length;
    if (times > 1) return [{ kind: 'doubled', what: text }];
    if (times === 0 && !isExcused && !isAnnounced) return [{ kind: 'lost', what: text }];
    return [];
  });
}

/** Compares the rows of an open chat with the conversation, and with the lines that never reached it. */
export function judgeRows(
  shown: readonly ShownRow[],
  stored: readonly string[],
  lines: readonly WrittenLine[],
): Failure[] {
  const failures: Failure[] = [];
  const storedMarks = new Set(stored.map(markOf).filter(Boolean));
  const timesShown = (mark: string) => shown.filter(({ text }) => markOf(text) === mark).length;

  for (const mark of [...storedMarks].slice(-NEWEST)) {
    const times = timesShown(mark);
    const kind = mark.startsWith('line') ? 'lineUnseen' : 'answerUnseen';
    if (times !== 1) failures.push({ kind, what: `${mark} × ${times}` });
  }
  for (const { text, isExcused, isAnnounced } of lines) {
    const mark = markOf(text);
    const isGone = !storedMarks.has(mark) && timesShown(mark) === 0;
    if (isGone && isAnnounced && !isExcused) failures.push({ kind: 'textGone', what: text });
  }
  const own = new Set([...storedMarks, ...lines.map(({ text }) => markOf(text))]);
  for (const { text, isSent } of shown) {
    const mark = markOf(text);
    if (!mark) continue;
    if (!own.has(mark))
      failures.push({ kind: mark.startsWith('line') ? 'misplaced' : 'answerUnseen', what: text });
    else if (mark.startsWith('line') && storedMarks.has(mark) && !isSent) {
      failures.push({ kind: 'falselyUnsent', what: text });
    }
  }
  return failures;
}
