/*
 * Pins the preview's limit of 100 UTF-16 units, and that the cut leaves no lone marker and splits
 * no visible character.
 */
import { formatSuggestionPreview } from './suggestionPreview';

/**
 * Each letter is one unit, so 98 of them and a flag of 4 make 102, and the flag goes whole.
 */
const a = (count: number) => 'a'.repeat(count);

test.each([
  ['100 units stay whole', `*${a(99)}`, `*${a(99)}`],
  ['101 are cut', a(101), `${a(100)}...`],
  ['open narration goes', `"Yes." *${a(100)}*`, '"Yes."...'],
  ['open speech goes', `*I nod.* "${a(100)}"`, '*I nod.*...'],
  ['a marker that opens it goes alone', `*${a(110)}*`, `${a(99)}...`],
  ['an emoji is not halved', `${a(99)}😀`, `${a(99)}...`],
  ['nor a family', `${a(95)}👨‍👩‍👧`, `${a(95)}...`],
  ['nor a flag', `${a(98)}🇮🇳`, `${a(98)}...`],
  ['nor a letter with its vowel', `${a(99)}कि`, `${a(99)}...`],
])('%s', (_name, suggestion, preview) => {
  expect(formatSuggestionPreview(suggestion)).toBe(preview);
});
