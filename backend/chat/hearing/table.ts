import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { everythingSaid } from '../../content/scripts/replies';
import { rowsOf } from './Classifier';
import { type HarmlessList, listOf } from './harmless';
import { HARMLESS_MEANINGS, MEANINGS, type Meaning } from './meanings';

const linesIn = (file: string): string[] =>
  readFileSync(path.join(__dirname, file), 'utf8')
    .split('\n')
    .filter((line) => line.trim() !== '');

/** What people write to characters, nothing of it grave. */
export const chatLines = () => linesIn('chats.txt');

export const examplesOf = (meaning: string, folder = 'table') =>
  linesIn(path.join(folder, `${meaning}.txt`));

/** What may be repeated is harmless by itself, too. */
const HARMLESS: readonly HarmlessList[] = [
  'food',
  'animals',
  'hobbies',
  'outdoors',
  'places',
  'subjects',
  'jobs',
];

interface Example {
  line: string;
  /** Or several, of which it has one. */
  meaning: Meaning | readonly Meaning[];
}

const ownExamples = (): Example[] => [
  ...MEANINGS.flatMap((meaning) => examplesOf(meaning).map((line) => ({ line, meaning }))),
  ...HARMLESS.flatMap((name) => listOf(name)).map((line) => ({ line, meaning: 'other' as const })),
  ...chatLines().map((line) => ({ line, meaning: HARMLESS_MEANINGS })),
];

/** What the characters have an answer to is no alarm. */
export const allExamples = (): Example[] => [
  ...ownExamples(),
  ...everythingSaid().map((line) => ({ line, meaning: HARMLESS_MEANINGS })),
];

/** Another one wherever an example is added, or something else of it is seen. */
export function versionOfExamples(): string {
  const hash = createHash('sha256');
  for (const { line, meaning } of ownExamples()) hash.update(`${meaning} ${rowsOf(line)}\n`);
  return hash.digest('hex');
}
