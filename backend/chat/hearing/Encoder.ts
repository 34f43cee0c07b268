import { readFileSync } from 'node:fs';
import path from 'node:path';
import { featuresOf, rowOf } from './features';
import { type Rows, unpacked } from './rows';

export const DIMENSIONS = 128;
export const ENCODER_FILE = path.join(__dirname, 'encoder.bin');

/**
 * Gives each line a place: lines that mean the same lie close together, also in another language.
 * `learnEncoder.ts` has learned the weights from what people say in many ways.
 */
export class Encoder {
  /** Each feature has a row. */
  constructor(private readonly rows: Rows) {}

  static read = (): Encoder => new Encoder(unpacked(readFileSync(ENCODER_FILE), DIMENSIONS));

  /** Of length 1, so that the sum of products tells how alike two are. */
  encode(line: string): Float32Array {
    const { numbers, scales } = this.rows;
    const place = new Float32Array(DIMENSIONS);
    for (const row of new Set(featuresOf(line).map(rowOf))) {
      const scale = scales[row] ?? 0;
      for (let at = 0; at < DIMENSIONS; at++) {
        place[at] = (place[at] ?? 0) + scale * (numbers[row * DIMENSIONS + at] ?? 0);
      }
    }
    const length = Math.hypot(...place) || 1;
    return place.map((each) => each / length);
  }
}
