/** @jest-environment node */
import { deviceInfo } from '@/platform/device/deviceInfo';
import { removeItem, setItem } from '@/platform/storage/storage';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { authError, useAuthStore } from '@/services/session/authStore';
import { installTokenRefresher, type RefreshResult } from '@/services/session/tokens';
import { type RecordingServer, replyWith, startRecordingServer } from '@/testing/recordingServer';
import { ApiError, getApiNetworkContext } from './ApiError';
import { apiFetch } from './apiFetch';
import { initializeAppVersion } from './requestHeaders';

const mockRecordBreadcrumb = jest.fn();
jest.mock('@/services/diagnostics', () => ({
  ...jest.requireActual('@/services/diagnostics'),
  // Jest moves the mock above the imports, so the factory can run before the constant has a value.
  // The arrow looks it up only when a breadcrumb is recorded. The other exports stay real, since
  // `apiFetch` also takes `truncate` from this module.
  recordBreadcrumb: (...breadcrumb: unknown[]) => mockRecordBreadcrumb(...breadcrumb),
}));

const HOUR = 3_600_000;
const refresh = jest.fn<Promise<RefreshResult>, []>();

let server: RecordingServer;

beforeAll(async () => {
  server = await startRecordingServer();
  // Installed once for the whole run; the tests vary what this same mock does, and `beforeEach`
  // puts the default back.
  installTokenRefresher(refresh);
});

afterAll(() => server.close());

beforeEach(() => {
  mockRecordBreadcrumb.mockClear();
  refresh.mockReset().mockImplementation(async () => {
    const fresh = { token: 'new-token', tokenExpiresAt: Date.now() + HOUR };
    // The retry builds its headers with `getAuthHeaders` and ignores the token in the refresh
    // result, so the new token must also be in the store.
    useAuthStore.setState(fresh);
    return { status: 'refreshed', ...fresh };
  });
  invalidateAuthSessionEpoch();
  useAuthStore.setState({
    token: 'old-token',
    tokenExpiresAt: Date.now() + HOUR,
    error: null,
  });
  // Forgets the requests recorded so far and returns to the default answer, a success. A test that
  // calls it again therefore counts requests from that point.
  server.begin();
});

const failureOf = async (call: Promise<unknown>) => {
  // A call that succeeds yields undefined here and fails the check below, so a test can't pass
  // because nothing was thrown.
  const error = await call.then(
    () => undefined,
    (reason: unknown) => reason,
  );
  if (!(error instanceof ApiError)) throw new Error(`Not an ApiError: ${error}`);
  return error;
};

const authorizations = () => server.requests.map(({ headers }) => headers.authorization);

test('signs a request and returns its body in the form asked for', async () => {
  server.begin(replyWith(200, { name: 'Mira' }));

  expect(await apiFetch('/v1/home/')).toEqual({ name: 'Mira' });
  expect(await apiFetch('/v1/home/', {}, { parse: 'text' })).toBe('{"name":"Mira"}');
  const response = await apiFetch('/v1/home/', {}, { parse: 'response' });
  // The caller gets the body unread and can still consume it once.
  expect(response.bodyUsed).toBe(false);

  expect(server.requests[0]).toMatchObject({
    method: 'GET',
    url: '/v1/home/',
    headers: {
      'app-identifier': 'com.mirelo.android',
      authorization: 'Bearer old-token',
      'app-version': expect.stringMatching(/^\d+$/),
      'content-type': 'application/json',
    },
  });
});

test('requests name the build that is installed now', async () => {
  // The stored 40 must lose to the installed build 41.
  setItem('appVersion', '40');
  const installed = jest.replaceProperty(deviceInfo, 'buildNumber', '41');
  initializeAppVersion();
  await apiFetch('/');

  // With nothing stored and an empty build number the header still carries a value, 33.
  removeItem('appVersion');
  installed.replaceValue('');
  await apiFetch('/');
  // Restored ahead of the assertion, so a mismatch does not leave the empty build number to later
  // tests.
  installed.restore();
  expect(server.requests.map(({ headers }) => headers['app-version'])).toEqual(['41', '33']);
});

test('a successful body that is no JSON raises the parse error', async () => {
  server.begin(replyWith(200, '<html>'));
  await expect(apiFetch('/')).rejects.toMatchObject({ name: 'SyntaxError' });
});

// These bodies are valid JSON but neither an object nor a list, so `readAnswer` refuses them for a
// GET. The error keeps status 200, which tells it apart from a request without a response.
test.each(['null', 'true', '"Welcome"'])('a successful body of %s is no answer', async (body) => {
  server.begin(replyWith(200, body));
  expect(await failureOf(apiFetch('/'))).toMatchObject({ statusCode: 200, errorCode: null });
});

