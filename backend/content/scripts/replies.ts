/*
 * What a character answers to what people say at each point of its tale: `talk/<slug>.txt`. An entry
 * is a line of things that people type, parted by " / ", and then its answers, each after ">". In a
 * story "=" names a choice that they make so. A heading is the first words of what has just been said.
 * Below "anything" stands what the character says to all that nobody foresaw.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { linesOf, textOf as textOfLine } from '../../chat/answering/Speaker';
import type { Form } from '../../chat/hearing/forms';
import { subjects } from '../../chat/hearing/subjects';
import { mentions } from '../../chat/hearing/words';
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

/**
 * What fits any question of its form, and anything harmless that somebody tells. "thing" takes up
 * some harmless "{thing}" that they speak of.
 */
export type Anything = Readonly<Partial<Record<Form | 'told' | 'thing', readonly string[]>>>;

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

interface Talk {
  replies: readonly Reply[];
  anything: Anything;
}

const talks = new Map<string, Talk>();

/** Read when somebody first writes to the character. */
function talkOf(script: Script): Talk {
  const { talk } = script;
  if (!talk) return { replies: [], anything: {} };
  const known = talks.get(talk) ?? read(talk, script);
  talks.set(talk, known);
  return known;
}

export const repliesOf = (script: Script) => talkOf(script).replies;
export const anythingOf = (script: Script) => talkOf(script).anything;

function read(talk: string, script: Script): Talk {
  const sections = sectionsIn(talk);
  return {
    replies: [...sections.flatMap((section) => repliesIn(section, script)), ...askedOf(script)],
    anything: Object.fromEntries(
      sections
        .filter(({ heading }) => heading === ANYTHING)
        .flatMap(({ rows }) => entriesIn(rows))
        .map(({ said, say }) => [said.slice(1), say]),
    ),
  };
}

interface Section {
  heading: string;
  rows: readonly string[];
}

function sectionsIn(talk: string): Section[] {
  const file = path.join(TALK_FOLDER, `${talk}.txt`);
  const [, ...sections] = existsSync(file) ? readFileSync(file, 'utf8').split(/^# /m) : [];
  return sections.map((section) => {
    const [heading = '', ...rows] = section.trim().split(/\n+/);
    return { heading, rows };
  });
}

const ANYTHING = 'anything';

function repliesIn({ heading, rows }: Section, script: Script): Reply[] {
  const place = heading === ANYTHING ? undefined : placeOf(heading, script);
  if (!place) return [];
  return entriesIn(rows).map(({ said, ...answer }) => ({
    ...(said.startsWith('@') ? onSubject(said.slice(1)) : { lines: said.split(' / ') }),
    ...answer,
    ...place,
  }));
}

function onSubject(name: string): Pick<Reply, 'lines' | 'subjects' | 'isQuestion'> {
  const subject = subjectNamed(name);
  return { lines: [], subjects: [subject], ...(isAsked(subject) && { isQuestion: true }) };
}

interface Entry {
  said: string;
  say: string[];
  choice?: string;
}

function entriesIn(rows: readonly string[]): Entry[] {
  const entries: { said: string; answers: string[] }[] = [];
  for (const row of rows) {
    if (/^[>=] /.test(row)) entries.at(-1)?.answers.push(row);
    else entries.push({ said: row, answers: [] });
  }
  return entries.map(({ said, answers }) => ({
    said,
    say: answers.filter((row) => row.startsWith('>')).map((row) => row.slice(2)),
    ...(answers[0]?.startsWith('=') && { choice: answers[0].slice(2) }),
  }));
}

/** What is told comes before what is asked, where both have one name. */
function subjectNamed(name: string): string {
  const named = subjects().filter((subject) => path.basename(subject) === name);
  return named.find((subject) => !isAsked(subject)) ?? named[0] ?? name;
}

const isAsked = (subject: string) => subject.startsWith('asked/');

/** Undefined where the script says no such thing. */
export function placeOf(
  heading: string,
  script: Script,
): Pick<Reply, 'since' | 'isAfterwards'> | undefined {
  if (heading === 'after the end') return { isAfterwards: true };
  if (['any time', 'everyday', ANYTHING].includes(heading)) return {};
  const openings = ['opening', ...Object.values(script.scenes ?? {}).map(textOf)];
  if (openings.some((text) => text.includes(heading))) return { since: 0 };
  const since = stepsOf(script).findIndex((say) => textOf(say).includes(heading));
  return since < 0 ? undefined : { since };
}

/** All that the character tells by itself. */
export const tellsOf = (script: Script, word: string): boolean =>
  mentions([script.opening ?? [], ...stepsOf(script)].map(textOf).join(' '), [word]);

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
