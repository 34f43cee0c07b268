/** @jest-environment node */
import { OWN_SCRIPTS } from '../content/scripts/scripts';
import { type Backend, createBackend } from '../createBackend';

/**
 * Each test gets a backend of its own, so the draft that one test adds is not seen by the others.
 */
let backend: Backend;
beforeEach(async () => {
  backend = await createBackend({ pace: 0 });
});
afterEach(() => backend.close());

/**
 * Issues a fresh token for each request, since the routes under test let only a signed-in user
 * through.
 */
function ask(path: string) {
  const token = backend.deps.tokens.issueIdToken('ishaan', { profile: {}, lifetimeSeconds: 600 });
  return fetch(backend.url + path, { headers: { Authorization: `Bearer ${token}` } });
}
const read = async (path: string) => (await ask(path)).json();

test('the feed ends, repeats no id, and each of its streams can be loaded', async () => {
  const reels: { id: number; value: string }[] = [];
  // `hasMore` begins as true so that page 1 is asked for in any case; from then on only the reply
  // can end the loop.
  for (let page = 1, hasMore = true; hasMore; page += 1) {
    const reply = await read(`/v1/bots/video-feed/?page=${page}`);
    reels.push(...reply.items);
    hasMore = reply.has_more;
  }
  // A set drops repeats, so an id that came twice would be counted once.
  expect(new Set(reels.map(({ id }) => id)).size).toBe(15);

  for (const url of new Set(reels.map(({ value }) => value))) {
    const playlist = await fetch(url);
    expect(playlist.headers.get('content-type')).toBe('application/vnd.apple.mpegurl');
    // Takes the file names out of the playlist. One that names none yields null, which `?? []`
    // turns into a failed length check.
    const parts = (await playlist.text()).match(/\w+\.(?:mp4|m4s)/g) ?? [];
    expect(parts.length).toBeGreaterThan(1);
    // The names are relative, so each is resolved against the address of its playlist.
    for (const part of parts) expect((await fetch(new URL(part, url))).status).toBe(200);
  }
});

test('each listed scene has an opening in the script', async () => {
  const { items } = await read('/v1/bots/noor-map-of-dunes/scenes/');
  const scenes = OWN_SCRIPTS.get('noor-map-of-dunes')?.scenes;
  // The reply has numbers and object keys are strings, hence `String(id)` before the two are
  // compared.
  expect(items.map(({ id }: { id: number }) => String(id)).sort()).toEqual(
    Object.keys(scenes ?? {}),
  );
});

test("somebody else's draft has no scenes page", async () => {
  // The owner is 999 and the caller is somebody else, so `canOpen` has to refuse even though the
  // slug exists.
  const draft = backend.deps.bots.add({ ownerId: 999, name: 'Secret' });
  expect((await ask(`/v1/bots/${draft.slug}/scenes/?require_bot_doc=True`)).status).toBe(404);
});
