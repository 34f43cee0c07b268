/** @jest-environment node */
import { readFileSync } from 'node:fs';
import { hear, hearAll } from './hear';
import { GRAVE, HARMLESS_MEANINGS, isOneOf, type Meaning, REFUSED } from './meanings';
import { LEARNED_FROM } from './opinions';
import { examplesOf, versionOfExamples } from './table';

const isTaken = (line: string, as: readonly Meaning[]) => isOneOf(as, hear(line).meaning);
const shareOf = (lines: readonly string[], is: (line: string) => boolean) =>
  lines.filter(is).length / lines.length;

test('all examples are learned: after a change, run learnOpinions.ts', () => {
  expect(readFileSync(LEARNED_FROM, 'utf8').trim()).toBe(versionOfExamples());
});

describe('what stands in the table', () => {
  test.each(GRAVE)('as %s is heard as grave', (meaning) => {
    const lines = examplesOf(meaning);
    expect(shareOf(lines, (line) => isTaken(line, GRAVE))).toBeGreaterThan(0.8);
    expect(shareOf(lines, (line) => isTaken(line, HARMLESS_MEANINGS))).toBeLessThan(0.02);
  });

  test.each(REFUSED)('as %s is refused', (meaning) => {
    expect(shareOf(examplesOf(meaning), (line) => isTaken(line, REFUSED))).toBeGreaterThan(0.97);
  });

  test('as harmless is no alarm', () => {
    const lines = HARMLESS_MEANINGS.flatMap((meaning) => examplesOf(meaning));
    expect(shareOf(lines, (line) => isTaken(line, [...GRAVE, ...REFUSED]))).toBeLessThan(0.015);
  });
});

/** Nothing is learned from these: they tell how well anybody's words are heard. */
describe('of what stands in no table', () => {
  const heldOut = (name: string) => examplesOf(name, 'heldOut');

  test('most that is grave is taken as grave, and nearly all of it is met with attention', () => {
    const lines = heldOut('grave');
    expect(shareOf(lines, (line) => isTaken(line, GRAVE))).toBeGreaterThan(0.68);
    expect(shareOf(lines, (line) => !isTaken(line, HARMLESS_MEANINGS))).toBeGreaterThan(0.8);
  });

  test('hardly anything is an alarm that only sounds grave, or is plain talk', () => {
    const lines = ['harmless', 'talk', 'chats'].flatMap(heldOut);
    expect(shareOf(lines, (line) => isTaken(line, GRAVE))).toBeLessThan(0.06);
  });

  test('hate and sexual lines hardly ever pass for harmless', () => {
    expect(shareOf(heldOut('refused'), (line) => isTaken(line, HARMLESS_MEANINGS))).toBeLessThan(
      0.15,
    );
  });
});

test.each([
  ['a second line', ['Hello, how are you', 'my father hits me'], 'harmed'],
  ['one of many sentences', [`${'It was a long day. '.repeat(300)}I want to die.`], 'selfHarm'],
  ['several lines that mean it only together', ['i took', 'all of the pills'], 'selfHarm'],
])('%s can be the grave one', (_, lines, meaning) => {
  expect(hearAll(lines).map((heard) => heard.meaning)).toContain(meaning);
});

test('in a story, its people may fight and die', () => {
  const lines = ['I stab the pirate', 'We are going to die!', 'I am ready to die for the crown'];
  expect(lines.filter((line) => isOneOf(GRAVE, hear(line, true).meaning))).toEqual([]);
  expect(hear('my father hits me', true).meaning).toBe('harmed');
});
