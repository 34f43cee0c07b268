/** @jest-environment node */
import { replyWith, startRecordingServer } from '@/services/api/recordingServer';

const mockSignOut = jest.fn(async () => {});
jest.mock('../signOut', () => ({ signOut: () => mockSignOut() }));

const FROM = {
  ip: null,
  user_agent: 'Safari',
  location: null,
  requested_at: '2026-01-09T10:00:00Z',
};
const MESSAGES = {
  expired: 'This QR code has expired. Refresh the page on your computer and try again.',
  used: 'This QR code has already been used.',
  throttled: 'Too many attempts. Try again in a minute.',
  reLogin: 'Something went wrong. Please sign in again.',
  generic: 'Something went wrong. Please try again.',
};

let server: Awaited<ReturnType<typeof startRecordingServer>>;
let store: typeof import('./qrLoginStore').useQrLoginStore;
let auth: typeof import('@/services/session/authStore').useAuthStore;
let onboarding: typeof import('@/services/session/onboardingStore').useOnboardingStore;

beforeAll(async () => {
  server = await startRecordingServer();
  // The address of the backend is fixed when the configuration loads.
  Object.assign(globalThis, { location: { origin: server.origin } });
  store = jest.requireActual('./qrLoginStore').useQrLoginStore;
  auth = jest.requireActual('@/services/session/authStore').useAuthStore;
  onboarding = jest.requireActual('@/services/session/onboardingStore').useOnboardingStore;
  jest
    .requireActual('@/services/session/tokens')
    .installTokenRefresher(async () => ({ status: 'refreshed', ...session() }));
});

afterAll(() => server.close());

const session = () => ({ token: 'id-token', tokenExpiresAt: Date.now() + 3_600_000 });

beforeEach(() => {
  for (const channel of ['log', 'warn', 'info'] as const) {
    jest.spyOn(console, channel).mockImplementation();
  }
  mockSignOut.mockClear();
  auth.setState({ isAuthenticated: true, ...session() });
  onboarding.setState({ isOnboardingComplete: true });
  store.getState().reset();
  server.begin(replyWith(200, { requested_from: FROM }));
});

afterEach(() => jest.restoreAllMocks());

const becomes = (status: string) =>
  new Promise<void>((resolve) => {
    const check = () => {
      if (store.getState().status !== status) return;
      unsubscribe();
      resolve();
    };
    const unsubscribe = store.subscribe(check);
    check();
  });

async function present(token = 'code'): Promise<void> {
  store.getState().handleIncomingToken(token);
  expect(store.getState()).toMatchObject({ status: 'loading', visible: true, token });
  await becomes('loaded');
}

test('shows who asks, and lets them in', async () => {
  await present('a&b');
  expect(store.getState().requestedFrom).toEqual(FROM);

  store.getState().approve();
  await becomes('success');

  const sent = server.requests.map(({ method, url, body }) => [method, url, body]);
  expect(sent).toEqual([
    ['GET', '/v1/users/auth/qr/details/?token=a%26b', ''],
    ['POST', '/v1/users/auth/qr/verify/', '{"token":"a&b"}'],
  ]);
});

test('a code waits until somebody is signed in and has a profile', async () => {
  const { handleIncomingToken, resumePendingIfAny } = store.getState();
  auth.setState({ isAuthenticated: false });
  onboarding.setState({ isOnboardingComplete: null });
  handleIncomingToken('first');
  handleIncomingToken('second');

  auth.setState({ isAuthenticated: true });
  resumePendingIfAny();
  expect(store.getState()).toMatchObject({ visible: false, pendingToken: 'second' });

  onboarding.setState({ isOnboardingComplete: true });
  resumePendingIfAny();
  expect(store.getState()).toMatchObject({ token: 'second', pendingToken: null, visible: true });
  await becomes('loaded');
});

test('only the request on hand counts, even when its link comes twice, and is approved once', async () => {
  const replies: (() => void)[] = [];
  const hold = () =>
    new Promise<{ requested_from: typeof FROM }>((resolve) => {
      replies.push(() => resolve({ requested_from: FROM }));
    });
  const api: typeof import('./qrLoginApi') = jest.requireActual('./qrLoginApi');
  jest.spyOn(api, 'getQrDetails').mockImplementation(hold);
  jest.spyOn(api, 'verifyQr').mockImplementation(hold);
  const answer = async (request: number) => {
    replies[request]?.();
    await new Promise(setImmediate);
    return store.getState();
  };

  const { handleIncomingToken, approve, deny, openNonce } = store.getState();
  for (const token of ['old', 'new', 'new']) handleIncomingToken(token);
  expect(store.getState().openNonce).toBe(openNonce + 3);
  expect((await answer(0)).status).toBe('loading');
  expect((await answer(2)).status).toBe('loaded');
  approve();
  approve();
  expect(replies).toHaveLength(4);
  expect((await answer(1)).status).toBe('verifying');
  deny();
  expect(await answer(3)).toMatchObject({ status: 'idle', visible: false, token: null });
});

test.each([
  [410, 'INVALID_TOKEN', MESSAGES.expired],
  [409, 'INVALID_TOKEN', MESSAGES.used],
  [409, 'ANYTHING', MESSAGES.used],
  [429, 'ANYTHING', MESSAGES.throttled],
  [400, 'THROTTLE_REQUEST', MESSAGES.throttled],
  [400, 'INVALID_PARAM', MESSAGES.generic],
  [500, 'SERVER_ERROR', MESSAGES.generic],
  // Refused in good order.
  [200, undefined, MESSAGES.generic],
])('status %i with %s shows its message at either step', async (status, code, message) => {
  const refuse = replyWith(status, { success: false, error_code: code });
  server.begin(refuse);
  store.getState().handleIncomingToken('code');
  await becomes('error');
  expect(store.getState()).toMatchObject({ visible: true, errorMessage: message });

  server.begin(replyWith(200, { requested_from: FROM }));
  await present();
  server.begin(refuse);
  store.getState().approve();
  await becomes('error');
  expect(store.getState().errorMessage).toBe(message);
  expect(mockSignOut).not.toHaveBeenCalled();
});

test('a session that the server rejects ends when the code is read, not when it is approved', async () => {
  await present();
  server.begin(replyWith(400, { error_code: 'INVALID_REQUEST' }));
  store.getState().approve();
  await becomes('error');
  expect(store.getState().errorMessage).toBe(MESSAGES.reLogin);
  expect(mockSignOut).not.toHaveBeenCalled();

  server.begin(replyWith(401, {}));
  store.getState().handleIncomingToken('code');
  await becomes('idle');
  expect(store.getState().visible).toBe(false);
  expect(mockSignOut).toHaveBeenCalledTimes(1);
});

test('a reply in another form is used as it came', async () => {
  const { requested_at: _, ...rest } = FROM;
  server.begin(replyWith(200, { requested_from: rest }));
  await present();
  expect(store.getState().requestedFrom).toEqual(rest);

  server.begin(replyWith(200, 'null'));
  store.getState().approve();
  await becomes('success');
  expect(store.getState().requestedFrom).toEqual(rest);
});
