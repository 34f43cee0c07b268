/** @jest-environment node */
import { addSampleBots } from '../content/sampleBots';
import { openDatabase } from '../storage/database';
import { createUsers } from '../users/users';
import { canOpen } from './bot';
import { createCatalogue } from './catalogue';

/**
 * A database passed in goes through the table setup and the samples once more, which is how a
 * later start is played out.
 */
function start(database = openDatabase()) {
  const deps = { database, users: createUsers(database), bots: createCatalogue(database) };
  addSampleBots(deps);
  return deps;
}

test.each([
  [{ status: 'draft' }, false, false],
  [{ status: 'private' }, false, false],
  [{ status: 'live', isListed: false }, false, true],
  [{ status: 'live' }, true, true],
] as const)('a story that is %j: found %s, open to others %s', (change, isFound, isOpen) => {
  const { bots } = start();
  const { id } = bots.add({ ownerId: 70, name: 'Élan of the Quokka', tags: ['Heist'] });
  // `given` drops the undefined name before the write, so the stored one stays and the search
  // below can still match it.
  const story = bots.update(id, { ...change, name: undefined });
  expect(bots.listed({ text: ' heist  ÉLAN' })).toEqual(isFound ? [story] : []);
  expect([canOpen(story, 70), canOpen(story, 71)]).toEqual([true, isOpen]);
  expect(bots.ownedBy(70)).toEqual([bots.bySlug(story.slug)]);
});

test.each([
  ['Café: Nº 9!', /^cafe-no-9-\w{6}$/],
  ['आख़िरी ट्रेन', /^story-\w{6}$/],
])('the slug of "%s" is ASCII', (name, slug) => {
  // NFKD splits é into e and an accent, which is then removed, and turns º into o. The Hindi name
  // leaves nothing in a-z0-9, so its stem falls back to `story`.
  expect(start().bots.add({ ownerId: 70, name }).slug).toMatch(slug);
});

test('the id of a removed story is not given again, nor a slug that is taken', () => {
  const { bots } = start();
  const { id } = bots.add({ ownerId: 70, name: 'First' });
  bots.remove(id);
  expect(bots.add({ ownerId: 70, name: 'Second' }).id).toBeGreaterThan(id);
  // The upsert gives way only to a conflict on `id`, so a taken slug breaks the UNIQUE rule and
  // throws.
  expect(() => bots.add({ ownerId: 70, name: 'Rook', slug: 'captain-rook' })).toThrow();
});

test('a bot keeps the slugs that it had, and bears the one that was asked for', () => {
  const { bots } = start();
  const { id, slug: first } = bots.add({ ownerId: 70, name: 'First' });
  // Coming back to `second` leaves it both the present slug and a former one; `bySlug` looks among
  // the present ones first.
  for (const slug of ['second', 'third', 'second']) bots.update(id, { slug });
  const asked = [first, 'second', 'third'];
  expect(asked.map((slug) => bots.bySlug(slug))).toEqual(
    asked.map((slug) => ({ ...bots.byId(id), slug })),
  );
  expect(bots.byId(id)?.slug).toBe('second');

  bots.remove(id);
  expect(bots.bySlugs(asked)).toEqual([]);
});

test('a later start brings new samples and texts, and keeps stories and counts', () => {
  const { database, bots } = start();
  const story = bots.add({ ownerId: 70, name: 'Mine', status: 'live' });
  bots.count(101, 'plays');
  // Taken before the tagline changes and bot 114 goes, so the second start must undo both and
  // still keep the play just counted.
  const before = bots.listed();
  bots.update(101, { tagline: 'An older text' });
  bots.remove(114);

  expect(start(database).bots.listed()).toEqual(before);
  expect(story.id).toBeGreaterThan(10_000);
});
