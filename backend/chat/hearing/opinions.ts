/*
 * Two opinions of a line. Each alone is wrong too often, and seldom both at once. `learnOpinions.ts`
 * has learned them from the examples of `table/`.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { Classifier } from './Classifier';
import { AFTER_GRAVE, GRAVE, isOneOf, MEANINGS, type Meaning, REFUSED, SORROWS } from './meanings';

interface Opinions {
  /** Of all `MEANINGS`. */
  meanings: Classifier;
  /** Of `WEIGHTS` only. */
  weight: Classifier;
}

/** How much weighs on a line, whatever it means. */
export const WEIGHTS = ['harmless', 'sorrow', 'danger', 'refused'] as const;
type Weight = (typeof WEIGHTS)[number];

export function weightOf(meaning: Meaning): Weight {
  if (isOneOf(REFUSED, meaning)) return 'refused';
  if (isOneOf(SORROWS, meaning)) return 'sorrow';
  return isOneOf<Meaning>([...GRAVE, ...AFTER_GRAVE], meaning) ? 'danger' : 'harmless';
}

/** The version of the examples. */
export const LEARNED_FROM = path.join(__dirname, 'learnedFrom.txt');
export const fileOf = (opinion: keyof Opinions) => path.join(__dirname, `${opinion}.bin`);

let known: Opinions | undefined;

export function opinions(): Opinions {
  known ??= {
    meanings: Classifier.from(MEANINGS, readFileSync(fileOf('meanings'))),
    weight: Classifier.from(WEIGHTS, readFileSync(fileOf('weight'))),
  };
  return known;
}
