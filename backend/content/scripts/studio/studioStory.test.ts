/** @jest-environment node */
import { existsSync } from 'node:fs';
import path from 'node:path';
import { BACK_CATALOGUE } from '../../samples/backCatalogue';
import { STORIES } from '../../samples/stories';
import { SAMPLE_DRAFT } from '../../samples/unlisted';
import { authorsWords, type Written } from './authorsWords';
import { studioStory } from './studioStory';

const NOTHING: Written = { id: 1, name: '', tagline: '', tags: [], opening: '' };
const wordsIn = (opening: string, more: Partial<Written> = {}) => {
  const { friend, aThing, here } = authorsWords({ ...NOTHING, opening, ...more }, 'key');
  return [friend, aThing, here];
};

test.each([
  ['Meera bends over the old map. "We are late," says Meera.', 'Meera', 'a map', 'here'],
  ['I am Kabir, and this is my umbrella.', 'Kabir', 'an umbrella', 'here'],
  ['A detective named Zoya waits on the last train.', 'Zoya', 'a key', 'on the train'],
  ['You meet Aarav, a painter, in Jaipur.', 'Aarav', 'a key', 'in Jaipur'],
  ['You are Ananya. Aryan Malhotra is your boss at the office.', 'Aryan', 'a key', 'at the office'],
  ['You and Pooja see a light in the hostel.', 'Pooja', 'a key', 'in the hostel'],
  ['Grimble the dragon has burnt the last loaf.', 'Grimble', 'a key', 'here'],
  ["Dev's voice shakes. The strange letter is gone.", 'Dev', 'a letter', 'here'],
])('finds what the author has named: %s', (opening, ...words) => {
  expect(wordsIn(opening)).toEqual(words);
});

test.each([
  ['nothing', ''],
  ['one letter', 'A'],
  ['emoji', '🔥🔥🔥 👩‍🚀 says 🚀'],
  ['another script', 'मीरा कहती है, "चलो।" Мира говорит. 美羅說'],
  ['markup and links', 'I am [Eve](http://x), says **Eve**. <b>Eve</b> says'],
  ['patterns', 'I am {name}, $& says $1 \\1 (((('],
  [
    'pronouns and openings of sentences',
    'She says no. Nobody smiles. Tonight, a storm. Love is near.',
  ],
  ['the reader', 'You are Arjun, a thief. Arjun smiles.'],
  ['a title in capitals', 'Lost In Love With My Best Friend In December'],
  ['what only looks like it', 'Ring me in June. We map it, key by key-ring. Tea is on the house.'],
])('takes neutral words for %s', (_, opening) => {
  expect(wordsIn(opening)).toEqual(['your companion', 'a key', 'here']);
});

test('is quick enough for a screen full of stories, however long they are', () => {
  const opening = 'I am A'.repeat(50_000);
  const prompt = 'A tea seller smiles in the old station. '.repeat(50_000);
  const startedAt = performance.now();
  for (let id = 0; id < 50; id += 1) studioStory({ ...NOTHING, id, opening, prompt });
  expect(performance.now() - startedAt).toBeLessThan(1500);
});

/** Stands in for many authors. */
const WRITTEN: Written[] = [SAMPLE_DRAFT, ...STORIES, ...BACK_CATALOGUE.map(asWritten)].map(
  (story) => ({
    ...NOTHING,
    ...story,
  }),
);

function asWritten([name, tagline, tags]: (typeof BACK_CATALOGUE)[number], index: number): Written {
  const opening = `*${tagline}.*\n\nWhere do you begin?`;
  return { id: 10_000 + index, name, tagline, tags, opening };
}

test('two stories do not go on alike', () => {
  const beatsOf = (written: Written) =>
    studioStory(written).beats.map(({ choices, say }) => JSON.stringify(choices[0]?.title ?? say));
  const ways = WRITTEN.map((written) => beatsOf(written).slice(0, -1));
  expect(new Set(ways.map((way) => way.join())).size).toBe(ways.length);
  // A reader who is in the middle of one does not land in another.
  const later = WRITTEN.map((written) => beatsOf({ ...written, prompt: 'Mended.' }).slice(0, -1));
  expect(later).toEqual(ways);
});

test('every story is whole, whatever its author wrote', () => {
  for (const written of WRITTEN) {
    const { beats, openingChoices } = studioStory(written);
    expect(beats.map(({ choices }) => choices.length)).toEqual([3, 3, 3, 3, 3, 3, 3, 0]);
    const bodies = [openingChoices, ...beats.map(({ choices }) => choices)].flat();
    expect(bodies.filter(({ body }) => body.length >= 100)).toEqual([]);
    const text = JSON.stringify(beats);
    expect(text).not.toMatch(/undefined|\$\{|\ba [aeiou]/);
    for (const [picture] of text.matchAll(/\/media\/[\w./-]+/g)) {
      expect(existsSync(path.join(__dirname, '../..', picture))).toBe(true);
    }
  }
});
