/** @jest-environment node */

import { useAuthStore } from '@/services/session/authStore';
import { useOnboardingStore } from '@/services/session/onboardingStore';
import { installTokenRefresher } from '@/services/session/tokens';
import { type RecordingServer, replyWith, startRecordingServer } from '@/testing/recordingServer';
import * as api from './qrLoginApi';
import { useQrLoginStore } from './qrLoginStore';

const mockSignOut = jest.fn(async () => {});
// Jest lifts this call above the imports, so the factory can run before mockSignOut has its value.
// The inner arrow reads the variable only when signOut is called. The mock prefix is what lets a
// factory refer to an outer variable.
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

const state = () => useQrLoginStore.getState();
let server: RecordingServer;

beforeAll(async () => {
  server = await startRecordingServer();
  installTokenRefresher(async () => ({ status: 'refreshed', ...session() }));
});

afterAll(() => server.close());

/**
 * A function, so that the expiry is one hour (3,600,000 ms) after each call and not after the file
 * was loaded.
 */
const session = () => ({ token: 'id-token', tokenExpiresAt: Date.now() + 3_600_000 });

beforeEach(() => {
  mockSignOut.mockClear();
  useAuthStore.setState({ isAuthenticated: true, ...session() });
  useOnboardingStore.setState({ isOnboardingComplete: true });
  // The store outlives a single test, so it is closed here. Closing does not touch openNonce,
  // which keeps rising from test to test; compare it with a value read earlier, not with a fixed
  // number.
  state().reset();
  server.begin(replyWith(200, { requested_from: FROM }));
});

afterEach(() => jest.restoreAllMocks());

/**
 * Resolves once the store has this status, also when it has it already: the check is run by hand
 * after subscribing. It must come after, because check calls unsubscribe. A status that is never
 * reached leaves the promise open until the test times out.
 */
const becomes = (status: string) =>
  new Promise<void>((resolve) => {
    const check = () => {
      if (state().status !== status) return;
      unsubscribe();
      resolve();
    };
    const unsubscribe = useQrLoginStore.subscribe(check);
    check();
  });

async function present(token = 'code'): Promise<void> {
  state().handleIncomingToken(token);
  // The store switches to loading before the request is answered, so this holds without waiting.
  expect(state()).toMatchObject({ status: 'loading', visible: true, token });
  await becomes('loaded');
}

test('shows who asks, and lets them in', async () => {
  await present('a&b');
  expect(state().requestedFrom).toEqual(FROM);

  state().approve();
  await becomes('success');

  const sent = server.requests.map(({ method, url, body }) => [method, url, body]);
  expect(sent).toEqual([
    ['GET', '/v1/users/auth/qr/details/?token=a%26b', ''],
    ['POST', '/v1/users/auth/qr/verify/', '{"token":"a&b"}'],
  ]);
});

test('a code waits until somebody is signed in and has a profile', async () => {
  // The actions can be taken out of the state like this because they work through set and get, not
  // through this.
  const { handleIncomingToken, resumePendingIfAny } = state();
  useAuthStore.setState({ isAuthenticated: false });
  useOnboardingStore.setState({ isOnboardingComplete: null });
  handleIncomingToken('first');
  // There is one place for a waiting code, so the second replaces the first.
  handleIncomingToken('second');

  useAuthStore.setState({ isAuthenticated: true });
  resumePendingIfAny();
  // Being signed in is not enough: isOnboardingComplete is still null, and only true lets the code
  // through.
  expect(state()).toMatchObject({ visible: false, pendingToken: 'second' });

  useOnboardingStore.setState({ isOnboardingComplete: true });
  resumePendingIfAny();
  expect(state()).toMatchObject({ token: 'second', pendingToken: null, visible: true });
  await becomes('loaded');
});

test('only the request on hand counts, even when its link comes twice, and is approved once', async () => {
  const replies: (() => void)[] = [];
  // Each call adds its own resolver to replies, in the order of the calls: 0 is for old, 1 and 2
  // are for the two new ones, 3 is for the approval.
  const hold = () =>
    new Promise<{ requested_from: typeof FROM }>((resolve) => {
      replies.push(() => resolve({ requested_from: FROM }));
    });
  jest.spyOn(api, 'getQrDetails').mockImplementation(hold);
  jest.spyOn(api, 'verifyQr').mockImplementation(hold);
  const answer = async (request: number) => {
    replies[request]?.();
    // Gives the promise callbacks of the store time to run before the state is read.
    await new Promise(setImmediate);
    return state();
  };

  const { handleIncomingToken, approve, deny, openNonce } = state();
  for (const token of ['old', 'new', 'new']) handleIncomingToken(token);
  expect(state().openNonce).toBe(openNonce + 3);
  expect((await answer(0)).status).toBe('loading');
  // Requests 1 and 2 carry the same token, and only openNonce tells them apart. Request 2 is the
  // latest, so its answer counts.
  expect((await answer(2)).status).toBe('loaded');
  approve();
  approve();
  // Three requests for details and one approval: the second approve finds the status verifying and
  // does nothing.
  expect(replies).toHaveLength(4);
  // The late answer for the earlier new must not put the status back to loaded.
  expect((await answer(1)).status).toBe('verifying');
  deny();
  // deny has cleared the token, so the answer to the approval no longer belongs to the request on
  // hand and is dropped.
  expect(await answer(3)).toMatchObject({ status: 'idle', visible: false, token: null });
});

// Rows with two possible readings pin the order of the mapping: 409 with INVALID_TOKEN is used and
// not expired, and 400 with THROTTLE_REQUEST is throttled in spite of its status.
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
  state().handleIncomingToken('code');
  await becomes('error');
  expect(state()).toMatchObject({ visible: true, errorMessage: message });

  // The details have to load this time, since approve does nothing unless the status is loaded.
  server.begin(replyWith(200, { requested_from: FROM }));
  await present();
  server.begin(refuse);
  state().approve();
  await becomes('error');
  expect(state().errorMessage).toBe(message);
  expect(mockSignOut).not.toHaveBeenCalled();
});

test('a session that the server rejects ends when the code is read, not when it is approved', async () => {
  await present();
  server.begin(replyWith(400, { error_code: 'INVALID_REQUEST' }));
  state().approve();
  await becomes('error');
  expect(state().errorMessage).toBe(MESSAGES.reLogin);
  // The same kind of failure is only shown when it comes from the approval; the sheet stays open
  // with its message.
  expect(mockSignOut).not.toHaveBeenCalled();

  server.begin(replyWith(401, {}));
  state().handleIncomingToken('code');
  await becomes('idle');
  expect(state().visible).toBe(false);
  // The store closes and calls signOut in one synchronous run, so the call has been made by the
  // time the wait for idle continues.
  expect(mockSignOut).toHaveBeenCalledTimes(1);
});

test('a reply in another form is used as it came', async () => {
  // requested_at has no default in the schema, so leaving it out makes the check fail and the raw
  // payload come through.
  const { requested_at: _, ...rest } = FROM;
  server.begin(replyWith(200, { requested_from: rest }));
  await present();
  expect(state().requestedFrom).toEqual(rest);

  server.begin(replyWith(200, 'null'));
  state().approve();
  await becomes('success');
  // The second reply names no requester, so the one from the details stays.
  expect(state().requestedFrom).toEqual(rest);
});
