/*
 * Checks where a group of messages ends and whose score a message follows. `rowsFrom` makes the
 * rows from a string of senders.
 */
import { rowsFrom } from '@/testing/chatRows';
import { findScoreSource, isInGroupOf } from './grouping';

const at = (...ms: number[]) => ms.map((time) => new Date(time).toISOString());

// A gap of exactly 300,000 ms still joins and one more splits, in either direction. "soon" gives
// no number, which splits nothing.
test.each([
  ['bot bot', at(300_000, 0), true],
  ['bot bot', at(300_001, 0), false],
  ['bot bot', at(0, 300_001), false],
  ['bot bot', ['soon', ...at(0)], true],
  ['bot user', at(0, 0), false],
  ['user system', at(0, 0), false],
  ['user scene', at(0, 0), false],
  ['user', at(0), false],
])('"%s" at %j are one group: %s', (senders, times, expected) => {
  const rows = rowsFrom(senders, times);
  expect(rows.slice(0, 1).map((row) => isInGroupOf(row, rows[1]))).toEqual([expected]);
});

// In the last case row 2 is 400,000 ms from the scored row 0, so it keeps itself although row 1 is
// near to both.
test.each([
  ['the whole group follows one score', 'user user user bot user', [], [0], '0 0 0 3 4'],
  ['newer scores come first', 'user user user', [], [0, 2], '0 0 2'],
  ['each compares its own time', 'user user user', at(400_000, 200_000, 0), [0], '0 0 2'],
])('%s', (_name, senders, times, scored, sources) => {
  const rows = rowsFrom(senders, times).map((row, index) => ({
    ...row,
    scoreDelta: scored.includes(index) ? -2 : 0,
  }));
  expect(rows.map((row, index) => findScoreSource(row, index, rows).id).join(' ')).toBe(sources);
});
