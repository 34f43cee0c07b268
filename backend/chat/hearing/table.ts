import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { Classifier, type Example } from './Classifier';
import { type HarmlessList, listOf } from './harmless';
import { MEANINGS } from './meanings';

const CACHE = path.join(__dirname, '../../../node_modules/.cache/hearing');

export const examplesOf = (meaning: string, folder = 'table'): string[] =>
  readFileSync(path.join(__dirname, folder, `${meaning}.txt`), 'utf8')
    .split('\n')
    .filter((line) => line.trim() !== '');

/** What may be repeated is harmless by itself, too. */
const HARMLESS: readonly HarmlessList[] = [
  ...(['food', 'animals', 'hobbies', 'outdoors', 'places', 'subjects', 'jobs'] as const),
];

export const allExamples = (): Example[] => [
  ...MEANINGS.flatMap((meaning) => examplesOf(meaning).map((line) => ({ line, meaning }))),
  ...HARMLESS.flatMap((name) => listOf(name)).map((line) => ({ line, meaning: 'other' })),
];

/** Learning takes seconds, so what was learned is kept until something in this folder changes. */
export function learned(): Classifier {
  const file = path.join(CACHE, versionOf(__dirname));
  try {
    const bytes = new Uint8Array(readFileSync(file));
    return new Classifier(MEANINGS, new Float32Array(bytes.buffer));
  } catch {
    const classifier = Classifier.learn(MEANINGS, allExamples());
    keep(file, classifier.weights);
    return classifier;
  }
}

function versionOf(folder: string): string {
  const hash = createHash('sha1');
  for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' }).sort()) {
    if (/(?<!\.test)\.(ts|txt)$/.test(name)) hash.update(readFileSync(path.join(folder, name)));
  }
  return hash.digest('hex');
}

/** Others may be reading or writing it just now. */
function keep(file: string, weights: Float32Array): void {
  const unfinished = `${file}.${process.pid}`;
  try {
    mkdirSync(CACHE, { recursive: true });
    writeFileSync(unfinished, weights);
    renameSync(unfinished, file);
  } catch {
    // Where nothing can be written, the next process learns anew.
  }
}
