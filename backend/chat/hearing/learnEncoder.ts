/*
 * Learns `encoder.bin` anew from everything that people say in several ways. It takes minutes, and is
 * worth it after much has been written: what is new is recognised all the same.
 *
 *   npx tsx backend/chat/hearing/learnEncoder.ts
 */
import { writeFileSync } from 'node:fs';
import { repliesOf } from '../../content/scripts/replies';
import { OWN_SCRIPTS } from '../../content/scripts/scripts';
import { randomFrom, shuffle } from './chance';
import { DIMENSIONS, ENCODER_FILE } from './Encoder';
import { featuresOf, ROWS, rowOf } from './features';
import { packed } from './rows';
import { linesAbout, subjects } from './subjects';

const ROUNDS = 8;
const STEP = 0.05;
/** Pairs that are told apart at once. */
const BATCH = 64;
/** The smaller, the more the nearest wrong line counts. */
const TEMPERATURE = 0.1;

type Rows = readonly number[];
type Pair = readonly [Rows, Rows];
interface Place {
  at: Float32Array;
  length: number;
}

const random = randomFrom(7);
const weights = new Float32Array(ROWS * DIMENSIONS).map(() => (random() - 0.5) * 0.2);
const UNMOVED = 1e-3;
/** How far each row has moved: what is often heard moves ever less. */
const moved = new Float32Array(ROWS).fill(UNMOVED);

/** For each character, and for the subjects, the lines that want the same answer. */
const said: Rows[][][] = [
  ...[...OWN_SCRIPTS.values()].map((script) => repliesOf(script).map(({ lines }) => lines)),
  subjects().map(linesAbout),
].map((groups) =>
  groups.map((lines) => lines.map((line) => [...new Set(featuresOf(line).map(rowOf))])),
);
const rarity = rarityOf(said.flat(2));

for (let round = 0; round < ROUNDS; round++) {
  const step = STEP * (1 - round / ROUNDS);
  const batches = said.flatMap(batchesOf);
  shuffle(batches, random);
  for (const batch of batches) learn(batch, step);
  console.log(`${round + 1} of ${ROUNDS}`);
}
writeFileSync(ENCODER_FILE, packed(weighed(), DIMENSIONS));

function rarityOf(lines: readonly Rows[]): Float32Array {
  const counts = new Float32Array(ROWS);
  for (const row of lines.flat()) counts[row] = (counts[row] ?? 0) + 1;
  return counts.map((count) => Math.log((lines.length + 1) / (count + 0.5)));
}

/** Of one character, whose lines are the hardest to tell apart. */
function batchesOf(groups: readonly (readonly Rows[])[]): Pair[][] {
  const pairs = groups.flatMap((lines, group) => {
    const mixed = [...lines];
    shuffle(mixed, random);
    return mixed.flatMap((line, at) => {
      const next = mixed[at + 1];
      return at % 2 === 0 && next ? [{ group, pair: [line, next] as const }] : [];
    });
  });
  shuffle(pairs, random);
  const batches: Pair[][] = [];
  for (let start = 0; start < pairs.length; start += BATCH) {
    const groupsSeen = new Set<number>();
    const batch = pairs
      .slice(start, start + BATCH)
      .filter(({ group }) => !groupsSeen.has(group) && groupsSeen.add(group));
    batches.push(batch.map(({ pair }) => pair));
  }
  return batches;
}

/** Draws each pair together, and away from the others of its batch. */
function learn(batch: readonly Pair[], step: number): void {
  const ones = batch.map(([one]) => placeOf(one));
  const others = batch.map(([, other]) => placeOf(other));
  const pulls = others.map(() => new Float32Array(DIMENSIONS));
  batch.forEach(([rows], index) => {
    const one = ones[index] as Place;
    const odds = softmax(others.map((other) => dot(one.at, other.at) / TEMPERATURE));
    const pull = new Float32Array(DIMENSIONS);
    others.forEach((other, at) => {
      const error = ((odds[at] ?? 0) - (at === index ? 1 : 0)) / TEMPERATURE;
      add(pull, other.at, error);
      add(pulls[at] as Float32Array, one.at, error);
    });
    move(rows, one, pull, step);
  });
  batch.forEach(([, rows], index) => {
    move(rows, others[index] as Place, pulls[index] as Float32Array, step);
  });
}

function placeOf(rows: Rows): Place {
  const at = new Float32Array(DIMENSIONS);
  for (const row of rows) {
    const start = row * DIMENSIONS;
    add(at, weights.subarray(start, start + DIMENSIONS), rarity[row] ?? 0);
  }
  const length = Math.sqrt(dot(at, at)) || 1;
  return { at: at.map((each) => each / length), length };
}

function move(rows: Rows, { at, length }: Place, pull: Float32Array, step: number): void {
  // Only across: the length of a place says nothing.
  const along = dot(pull, at);
  const across = pull.map((each, index) => (each - along * (at[index] ?? 0)) / length);
  const size = dot(across, across) / DIMENSIONS;
  for (const row of rows) {
    const weight = rarity[row] ?? 0;
    moved[row] = (moved[row] ?? 0) + size * weight * weight;
    const start = row * DIMENSIONS;
    const scale = (-step * weight) / Math.sqrt(moved[row] ?? 1);
    add(weights.subarray(start, start + DIMENSIONS), across, scale);
  }
}

function softmax(scores: readonly number[]): number[] {
  const highest = Math.max(...scores);
  const odds = scores.map((score) => Math.exp(score - highest));
  const total = odds.reduce((sum, each) => sum + each, 0);
  return odds.map((each) => each / total);
}

function dot(one: Float32Array, other: Float32Array): number {
  let sum = 0;
  for (let at = 0; at < DIMENSIONS; at++) sum += (one[at] ?? 0) * (other[at] ?? 0);
  return sum;
}

function add(to: Float32Array, what: Float32Array, times: number): void {
  for (let at = 0; at < DIMENSIONS; at++) to[at] = (to[at] ?? 0) + times * (what[at] ?? 0);
}

/** As often as a feature is heard, so little it says. Rows of nothing that was heard stay empty. */
function weighed(): Float32Array {
  return weights.map((each, at) => {
    const row = Math.floor(at / DIMENSIONS);
    return (moved[row] ?? 0) > UNMOVED ? each * (rarity[row] ?? 0) : 0;
  });
}
