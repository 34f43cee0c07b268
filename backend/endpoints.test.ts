/** @jest-environment node */
import { getConnInfo } from '@hono/node-server/conninfo';
import { sampleUser } from './content/sampleAccounts';
import { type Backend, createBackend } from './createBackend';

// The mock calls the real function unless told otherwise, so requests are seen with their true
// address until a test lends them another one.
jest.mock('@hono/node-server/conninfo', () => {
  const real = jest.requireActual('@hono/node-server/conninfo');
  return { getConnInfo: jest.fn(real.getConnInfo) };
});

/** `key`: whoever has the key, signature or other token that the call itself brings. */
type Access = 'anyone' | 'key' | 'this machine' | 'user' | 'owner';

// An endpoint that is missing here fails the first test: decide who may call it.
const WHO_MAY_CALL: Record<Access, readonly string[]> = {
  anyone: [
    'POST /v1/users/auth/send-otp/',
    'POST /v1/users/auth/verify-otp/',
    'POST /v1/users/auth/truecaller/',
    'GET /v1/identity/text-messages',
    'GET /v1/identity/google/accounts',
    'POST /v1/identity/google/choose',
    'GET /v1/identity/truecaller/profile',
    'POST /v1/identity/truecaller/consent',
    'POST /v1/identity/sign-out',
    'GET /v1/config/pre-app/',
    'GET /v1/config/splash-manifest/',
    'GET /v1/vendors/install/',
    'GET /v1/vendors/store-release/',
    'GET /web-studio',
    'GET /web-sign-in',
    'GET /web-sign-in/outcome',
    'GET /privacy-policy',
    'GET /terms-of-service',
    'GET /refund-policy',
    'GET /faq',
    'GET /contact',
    'GET /about',
    'GET /media/*',
  ],
  key: [
    'POST /v1/identity/sign-in',
    'POST /v1/identity/refresh',
    'POST /v1/uploads/',
    'GET /v1/push/messages/',
    'DELETE /v1/push/messages/',
    'GET /v1/push/stream/',
    'GET /web-studio/visitor',
    'GET /document-viewer',
    'GET /media/files/:key',
  ],
  'this machine': [
    'POST /v1/dev/chat/fill/',
    'POST /v1/dev/streaks/history/',
    'POST /v1/dev/streaks/next-day/',
    'POST /v1/dev/realtime/faults/',
    'POST /v1/dev/realtime/push/',
  ],
  user: [
    'GET /v1/config/app/',
    'POST /v1.1/users/onboarding/',
    'GET /v1/users/avatar/upload-url/',
    'GET /v1/users/:uuid/detail/',
    'GET /v1/users/:uuid/bots/',
    'POST /v1/users/:uuid/notify/',
    'GET /v1/studio/prerequisite/',
    'POST /v1/studio/basics/',
    'GET /v1/studio/bot-thumbnail/presigned-url/',
    'POST /v1/users/language/',
    'POST /v1/users/app-rating/',
    'GET /v1.2/home/',
    'GET /v1/home/:slug/items/',
    'GET /v1/bots/search/',
    'GET /v1/bots/video-feed/',
    'GET /v1.2/users/chat-list/',
    'POST /v1/bots/upload-media-file/',
    'GET /v1/users/message-history/',
    'GET /v1/users/streaks/',
    'POST /v1/users/streaks/claim/',
    'POST /v1/users/streaks/remind/',
    'POST /v1/users/clear-history/',
    'DELETE /v1/users/account-deletion/',
    'POST /v1/users/auth/webview-token/',
    'GET /v1/users/auth/qr/details/',
    'POST /v1/users/auth/qr/verify/',
    'POST /v1/users/register-fcm/',
    'GET /v1/users/event/received/',
    'POST /v1/users/event/sync/',
    'GET /v1/users/event/external-sync/',
    'POST /v1/users/event/external-sync/',
  ],
  owner: [
    'POST /v1/studio/:slug/basics/',
    'POST /v1/studio/:slug/prompt/',
    'POST /v1/studio/:slug/intro/',
    'GET /v1/studio/:slug/preview/',
    'POST /v1/studio/:slug/preview/',
    'POST /v1/studio/:slug/delete/',
    'GET /v1/read/:slug/novel/',
    'GET /v1/bots/:slug/scenes/',
    'GET /v1.2/bots/:slug/conversation/',
    'POST /v1.2/bots/:slug/conversation/',
    'POST /v1.1/bots/:slug/clear/',
    'POST /v1/bots/:slug/delete-turn/',
    'GET /v1/bots/:slug/comments/',
    'GET /v1/bots/:slug/comments/:id/replies/',
    'POST /v1/bots/:slug/comments/',
    'POST /v1/bots/:slug/comments/:id/like/',
    'DELETE /v1/bots/:slug/comments/:id/',
    'POST /v1/bots/:slug/comments/:id/report/',
    'POST /v1.1/bots/:slug/report/',
    'POST /v1/bots/:slug/user-rating/',
    'GET /v1/bots/:slug/profile/',
  ],
};

let backend: Backend;
/**
 * Properly issued, but by another backend. It names the same uid as other tokens below, so its
 * origin is what sets it apart.
 */
let foreignToken: string;
beforeAll(async () => {
  backend = await createBackend();
  // Has an in-memory database of its own. It can close at once, since only the text of its token
  // is needed.
  const other = await createBackend();
  foreignToken = other.deps.tokens.issueIdToken('uid');
  await other.close();
});
afterAll(() => backend.close());

