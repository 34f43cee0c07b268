/*
 * Checks the pure timing and scrolling functions at the moments where their result changes: around
 * a word's start and end, in pauses, and at the first and last page. No clock or component is
 * involved; each case passes in a time or a share.
 */
import {
  activeWordAt,
  intensityAt,
  nameWordsOf,
  scrolledLines,
  sharesBefore,
  wordProgress,
} from './karaokeMath';

/**
 * Has a pause from 1.5 to 2 s and a dash without duration at 2.5 s, where the words on both sides
 * of it meet.
 */
const WORDS = [
  { word: 'Nani', start: 1, end: 1.5 },
  { word: 'Tara,', start: 2, end: 2.5 },
  { word: '—', start: 2.5, end: 2.5 },
  { word: 'Nani', start: 2.5, end: 3.5 },
];

// The light runs 0.02 s ahead: 1.78 counts as 1.8, giving 0.6 * (1 - 0.2 / 0.3) = 0.2, and 2.08 as
// 2.1, giving 0.6 + 0.4 * 0.1 / 0.5 = 0.68.
test.each([
  [1.6, 0],
  [1.78, 0.2],
  [1.88, 0.4],
  [2.08, 0.68],
  [2.23, 0.8],
  [2.6, 1],
])('at %d s a word from 2 to 2.5 s is lit to %d', (time, progress) => {
  expect(wordProgress({ word: 'a', start: 2, end: 2.5 }, time)).toBeCloseTo(progress);
});

test('a word without a duration is fully lit from its start', () => {
  const word = { word: 'a', start: 2, end: 2 };
  expect(wordProgress(word, 1.83)).toBeCloseTo(0.3);
  expect(wordProgress(word, 1.99)).toBe(1);
});

test.each([
  ['before the first word', 0.5, -1, 0.15],
  ['at its start', 1, 0, 0.5],
  ['in its middle', 1.25, 0, 1],
  ['in a pause', 1.7, 0, 0.15],
  ['a moment before the next', 1.99, 1, 0.15],
  ['where three words meet', 2.5, 1, 0.5],
  ['after the last', 9, 3, 0.15],
])('active word and intensity %s', (_, time, index, intensity) => {
  expect(activeWordAt(WORDS, time)).toBe(index);
  expect(intensityAt(WORDS, time)).toBeCloseTo(intensity);
});

test('the text follows from its fifth line, and stops at its last page', () => {
  // Half a line is added to land inside each line, clear of rounding at its edge.
  const ofTwelve = [0, 4, 7, 8, 11].map((line) => scrolledLines((line + 0.5) / 12, 12));
  expect(ofTwelve).toEqual([0, 0, 3, 4, 4]);
  expect(scrolledLines(0.99, 7)).toBe(0);
  expect(sharesBefore([{ word: '', start: 0, end: 1 }])).toEqual([0]);
});

test.each([
  [' nani  ✨ TARA ', [true, true]],
  ['Tara Nani', [false, false]],
  ['तारा', []],
  [undefined, []],
])('the name %p is matched place by place', (name, matches) => {
  expect(nameWordsOf(WORDS, name)).toEqual(matches);
});
