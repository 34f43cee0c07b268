import type { KaraokeWord } from './wordTimings';

/** A word counts as reached this long before the player gets to it. */
export const KARAOKE_SYNC_OFFSET_SECONDS = 0.12;
export const VISIBLE_LINES = 8;

const ACTIVE_LINE_OFFSET = 4;
const HIGHLIGHT_AHEAD_OFFSET = 0.02;
const LOOKAHEAD_SECONDS = 0.3;
/** How far a word is lit when it begins. */
const LIT_AT_START = 0.6;
const RESTING_INTENSITY = 0.15;

/** The first word for which `isPast` no longer holds, or the list's length. Words are in order. */
function firstWordNotPast(words: readonly KaraokeWord[], isPast: (word: KaraokeWord) => boolean) {
  'worklet';
  let low = 0;
  let high = words.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    const word = words[middle];
    if (word && isPast(word)) low = middle + 1;
    else high = middle;
  }
  return low;
}

/** From 0, unlit, to 1. A word brightens shortly before its start, and stays lit. */
export function wordProgress({ start, end }: KaraokeWord, syncedTime: number): number {
  'worklet';
  const time = syncedTime + HIGHLIGHT_AHEAD_OFFSET;
  if (time >= end) return 1;
  if (time >= start) return LIT_AT_START + ((1 - LIT_AT_START) * (time - start)) / (end - start);
  return LIT_AT_START * Math.max(0, 1 - (start - time) / LOOKAHEAD_SECONDS);
}

/** How strongly the glow shows: most in the middle of a word, least between words. */
export function intensityAt(words: readonly KaraokeWord[], time: number): number {
  'worklet';
  const word = words[firstWordNotPast(words, ({ end }) => end <= time)];
  if (!word || time < word.start) return RESTING_INTENSITY;
  return 0.5 + 0.5 * Math.sin((Math.PI * (time - word.start)) / (word.end - word.start));
}

/** The word that is spoken, in a pause the one before it, and -1 before the first. */
export function activeWordAt(words: readonly KaraokeWord[], time: number): number {
  'worklet';
  const index = firstWordNotPast(words, ({ end }) => end < time);
  const word = words[index];
  return word && time + HIGHLIGHT_AHEAD_OFFSET >= word.start ? index : index - 1;
}

/** For each word, the share of all characters that stand before it. */
export function sharesBefore(words: readonly KaraokeWord[]): number[] {
  const total = words.reduce((sum, { word }) => sum + word.length, 0);
  const shares: number[] = [];
  let before = 0;
  for (const { word } of words) {
    shares.push(total > 0 ? before / total : 0);
    before += word.length;
  }
  return shares;
}

/** By how many lines the text has moved up when this share of it has been read. */
export function scrolledLines(share: number, lineCount: number): number {
  'worklet';
  const wanted = Math.floor(share * lineCount) - ACTIVE_LINE_OFFSET;
  return Math.max(0, Math.min(wanted, lineCount - VISIBLE_LINES));
}

/** For the first words of a narration, whether each is the word of the bot's name at its place. */
export function nameWordsOf(words: readonly KaraokeWord[], botName = ''): boolean[] {
  const tokens = botName.split(/\s+/).map(bareOf).filter(Boolean);
  return tokens.map((token, index) => bareOf(words[index]?.word ?? '') === token);
}

const bareOf = (text: string) => text.replace(/\W/g, '').toLowerCase();