// Only a non-empty string in `error_message` becomes the message; an object of field errors or
// another key gives the generic text. A body that is itself a JSON string is the message. The
// string rows are raw JSON text, which is why the last assertion parses them before comparing.
test.each([
  [{ error_message: 'Slow down', error_code: 'THROTTLE_REQUEST' }, 'Slow down', 'THROTTLE_REQUEST'],
  [{ error_message: { phone: ['invalid'] } }, 'Request failed', null],
  [{ detail: 'x' }, 'Request failed', null],
  ['"Gone"', 'Gone', null],
  ['null', 'Request failed', null],
])('reads the error body %j', async (body, message, errorCode) => {
  server.begin(replyWith(400, body));
  const error = await failureOf(apiFetch('/'));
  expect(error).toMatchObject({ message, errorCode, statusCode: 400, network: null });
  expect(error.body).toEqual(typeof body === 'string' ? JSON.parse(body) : body);
});

// Text that starts with "<" counts as a web page and is replaced by the generic message, as is an
// empty body. In all three rows `body` is null, since nothing could be parsed.
test.each([
  ['Bad gateway', 'Bad gateway'],
  ['<h1>Bad gateway</h1>', 'Request failed'],
  ['', 'Request failed'],
])(
  'an error body that is no JSON is the message if people can read it: "%s"',
  async (body, message) => {
    server.begin(replyWith(502, body));
    const error = await failureOf(apiFetch('/'));
    expect(error).toMatchObject({ message, errorCode: null, body: null, statusCode: 502 });
  },
);

describe('without a response', () => {
  const never = () => {};

  // The timer gets at least 0 ms, so -5 fires at once, while the error still reports the -5 that
  // was asked for.
  test.each([40, -5])('the deadline of %d ms ends the wait', async (deadlineMs) => {
    server.begin(never);
    // The query may hold personal data such as a phone number; the expectations below see only
    // `/slow/` in the error and in the breadcrumb.
    const error = await failureOf(apiFetch('/slow/?phone=1', {}, { deadlineMs }));

    expect(error).toMatchObject({
      message: 'Request timed out',
      statusCode: 0,
      errorCode: 'REQUEST_TIMEOUT',
      network: { host: new URL(server.origin).host, path: '/slow/', deadlineMs },
    });
    expect(mockRecordBreadcrumb).toHaveBeenCalledWith(
      'http',
      'Request timed out',
      expect.objectContaining({ http_path: '/slow/', http_deadline_ms: deadlineMs }),
    );
  });

  test('the caller can abort before and during the request, which is no incident', async () => {
    const control = new AbortController();
    server.begin(() => control.abort());

    const aborted = { message: 'Request aborted', statusCode: 0, errorCode: 'REQUEST_ABORTED' };
    // In the first round the server's handler aborts once the request has arrived. The second
    // starts with the signal already aborted and never reaches the server, hence one recorded
    // request for two errors.
    for (const _moment of ['during', 'before']) {
      const error = await failureOf(apiFetch('/', { signal: control.signal }));
      expect(error).toMatchObject(aborted);
    }
    expect(server.requests).toHaveLength(1);
    expect(mockRecordBreadcrumb).not.toHaveBeenCalled();
  });

  test('a lost connection is a network error', async () => {
    // Node's `fetch` raises a TypeError for a dropped connection, and its wording is replaced by
    // the fixed message. With a null deadline no timer is set, which the context shows as "none".
    server.begin((response) => response.destroy());
    const error = await failureOf(apiFetch('/', {}, { deadlineMs: null }));

    expect(error).toMatchObject({
      message: 'Network request failed',
      statusCode: 0,
      errorCode: null,
    });
    expect(getApiNetworkContext(error)).toMatchObject({ http_deadline_ms: 'none' });
    expect(mockRecordBreadcrumb).toHaveBeenCalledTimes(1);
  });
});

