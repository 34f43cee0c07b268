/** @jest-environment node */
import { playChat } from '../chat/seeding';
import type { ConfigOverrides } from '../config/config';
import { type Backend, createBackend } from '../createBackend';

interface SentSection {
  slug: string;
  items?: { id: number; slug: string }[];
  tabs?: { slug: string }[];
}

let backend: Backend;
// Runs after a failed test too. Every test has to call `start` first, since this closes whatever
// backend the variable holds.
afterEach(() => backend.close());

/**
 * Starts a backend of its own for the test and signs in as `asha`. `ask` gives the raw response,
 * for checks of the status, and `read` gives the parsed body.
 */
async function start(overrides?: ConfigOverrides) {
  backend = await createBackend({ overrides });
  const token = backend.deps.tokens.issueIdToken('asha', { profile: {}, lifetimeSeconds: 600 });
  const ask = (path: string) =>
    fetch(backend.url + path, { headers: { Authorization: `Bearer ${token}` } });
  const read = async (path: string) => (await ask(path)).json();

  // Walks the tabs one by one and asks for pages until `has_more` is false, so it gathers the
  // sections as the app would receive them. The query is appended after other parameters, so it
  // has to begin with `&`.
  async function everySection(query = '') {
    const sections: SentSection[] = [];
    for (const { slug } of (await read('/v1.2/home/')).tabs) {
      for (let page = 1, hasMore = true; hasMore; page += 1) {
        const reply = await read(`/v1.2/home/?tab=${slug}&page=${page}${query}`);
        sections.push(...reply.sections);
        hasMore = reply.has_more;
      }
    }
    return sections;
  }
  return { ask, read, everySection };
}

test('a slug names one list, whose first page is what its tab sent', async () => {
  const { read, everySection } = await start();
  const sections = await everySection();
  // A set drops repeats, so equal sizes mean that no two sections share a slug. `findList` returns
  // the first match, and a repeated slug would hide the later list.
  expect(new Set(sections.map(({ slug }) => slug)).size).toBe(sections.length);
  for (const { slug, items = [], tabs = [] } of sections) {
    // No page size is sent, so the route falls back on the section's own, or on 30. A section
    // without `page_size` is sent whole by its tab, so this holds for it only up to 30 items. The
    // rankings section has no items itself and compares as an empty list.
    expect((await read(`/v1/home/${slug}/items/`)).items).toEqual(items);
    for (const tab of tabs) {
      expect((await read(`/v1/home/${tab.slug}/items/?page_size=10`)).items).toHaveLength(10);
    }
  }
});

test('the nudge card comes when asked for, and takes the place of no bot', async () => {
  const { read } = await start();
  const slugs = async (query: string): Promise<string[]> =>
    (await read(`/v1.2/home/?tab=companions${query}`)).sections[0].items.map(
      ({ slug }: { slug: string }) => slug,
    );
  // The expected list is the plain one with the card put in at index 3. A card that pushed the
  // last bot off the page would make the two differ.
  expect(await slugs('&show_notification_nudge=true')).toEqual(
    (await slugs('')).toSpliced(3, 0, 'notification-nudge-card'),
  );
});

test('the pages of a grid hold every bot once', async () => {
  const { read } = await start();
  const pages = await Promise.all(
    [1, 2, 3, 4].map((n) => read(`/v1/home/explore/items/?page=${n}`)),
  );
  // Explore has pages of 12, so these four flags hold for 37 to 48 listed bots. Adding sample bots
  // beyond that calls for a fifth page here.
  expect(pages.map((page) => page.has_more)).toEqual([true, true, true, false]);
  const ids = pages.flatMap((page) => page.items.map(({ id }: { id: number }) => id));
  // Without a comparator the ids are sorted as text. That is enough, as both sides are sorted
  // alike.
  expect(ids.toSorted()).toEqual(
    backend.deps.bots
      .listed()
      .map(({ id }) => id)
      .toSorted(),
  );
});

test('chats that the user can still open come first, and challenge cards know them', async () => {
  const { everySection } = await start();
  const items = async (slug: string) => (await everySection()).find((s) => s.slug === slug)?.items;
  // Before any chat the section has no items, so `homeTabs` leaves it out altogether.
  expect(await items('continue-chat')).toBeUndefined();

  const { deps } = backend;
  // The same subject as in the token from `start`, so the chats below belong to the user who asks.
  const user = deps.users.ofClaims({ sub: 'asha' });
  // The chats are dated 1, 2 and 3 January, which makes the one with `professor-hoot` the latest.
  for (const [day, slug] of ['meera-stargazer', 'captain-rook', 'professor-hoot'].entries()) {
    playChat(deps, user, slug, ['Mercury'], new Date(2025, 0, day + 1));
  }
  // Once private, this bot drops out of the resumed chats, so two of the three remain.
  deps.bots.update(106, { status: 'private' });

  expect(await items('continue-chat')).toMatchObject([
    { slug: 'professor-hoot', challenge_status: 'active' },
    { slug: 'meera-stargazer', progress_percentage: 0 },
  ]);
  // The unplayed rival has a null status and gets the `new` button. For the played one, the counts
  // of the chat replace the zeros that the card starts with.
  expect((await items('all-challenges'))?.slice(0, 2)).toMatchObject([
    { challenge_status: null, challenge_message_count: 0, button: { label: 'PLAY' } },
    { challenge_status: 'active', challenge_message_count: 1, button: { label: 'CONTINUE' } },
  ]);
});

test('every picture and video that home names is served', async () => {
  const { everySection } = await start();
  const sent = JSON.stringify(await everySection('&show_notification_nudge=true'));
  const addresses = new Set(sent.match(/http:[^"]+\/media\/[^"]+/g));
  // Keeps the loop below from passing on an empty or nearly empty set.
  expect(addresses.size).toBeGreaterThan(50);
  for (const address of addresses) {
    // The address stands in both arrays so that a failure shows which file is missing.
    expect([address, (await fetch(address, { method: 'HEAD' })).status]).toEqual([address, 200]);
  }
});

test.each([
  ['/v1.2/home/?tab=nothing', 404],
  ['/v1/home/nothing/items/', 404],
  ['/v1/home/explore/items/?page=0', 400],
  ['/v1/home/explore/items/?page_size=many', 400],
])('%s is refused with %i', async (path, status) => {
  // The calls carry a valid token, so the refusal comes from the slug or the number and not from
  // the sign-in.
  const { ask } = await start();
  expect((await ask(path)).status).toBe(status);
});

test('an override replaces the tabs, and is paged like them', async () => {
  const items = [{ id: 1, avatar: '/media/a.webp' }, null, { id: 3 }];
  const { read } = await start({
    home: [
      { slug: 'only', label: 'Only', pages: [[{ slug: 's', type: 'grid', page_size: 2, items }]] },
    ],
  });
  expect(await read('/v1.2/home/')).toMatchObject({
    tabs: [{ slug: 'only' }],
    sections: [{ has_more: true, items: [{ avatar: `${backend.url}/media/a.webp` }, null] }],
  });
  // With three items and a page size of 2, the null counts as an item: page 1 holds the first two
  // and page 2 the third.
  expect((await read('/v1/home/s/items/?page=2')).items).toEqual([{ id: 3 }]);
});
