import { randomFrom, shuffle } from './chance';
import { featuresOf, ROWS, rowOf } from './features';
import { packed, unpacked } from './rows';

export interface Lesson {
  /** Of a line, as `rowsOf` gives them. */
  rows: readonly number[];
  /** Or several, of which it has one. */
  meaning: string | readonly string[];
}

/** So few numbers stand for a line that only what many examples share finds room in them. */
const SIZE = 24;

interface Course {
  rounds: number;
  /** Of each line, the share that is covered up each time: no single word may decide. */
  covered?: number;
}
const FIRST_STEP = 0.3;
/** A smaller error is not worth a step. */
const LEAST_ERROR = 0.002;

interface Sketch {
  numbers: Float32Array;
  odds: Float64Array;
}

/**
 * Learns from examples how to sketch a line by a few numbers, and what these say of its meaning. A
 * weight for each feature and meaning learns the examples as well, and knows other words worse.
 */
export class Classifier {
  constructor(
    readonly meanings: readonly string[],
    /** A row for each feature, and then one for each meaning. */
    private readonly weights = firstWeights(meanings.length),
  ) {}

  static learn(
    meanings: readonly string[],
    lessons: readonly Lesson[],
    { rounds, covered = 0 }: Course,
  ): Classifier {
    const learned = new Classifier(meanings);
    const exercises = lessons.map(({ rows, meaning }) => ({
      rows,
      right: [meaning].flat().map((each) => meanings.indexOf(each)),
    }));
    const random = randomFrom(1);
    /** How much each row has learned: what is often heard moves ever less. */
    const moved = new Float32Array(ROWS + meanings.length).fill(1e-4);
    for (let round = 0; round < rounds; round++) {
      const step = FIRST_STEP * (1 - round / rounds);
      shuffle(exercises, random);
      for (const { rows, right } of exercises) {
        const seen = covered > 0 ? rows.filter(() => random() >= covered) : rows;
        learned.correct(seen, right, step, moved);
      }
    }
    return learned;
  }

  static from(meanings: readonly string[], file: Buffer): Classifier {
    const { numbers, scales } = unpacked(file, SIZE);
    const weights = new Float32Array(numbers);
    scales.forEach((scale, row) => {
      for (let at = row * SIZE; at < (row + 1) * SIZE; at++) {
        weights[at] = (weights[at] ?? 0) * scale;
      }
    });
    return new Classifier(meanings, weights);
  }

  packed = (): Buffer => packed(this.weights, SIZE);

  /** How likely each meaning is, in the order of `meanings`. */
  likelihoods(line: string): Float64Array {
    return this.sketch(rowsOf(line)).odds;
  }

  private sketch(rows: readonly number[]): Sketch {
    const { weights, meanings } = this;
    const numbers = new Float32Array(SIZE);
    const share = shareOf(rows);
    for (const row of rows) {
      for (let at = 0; at < SIZE; at++) {
        numbers[at] = (numbers[at] ?? 0) + share * (weights[row * SIZE + at] ?? 0);
      }
    }
    const scores = new Float64Array(meanings.length);
    for (let meaning = 0; meaning < scores.length; meaning++) {
      let score = 0;
      for (let at = 0; at < SIZE; at++) {
        score += (numbers[at] ?? 0) * (weights[(ROWS + meaning) * SIZE + at] ?? 0);
      }
      scores[meaning] = score;
    }
    const highest = Math.max(...scores);
    const odds = scores.map((score) => Math.exp(score - highest));
    const total = odds.reduce((sum, each) => sum + each, 0);
    return { numbers, odds: odds.map((each) => each / total) };
  }

  private correct(
    rows: readonly number[],
    right: readonly number[],
    step: number,
    moved: Float32Array,
  ): void {
    const { numbers, odds: errors } = this.sketch(rows);
    const likelihood = right.reduce((sum, at) => sum + (errors[at] ?? 0), 0) || 1;
    for (const at of right) errors[at] = (errors[at] ?? 0) * (1 - 1 / likelihood);

    const pull = new Float32Array(SIZE);
    errors.forEach((error, meaning) => {
      if (Math.abs(error) < LEAST_ERROR) return;
      const row = ROWS + meaning;
      for (let at = 0; at < SIZE; at++) {
        pull[at] = (pull[at] ?? 0) + error * (this.weights[row * SIZE + at] ?? 0);
      }
      this.move(row, numbers, error, error * error, step, moved);
    });
    const size = pull.reduce((sum, each) => sum + each * each, 0) / SIZE;
    const share = shareOf(rows);
    for (const row of rows) this.move(row, pull, share, size * share * share, step, moved);
  }

  private move(
    row: number,
    along: Float32Array,
    times: number,
    size: number,
    step: number,
    moved: Float32Array,
  ): void {
    const total = (moved[row] ?? 0) + size;
    moved[row] = total;
    const scale = (step * times) / Math.sqrt(total);
    for (let at = 0; at < SIZE; at++) {
      const weight = row * SIZE + at;
      this.weights[weight] = (this.weights[weight] ?? 0) - scale * (along[at] ?? 0);
    }
  }
}

/** The features begin anywhere, and the meanings at nothing. */
function firstWeights(meanings: number): Float32Array {
  const random = randomFrom(5);
  return new Float32Array((ROWS + meanings) * SIZE).map((_, at) =>
    at < ROWS * SIZE ? (random() - 0.5) * 0.1 : 0,
  );
}

/** A long line must not count for more than a short one. */
const shareOf = (rows: readonly number[]) => 1 / Math.sqrt(Math.max(1, rows.length));

export const rowsOf = (line: string) => [...new Set(featuresOf(line).map(rowOf))];
