/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { answer } from '../../chat/answering/answer';
import { toAnySuch } from '../../chat/answering/replies';
import { FIRST_STATE } from '../../chat/answering/state';
import { openChoices } from '../../chat/answering/story';
import { FORMS } from '../../chat/hearing/forms';
import { hear } from '../../chat/hearing/hear';
import { linesAbout } from '../../chat/hearing/subjects';
import { anythingOf, placeOf, repliesOf, TALK_FOLDER } from './replies';
import { OWN_SCRIPTS } from './scripts';

/**
 * Spreading the map gives [slug, script] pairs, which `test.each` passes as arguments, so "%s" in
 * the titles prints the slug.
 */
const scripts = [...OWN_SCRIPTS];

// Fails both for a character without a file and for a file without a character. When talks are
// read, a missing file just counts as having no sections.
test('every sample character has a file of its own', () => {
  const files = readdirSync(TALK_FOLDER).map((name) => path.basename(name, '.txt'));
  expect(files.sort()).toEqual(scripts.map(([slug]) => slug).sort());
});

test.each(scripts)('%s says whatever its replies refer to', (slug, script) => {
  const text = readFileSync(path.join(TALK_FOLDER, `${slug}.txt`), 'utf8');
  const headings = [...text.matchAll(/^# (.+)$/gm)].map(([, heading = '']) => heading);
  // `placeOf` gives undefined for a heading found in none of the script's steps, and `repliesIn`
  // then drops that whole section without an error.
  expect(headings.filter((heading) => !placeOf(heading, script))).toEqual([]);
});

test.each(scripts)('%s knows when each of its replies is meant, and what it says', (_, script) => {
  const replies = repliesOf(script);
  // An entry may go without an answer only if it makes a choice, as the story then goes on by
  // itself.
  const empty = replies.filter(
    ({ lines, subjects = [], say, choice }) =>
      lines.length + subjects.flatMap(linesAbout).length === 0 || (say.length === 0 && !choice),
  );
  expect(empty).toEqual([]);
  // A choice must be open at the very step its heading points to, and without `since` that is step
  // 0. Outside stories nothing is open, so there any choice is reported.
  const unknown = replies.filter(({ choice, since = 0 }) => {
    if (!choice) return false;
    const open =
      script.type === 'story' ? openChoices(script, { ...FIRST_STATE, position: since }) : [];
    return !open.some(({ title, body }) => choice === (title || body));
  });
  expect(unknown).toEqual([]);
});

test.each(scripts)('%s has something to say to anything', (_, script) => {
  const { told = [], thing = [], ...asked } = anythingOf(script);
  // With "told" and "thing" set aside, the keys must be exactly the forms: a misspelled or missing
  // one fails.
  expect(Object.keys(asked).sort()).toEqual([...FORMS].sort());
  // At least three answers to each form.
  expect(Math.min(...Object.values(asked).map(({ length }) => length))).toBeGreaterThan(2);
  expect(told.length).toBeGreaterThan(5);
  expect(thing.filter((text) => !/\{thing\}/i.test(text))).toEqual([]);
});

// The third line names quilts too, but what it says around them keeps them from being taken up.
test.each([
  ['my aunt has nine quilts', true],
  ['my aunt has nine pistols', false],
  ['i might vanish among the quilts tonight and never come back', false],
])('takes up what "%s" names: %s', (line, isTakenUp) => {
  const [, script] = scripts.find(([slug]) => slug === 'captain-rook') ?? [];
  expect(script && toAnySuch(script, hear(line)).thing).toBe(isTakenUp ? 'quilts' : undefined);
});

test.each([
  ['captain-rook', 5, 'your sister?? family dos must be fun lol', /chased me|ironed her own hat/],
])('%s, at step %i, answers "%s"', (slug, position, line, said) => {
  const script = OWN_SCRIPTS.get(slug);
  if (!script) throw new Error(`no ${slug}`);
  const input = { kind: 'lines', lines: [line], isAfterAbsence: false } as const;
  const { messages } = answer(script, { ...FIRST_STATE, position }, input, {
    name: 'Asha',
    bot: 'Tess',
  });
  // Either wording will do, but it must be in the first message.
  expect(messages[0]?.content).toMatch(said);
});
