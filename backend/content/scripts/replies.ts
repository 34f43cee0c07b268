/*
 * What a character answers to what people say at each point of its tale: `talk/<slug>.txt`. An entry
 * is a line of things that people type, parted by " / ", and then its answers, each after ">". In a
 * story "=" names a choice that they make so. A heading is the first words of what has just been said.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { linesOf, textOf as textOfLine } from '../../chat/answering/Speaker';
import { subjects } from '../../chat/hearing/subjects';
import type { Say, Variants } from './format/lines';
import type { Script } from './format/script';
import { ABOUT } from './shared/questions';

export interface Reply {
  /** As people type it, in several languages. */
  lines: readonly string[];
  /** What people say to anybody or ask anybody: files of `hearing/subjects`. */
  subjects?: readonly string[];
  say: Variants;
  /** How far the character must have come: 0 is its opening, and without it any time will do. */
  since?: number;
  /** Only when the story or the game is over. */
  isAfterwards?: true;
  /** These lines mean it only in a question. */
  isQuestion?: true;
  /** The title of the choice that these lines make, or its text. */
  choice?: string;
}

export const TALK_FOLDER = path.join(__dirname, 'talk');

/** One wording of each entry, of all characters. */
export const everythingSaid = (): string[] =>
  readdirSync(TALK_FOLDER).flatMap((name) =>
    readFileSync(path.join(TALK_FOLDER, name), 'utf8')
      .split('\n')
      .filter((row) => /^[^#>=@]/.test(row))
      .map((row, at) => {
        const lines = row.split(' / ');
        return lines[at % lines.length] ?? row;
      }),
  );

const known = new Map<string, readonly Reply[]>();

/** Read when somebody first writes to the character. */
export function repliesOf(script: Script): readonly Reply[] {
  const { talk } = script;
  if (!talk) return [];
  const replies = known.get(talk) ?? [...repliesIn(talk, script), ...askedOf(script)];
  known.set(talk, replies);
  return replies;
}

function repliesIn(talk: string, script: Script): Reply[] {
  const file = path.join(TALK_FOLDER, `${talk}.txt`);
  if (!existsSync(file)) return [];
  const [, ...sections] = readFileSync(file, 'utf8').split(/^# /m);
  return sections.flatMap((section) => {
    const [heading = '', ...entries] = section.trim().split(/\n+/);
    const place = placeOf(heading, script);
    return place ? entriesIn(entries).map((entry) => ({ ...entry, ...place })) : [];
  });
}

function entriesIn(rows: readonly string[]): Reply[] {
  const entries: { said: string; answers: string[] }[] = [];
  for (const row of rows) {
    if (/^[>=] /.test(row)) entries.at(-1)?.answers.push(row);
    else entries.push({ said: row, answers: [] });
  }
  return entries.map(({ said, answers }) => ({
    ...(said.startsWith('@')
      ? { subjects: [subjectNamed(said.slice(1))], lines: [] }
      : { lines: said.split(' / ') }),
    say: answers.filter((row) => row.startsWith('>')).map((row) => row.slice(2)),
    ...(answers[0]?.startsWith('=') && { choice: answers[0].slice(2) }),
  }));
}

const subjectNamed = (name: string) =>
  subjects().find((subject) => path.basename(subject) === name && !subject.startsWith('asked')) ??
  name;

/** Undefined where the script says no such thing. */
export function placeOf(
  heading: string,
  script: Script,
): Pick<Reply, 'since' | 'isAfterwards'> | undefined {
  if (heading === 'after the end') return { isAfterwards: true };
  if (heading === 'any time' || heading === 'everyday') return {};
  const openings = ['opening', ...Object.values(script.scenes ?? {}).map(textOf)];
  if (openings.some((text) => text.includes(heading))) return { since: 0 };
  const since = stepsOf(script).findIndex((say) => textOf(say).includes(heading));
  return since < 0 ? undefined : { since };
}

/** The opening is the first. */
function stepsOf(script: Script): Say[] {
  switch (script.type) {
    case 'role_play':
      return [[], ...script.tale.map(({ say }) => say)];
    case 'story':
      return [[], ...script.beats.map(({ say }) => say)];
    case 'challenger':
      return script.rounds.map((round) => ('ask' in round ? round.ask : []));
  }
}

const textOf = (say: Say): string => linesOf(say).map(textOfLine).join('\n');

/** A shorter keyword may stand in any question. */
const FEWEST_WORDS_ASKED = 3;

/** Its topics hold what people ask, and those that everybody is asked have many wordings. */
const askedOf = ({ topics = [] }: Script): Reply[] =>
  topics
    .filter(({ isQuestion }) => isQuestion)
    .map(({ words, say }) => ({
      lines: words.filter((keyword) => keyword.split(' ').length >= FEWEST_WORDS_ASKED),
      subjects: Object.entries(ABOUT)
        .filter(([, keywords]) => words.includes(keywords.split(', ')[0] ?? ''))
        .map(([subject]) => `asked/${subject}`),
      say,
      isQuestion: true as const,
    }))
    .filter(({ lines, subjects }) => lines.length + subjects.length > 0);