/** Enough for each handler to come to the question whose story it is. */
const BODY = { action: 'change_scene', scene_id: 'x', report_text: 'x', rating: 5, text: 'x' };

/**
 * Takes an entry of the table such as `GET /v1/bots/:slug/profile/`, splits it at the space and
 * fills each `:name` from `params`, or with `x` where none is given. Every method but GET sends
 * the same body.
 */
async function call(endpoint: string, token?: string, params: Record<string, string> = {}) {
  const [method = '', path = ''] = endpoint.split(' ');
  const response = await fetch(
    backend.url + path.replace(/:(\w+)/g, (_, name) => params[name] ?? 'x'),
    {
      method,
      headers: token ? { Authorization: `Bearer ${token}` } : {},
      body: method === 'GET' ? undefined : JSON.stringify(BODY),
    },
  );
  // An event stream stays open, so waiting for its text would never end. Its status is enough
  // here.
  const isStream = response.headers.get('content-type')?.startsWith('text/event-stream');
  return { status: response.status, body: isStream ? '' : await response.text() };
}

// Compares both ways: a new endpoint without an entry fails, and so does an entry without an
// endpoint or one that stands in two groups.
test('every endpoint says who may call it', () => {
  expect(Object.values(WHO_MAY_CALL).flat().sort()).toEqual([...backend.endpoints].sort());
});

// A 400 or 404 passes, as the shared body and the `x` in the path suit few of these calls. A 500
// does not, so that a crash is not taken for an open door.
test.each(WHO_MAY_CALL.anyone)('%s asks for no token', async (endpoint) => {
  expect([401, 403, 500]).not.toContain((await call(endpoint)).status);
});

test.each(WHO_MAY_CALL.key)('%s refuses a call without its key', async (endpoint) => {
  const { tokens } = backend.deps;
  // The call does bring an ID token, to show that being signed in does not stand in for the key.
  // Which refusal comes depends on the route.
  const { status } = await call(endpoint, tokens.issueIdToken('uid'));
  expect([400, 401, 403, 404]).toContain(status);
});

test.each(WHO_MAY_CALL['this machine'])('%s refuses other machines', async (endpoint) => {
  // The tests run on this machine, so another one has to be faked. The value serves a single
  // lookup, after which the real function answers again.
  jest.mocked(getConnInfo).mockReturnValueOnce({ remote: { address: '192.168.1.20' } });
  expect((await call(endpoint)).status).toBe(403);
});

test.each([...WHO_MAY_CALL.user, ...WHO_MAY_CALL.owner])(
  '%s refuses strangers',
  async (endpoint) => {
    const { accounts, tokens, users } = backend.deps;
    // A token is three parts joined by dots. The forged one keeps a genuine header and signature
    // around claims written here, with an end far in the future; the unsigned one has the same
    // claims and an empty signature.
    const [header, , signature] = tokens.issueIdToken('uid').split('.');
    const claims = Buffer.from('{"sub":"uid","iat":0,"exp":9999999999}').toString('base64url');
    // The token for this uid is issued in the regular way below, so the mark on the account has to
    // be what refuses it.
    users.markDeleted('deleted');
    // Signing in yields a real account, whose refresh token is genuine but meant for another
    // purpose than calling these endpoints.
    const { uid } = accounts.signIn({ phoneNumber: '+919000000042' }).account;

    const strangers = {
      'no token': undefined,
      'a forged token': `${header}.${claims}.${signature}`,
      'an unsigned token': `${header}.${claims}.`,
      'an expired token': tokens.issueIdToken('uid', { lifetimeSeconds: -1 }),
      'the token of another server': foreignToken,
      'the token of a deleted account': tokens.issueIdToken('deleted'),
      'a refresh token': accounts.issueRefreshToken(uid),
    };
    for (const [who, token] of Object.entries(strangers)) {
      // Comparing the name together with the status makes a failure say which stranger got
      // through.
      expect([who, (await call(endpoint, token)).status]).toEqual([who, 401]);
    }
  },
);

test.each(WHO_MAY_CALL.owner)('%s knows a private story for its author only', async (endpoint) => {
  const { bots, comments, tokens } = backend.deps;
  const [author, other] = [sampleUser(backend.deps, 'staff'), sampleUser(backend.deps, 'asha')];
  // Every endpoint gets a story of its own, because some of the calls delete it. It is a novel so
  // that the novel endpoint has something to show its author.
  const story = bots.add({
    ownerId: author.userId,
    name: 'Mine',
    status: 'private',
    isNovel: true,
  });
  // Gives the endpoints with an `:id` a comment that exists. The id becomes text because it is put
  // into the path.
  const id = String(comments.add({ botId: story.id, authorId: author.userId, text: 'Hello' }));
  const callAs = ({ uid }: { uid: string }, slug: string) =>
    call(endpoint, tokens.issueIdToken(uid), { slug, id });

  // The other user has to call first: the author's call may delete the story, and the refusal
  // would then prove nothing.
  const refusal = await callAs(other, story.slug);
  expect(refusal.status).toBeGreaterThanOrEqual(400);
  // Status and body must equal those for a slug that does not exist, so the answer does not give
  // away that there is a private story.
  expect(refusal).toEqual(await callAs(other, 'no-such-story'));
  // The author may get an error too, only not this one. Without this line an endpoint that refuses
  // everybody would pass.
  expect(await callAs(author, story.slug)).not.toEqual(refusal);
});
