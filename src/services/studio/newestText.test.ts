/*
 * Checks how joinNewest sorts a draft against what the server holds: a field comes out as taken,
 * as contested or as neither. The cases walk the prompt text through each pairing of local and
 * remote change, then feed the known list of one round into the next, and last compare covers.
 */
import { EMPTY_DRAFT_FIELDS } from './draftFields';
import { joinNewest } from './newestText';

/**
 * With the other fields equal on each side, only the prompt can show up in the result.
 */
const prompt = (text: string) => ({ ...EMPTY_DRAFT_FIELDS, prompt: text });

test.each<[string, string, string[], string, { taken?: string; contested?: string }]>([
  ['only changed elsewhere', 'A', ['A'], 'B', { taken: 'B' }],
  ['only changed here', 'B', ['A'], 'A', {}],
  ['changed alike', 'B ', ['A'], 'B', {}],
  ['changed here and elsewhere', 'B', ['A'], 'C', { contested: 'C' }],
  ['sent, and changed elsewhere', 'B', ['A', 'B'], 'C', { contested: 'C' }],
  ['an own save whose answer was lost', 'BC', ['A', 'B'], 'B', {}],
  ['such a save that has been taken back here', 'A', ['A', 'B'], 'B', {}],
])('a text %s', (_case, here, known, newest, { taken, contested }) => {
  // In the lost-answer row 'B' is the server's text and also the second known one, so it is no
  // news although 'BC' stands here.
  const joined = joinNewest(prompt(here), known.map(prompt), prompt(newest));
  expect([joined.taken.prompt, joined.contested.prompt]).toEqual([taken, contested]);
});

test('what is contested stays so, whatever else changes elsewhere', () => {
  // This round puts 'C' under contested and keeps 'A' as the known prompt. If 'C' became known,
  // the second round would no longer see a conflict.
  const first = joinNewest(prompt('B'), [prompt('A')], prompt('C'));
  const second = joinNewest(prompt('B'), first.known, { ...prompt('C'), name: 'Salt' });
  expect(second).toMatchObject({ taken: { name: 'Salt' }, contested: { prompt: 'C' } });
});

test.each([
  ['covers/1', 'https://media/covers/1', undefined],
  [null, 'https://media/covers/2', 'https://media/covers/2'],
])('a cover that was uploaded here has another address at the server (%s)', (key, url, taken) => {
  // The draft is its own known state here, so the cover counts as unchanged and a differing one is
  // taken. 'covers/1' occurs in the first address, which makes both the same cover.
  const here = { ...EMPTY_DRAFT_FIELDS, banner: { key, url: 'blob:1' } };
  const newest = { ...EMPTY_DRAFT_FIELDS, banner: { key: null, url } };
  expect(joinNewest(here, [here], newest).taken.banner?.url).toBe(taken);
});
