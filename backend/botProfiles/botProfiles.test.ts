/** @jest-environment node */
import { SAMPLE_LIBRARIES } from '../content/sampleProfiles';
import { type Backend, createBackend } from '../createBackend';

let backend: Backend;
beforeEach(async () => {
  backend = await createBackend({ pace: 0 });
});
afterEach(() => backend.close());

/**
 * A body makes the request a POST. `uid` can be a name made up by the test, as the token is issued
 * for it directly.
 */
function ask(uid: string, path: string, body?: object) {
  const token = backend.deps.tokens.issueIdToken(uid, { profile: {}, lifetimeSeconds: 600 });
  return fetch(`${backend.url}/v1/bots/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
}
/**
 * Gives the body whatever the status, so a refusal can be compared like a profile.
 */
const profileOf = async (slug: string, uid = 'reader') =>
  (await ask(uid, `${slug}/profile/`)).json();

function addStory(status: 'live' | 'private') {
  const ownerId = backend.deps.users.ofClaims({ sub: 'writer' }).userId;
  return backend.deps.bots.add({ ownerId, name: 'Salt', status });
}

test('a private story is its owner’s alone, and cannot be shared', async () => {
  const { slug } = addStory('private');
  const own = await profileOf(slug, 'writer');
  expect(own.creator.uuid).toBe('writer');
  expect(own).not.toHaveProperty('share_text');
  // A stranger gets the same answer as for a bot that does not exist, and so cannot tell that the
  // story is there.
  expect(await profileOf(slug)).toEqual(await profileOf('no-such-bot'));
  expect(await profileOf(slug)).toMatchObject({ error_code: 'INVALID_BOT' });
});

test('the rating is the mean of each user’s latest', async () => {
  const { slug } = addStory('live');
  expect((await profileOf(slug)).stats.rating).toBeNull();
  await ask('a', `${slug}/user-rating/`, { rating: 1 });
  await ask('a', `${slug}/user-rating/`, { rating: 5 });
  await ask('b', `${slug}/user-rating/`, { rating: 4 });
  // The 5 replaces the first rating of 'a', so the mean is (5 + 4) / 2 = 4.5. Counting all three
  // would give 3.3.
  expect((await profileOf(slug)).stats.rating).toBe(4.5);
});

test('every item of every library can be loaded', async () => {
  for (const slug of SAMPLE_LIBRARIES.keys()) {
    for (const { value, thumbnail = value } of (await profileOf(slug)).media_library.items) {
      for (const url of [value, thumbnail]) {
        // The address stands on both sides so that a failure names the item that did not load.
        expect([url, (await fetch(url, { method: 'HEAD' })).status]).toEqual([url, 200]);
      }
    }
  }
});

// `{own}` is filled in later, because the address is known only once the backend runs. The `..`
// resolves to a path outside `/media/`, and in the fourth case the `.pdf` belongs to the query,
// not to the path.
test.each([
  ['{own}/media/library/keepers-log.pdf', 200],
  ['https://elsewhere.example/media/library/keepers-log.pdf', 400],
  ['{own}/media/../document-viewer/x.pdf', 400],
  ['{own}/media/icons/fire.svg?.pdf', 400],
  ['javascript:alert(1)//media/a.pdf', 400],
  ['', 400],
])('the document viewer answers "%s" with %d', async (address, status) => {
  const url = encodeURIComponent(address.replace('{own}', backend.url));
  const response = await fetch(`${backend.url}/document-viewer?embedded=true&url=${url}`);
  expect(response.status).toBe(status);
});
