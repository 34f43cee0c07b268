import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { everythingSaid, TALK_FOLDER } from '../../content/scripts/replies';
import { Classifier, type Example } from './Classifier';
import { type HarmlessList, listOf } from './harmless';
import { HARMLESS_MEANINGS, MEANINGS } from './meanings';

const KEPT = path.join(__dirname, '../../../node_modules/.cache/hearing');

/** Of the code that this process runs: it may learn only after somebody has changed the folder. */
const VERSION = versionOf(__dirname, TALK_FOLDER);

const linesIn = (file: string): string[] =>
  readFileSync(path.join(__dirname, file), 'utf8')
    .split('\n')
    .filter((line) => line.trim() !== '');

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

export const allExamples = (): Example[] => [
  ...MEANINGS.flatMap((meaning) => examplesOf(meaning).map((line) => ({ line, meaning }))),
  ...HARMLESS.flatMap((name) => listOf(name)).map((line) => ({ line, meaning: 'other' })),
  // What people write amid a tale is no alarm, nor what the characters have an answer to.
  ...linesIn('chats.txt').map((line) => ({ line, meaning: HARMLESS_MEANINGS })),
  ...everythingSaid().map((line) => ({ line, meaning: HARMLESS_MEANINGS })),
];

/** Learning takes seconds, so what was learned is kept until something in this folder changes. */
export function learned(): Classifier {
  const kept = weightsKept(VERSION);
  if (kept) return new Classifier(MEANINGS, kept);
  const classifier = Classifier.learn(MEANINGS, allExamples());
  if (versionOf(__dirname, TALK_FOLDER).equals(VERSION)) keep(VERSION, classifier.weights);
  return classifier;
}

function versionOf(...folders: string[]): Buffer {
  const hash = createHash('sha256');
  for (const folder of folders) {
    for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' }).sort()) {
      const isLearnedFrom = /(?<!\.test)\.(ts|txt)$/.test(name) && !name.startsWith('heldOut');
      if (isLearnedFrom) hash.update(readFileSync(path.join(folder, name)));
    }
  }
  return hash.digest();
}

function weightsKept(version: Buffer): Float32Array<ArrayBuffer> | null {
  try {
    const file = readFileSync(KEPT);
    const isCurrent = file.subarray(0, version.length).equals(version);
    return isCurrent
      ? new Float32Array(Uint8Array.from(file.subarray(version.length)).buffer)
      : null;
  } catch {
    return null;
  }
}

/** Others may be reading or writing it just now. */
function keep(version: Buffer, weights: Float32Array<ArrayBuffer>): void {
  const unfinished = `${KEPT}.${process.pid}`;
  try {
    mkdirSync(path.dirname(KEPT), { recursive: true });
    writeFileSync(unfinished, Buffer.concat([version, new Uint8Array(weights.buffer)]));
    renameSync(unfinished, KEPT);
  } catch {
    // Where nothing can be written, the next process learns anew.
  }
}
