/* What of a line the classifier sees: words, their neighbours, sounds, pieces of them, and senses. */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { listOf } from './harmless';
import { soundOf } from './sounds';
import { wordsOf } from './words';

/** Of each sound: "mom", "mummy" and "माँ" are all a mother. */
const senses = new Map<string, string[]>();

const KINDS = ['names', 'food', 'animals', 'hobbies', 'places', 'subjects', 'jobs'] as const;
const kindOf = new Map(
  KINDS.flatMap((kind) =>
    listOf(kind).map((thing): [string, string] => [thing.toLowerCase(), kind]),
  ),
);

for (const line of readFileSync(path.join(__dirname, 'senses.txt'), 'utf8').trim().split('\n')) {
  const [sense = '', words = ''] = line.split(': ');
  for (const sound of new Set(wordsOf(words).map(soundOf))) {
    senses.set(sound, [...(senses.get(sound) ?? []), sense]);
  }
}

export function featuresOf(line: string): string[] {
  const words = wordsOf(line);
  const sounds = words.map(soundOf);
  const sensesOfWords = words.map((word, at) => {
    const kind = kindOf.get(word);
    return [...(senses.get(sounds[at] ?? '') ?? []), ...(kind ? [kind] : [])];
  });
  const ideas = [...new Set(sensesOfWords.flat())].sort();
  const general = words.map((word, at) => sensesOfWords[at]?.[0]?.toUpperCase() ?? word);
  return [
    ...new Set([
      ...words.map((word) => `word ${word}`),
      ...pairsOf(['^', ...general, '$']),
      ...sounds.map((sound) => `sound ${sound}`),
      ...pairsOf(sounds),
      ...piecesOf(` ${sounds.join(' ')} `),
      ...ideas.map((idea) => `sense ${idea}`),
      ...ideas.flatMap((one, at) => ideas.slice(at + 1).map((other) => `${one} & ${other}`)),
      ...(line.match(/[?*]|\p{Extended_Pictographic}/gu) ?? []),
    ]),
  ];
}

const pairsOf = (words: readonly string[]) =>
  words.slice(1).map((word, before) => `${words[before]} ${word}`);

const piecesOf = (text: string) =>
  [3, 4].flatMap((length) =>
    Array.from({ length: Math.max(0, text.length - length + 1) }, (_, at) =>
      text.slice(at, at + length),
    ),
  );

/** Each feature has a row of weights in whatever learns from it. Rare clashes do no harm. */
export const ROWS = 2 ** 16;

export function rowOf(feature: string): number {
  let hash = 0x811c9dc5;
  for (let at = 0; at < feature.length; at++) {
    hash = Math.imul(hash ^ feature.charCodeAt(at), 0x01000193);
  }
  return (hash ^ (hash >>> 15)) & (ROWS - 1);
}
