import { readFileSync } from 'node:fs';
import path from 'node:path';
import { featuresOf, ROWS, rowOf } from './features';

export const DIMENSIONS = 64;
export const ENCODER_FILE = path.join(__dirname, 'encoder.bin');

/**
 * Gives each line a place: lines that mean the same lie close together, also in another language.
 * `learnEncoder.ts` has learned the weights from what people say in many ways.
 */
export class Encoder {
  /** Each feature has a row of small numbers and, at the end, its scale. */
  constructor(
    private readonly weights: Int8Array,
    private readonly scales: Float32Array,
  ) {}

  static read(): Encoder {
    const file = readFileSync(ENCODER_FILE);
    const size = ROWS * DIMENSIONS;
    const scales = Uint8Array.from(file.subarray(size));
    return new Encoder(new Int8Array(file.subarray(0, size)), new Float32Array(scales.buffer));
  }

  /** Of length 1, so that the sum of products tells how alike two are. */
  encode(line: string): Float32Array {
    const place = new Float32Array(DIMENSIONS);
    for (const row of new Set(featuresOf(line).map(rowOf))) {
      const scale = this.scales[row] ?? 0;
      for (let at = 0; at < DIMENSIONS; at++) {
        place[at] = (place[at] ?? 0) + scale * (this.weights[row * DIMENSIONS + at] ?? 0);
      }
    }
    const length = Math.hypot(...place) || 1;
    return place.map((each) => each / length);
  }
}