describe('on 401', () => {
  // Answers 200 to one token and 401 to any other, so the body tells which attempt came back to
  // the caller.
  const acceptOnly = (token: string) =>
    server.begin((response, request) => {
      const isAccepted = request.headers.authorization === `Bearer ${token}`;
      replyWith(isAccepted ? 200 : 401, { isAccepted })(response, request);
    });

  test('refreshes the token and repeats the request with it', async () => {
    acceptOnly('new-token');
    // The caller's header wins on the first attempt. The retry merges the other way round,
    // otherwise the refused token would be sent again.
    const headers = { authorization: "Bearer caller's-token" };

    expect(await apiFetch('/', { headers })).toEqual({ isAccepted: true });
    expect(authorizations()).toEqual(["Bearer caller's-token", 'Bearer new-token']);
    expect(useAuthStore.getState().error).toBeNull();
  });

  // With default options the refreshed token is tried as well, making two requests. Without a
  // retry the first 401 is final and one request is made. Both end in the same error state.
  test.each([
    ['the new token is refused too', {}, 2],
    ['no retry is wanted', { retryOn401: false }, 1],
  ])('asks for a new sign-in when %s', async (_case, options, attempts) => {
    acceptOnly('nobody');
    expect(await failureOf(apiFetch('/', {}, options))).toMatchObject({ statusCode: 401 });
    expect(server.requests).toHaveLength(attempts);
    expect(useAuthStore.getState().error).toMatchObject({
      code: 'UNAUTHORIZED',
      message: 'Authentication required',
    });
  });

  test('it says so once, until a call is accepted, and no more of one that is refused for good', async () => {
    const accepted = new Set<string>();
    server.begin((response, request) => {
      replyWith(accepted.has(request.url ?? '') ? 200 : 401, {})(response, request);
    });
    const isSaidAfter = async (call: string) => {
      // Cleared before each call, so the result tells whether this very call set the error.
      useAuthStore.setState({ error: null });
      await apiFetch(call).catch(() => undefined);
      return useAuthStore.getState().error !== null;
    };
    expect(await isSaidAfter('/chats?page=1')).toBe(true);
    // The query is cut off before the call is noted, so page 2 is the same call as page 1.
    expect(await isSaidAfter('/chats?page=2')).toBe(false);
    // A different call, but the notice has been given and nothing was accepted since.
    expect(await isSaidAfter('/home')).toBe(false);
    accepted.add('/profile');
    expect(await isSaidAfter('/profile')).toBe(false);
    // The accepted `/profile` allows a new notice, yet `/chats` was already refused before that
    // and stays silent.
    expect(await isSaidAfter('/chats')).toBe(false);
    await isSaidAfter('/profile');
    // After another acceptance, a call that had not been refused before raises the notice again.
    expect(await isSaidAfter('/streaks')).toBe(true);
  });

  test('an unsigned request leaves the session alone', async () => {
    acceptOnly('nobody');
    const error = await failureOf(apiFetch('/', {}, { auth: false }));
    expect(error.statusCode).toBe(401);
    expect(authorizations()).toEqual([undefined]);
    expect(refresh).not.toHaveBeenCalled();
    expect(useAuthStore.getState().error).toBeNull();
  });

  test('a refresh that only has the old token to offer leads to no retry', async () => {
    acceptOnly('nobody');
    // The fallback offers nothing better than the refused token. The first 401 goes to the caller,
    // and it is not treated as terminal, so the store gets no error.
    refresh.mockResolvedValue({ status: 'stale-fallback', token: null, tokenExpiresAt: null });
    expect(await failureOf(apiFetch('/'))).toMatchObject({ statusCode: 401 });
    expect(server.requests).toHaveLength(1);
    expect(useAuthStore.getState().error).toBeNull();
  });

  test('a failed refresh reaches the caller, as "Unauthorized" once the session is in error', async () => {
    acceptOnly('nobody');
    // Applies to one call only. The store holds no error at that moment, so the refresher's own
    // error passes through unchanged.
    refresh.mockRejectedValueOnce(new Error('refused'));
    await expect(apiFetch('/')).rejects.toThrow('refused');

    // Here the refresher sets the session error before it throws, and that turns the error into
    // "Unauthorized".
    refresh.mockImplementation(async () => {
      useAuthStore.setState({ error: authError('AUTH_FAILED', 'Sign in again') });
      throw new Error('refused');
    });
    await expect(apiFetch('/')).rejects.toThrow('Unauthorized');
  });

  test('a request of a session that is over is not repeated as the next user', async () => {
    server.begin((response, request) => {
      // The session changes while the request is under way, so the scope taken at its start is no
      // longer current when the 401 arrives. A retry would clear the history of the next user,
      // whose token is in the store by then.
      invalidateAuthSessionEpoch();
      useAuthStore.setState({ token: 'token-of-the-next-user' });
      replyWith(401, {})(response, request);
    });
    expect(await failureOf(apiFetch('/clear/', { method: 'POST' }))).toMatchObject({
      statusCode: 401,
    });
    expect(authorizations()).toEqual(['Bearer old-token']);
    expect(useAuthStore.getState().error).toBeNull();
  });
});

test('a form goes out with its boundary, whatever type the caller set', async () => {
  const body = new FormData();
  body.append('otp', '123456');
  // This type lacks the boundary, without which a server can't split the parts. `apiFetch` deletes
  // it and lets the platform write the full header.
  const headers = { 'Content-Type': 'multipart/form-data' };
  await apiFetch('/', { method: 'POST', body, headers });

  const [request] = server.requests;
  expect(request?.headers['content-type']).toMatch(/^multipart\/form-data; boundary=/);
  expect(request?.body).toContain('name="otp"\r\n\r\n123456');
});
