import { featuresOf } from './features';

export interface Example {
  line: string;
  meaning: string;
}

/** Each feature has a row of weights, one for each meaning. Rare clashes do no harm. */
const ROWS = 2 ** 16;
const ROUNDS = 5;
/** A smaller error is not worth a step. */
const LEAST_ERROR = 0.002;
const FIRST_STEP = 1;

/** Logistic regression: it learns from examples how much each feature of a line speaks for each meaning. */
export class Classifier {
  constructor(
    readonly meanings: readonly string[],
    readonly weights: Float32Array<ArrayBuffer> = new Float32Array(ROWS * meanings.length),
  ) {}

  static learn(meanings: readonly string[], examples: readonly Example[]): Classifier {
    const learned = new Classifier(meanings);
    const lessons = examples.map(({ line, meaning }) => ({
      rows: rowsOf(line),
      right: learned.meanings.indexOf(meaning),
    }));
    const random = randomFrom(1);
    for (let round = 0; round < ROUNDS; round++) {
      const step = FIRST_STEP * (1 - round / ROUNDS);
      shuffle(lessons, random);
      for (const { rows, right } of lessons) learned.correct(rows, right, step);
    }
    return learned;
  }

  /** How likely each meaning is, in the order of `meanings`. */
  likelihoods(line: string): Float64Array {
    return this.weigh(rowsOf(line));
  }

  private weigh(rows: readonly number[]): Float64Array {
    const { weights, meanings } = this;
    const sums = new Float64Array(meanings.length);
    for (const row of rows) {
      const start = row * sums.length;
      for (let at = 0; at < sums.length; at++)
        sums[at] = (sums[at] ?? 0) + (weights[start + at] ?? 0);
    }
    const scale = scaleOf(rows);
    const highest = Math.max(...sums);
    const odds = sums.map((sum) => Math.exp((sum - highest) * scale));
    const total = odds.reduce((all, each) => all + each, 0);
    return odds.map((each) => each / total);
  }

  private correct(rows: readonly number[], right: number, step: number): void {
    const errors = this.weigh(rows);
    errors[right] = (errors[right] ?? 0) - 1;
    const { weights } = this;
    const size = step * scaleOf(rows);
    errors.forEach((error, at) => {
      if (Math.abs(error) < LEAST_ERROR) return;
      for (const row of rows) {
        const weight = row * errors.length + at;
        weights[weight] = (weights[weight] ?? 0) - error * size;
      }
    });
  }
}

/** A long line must not count for more than a short one. */
const scaleOf = (rows: readonly number[]) => 2 / Math.sqrt(Math.max(1, rows.length));

const rowsOf = (line: string) => featuresOf(line).map(rowOf);

function rowOf(feature: string): number {
  let hash = 0x811c9dc5;
  for (let at = 0; at < feature.length; at++) {
    hash = Math.imul(hash ^ feature.charCodeAt(at), 0x01000193);
  }
  return (hash ^ (hash >>> 15)) & (ROWS - 1);
}

/** The same sequence each time, so that everybody learns the same. */
function randomFrom(seed: number): () => number {
  let last = seed;
  return () => {
    last = (last * 48_271) % 2_147_483_647;
    return last / 2_147_483_647;
  };
}

function shuffle<T>(items: T[], random: () => number): void {
  for (let last = items.length - 1; last > 0; last--) {
    const other = Math.floor(random() * (last + 1));
    [items[last], items[other]] = [items[other] as T, items[last] as T];
  }
}
