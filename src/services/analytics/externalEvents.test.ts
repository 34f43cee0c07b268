/** @jest-environment node */

import { ValidationError } from '@/services/api/ValidationError';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { type RecordingServer, replyWith, startRecordingServer } from '@/testing/recordingServer';
import { trackEvent } from './analytics';
import {
  parseExternalEventKey,
  processExternalEvent,
  processExternalEventsFromConfig,
} from './externalEvents';
import { EXTERNAL_SYNC_PATH, getExternalEventStatus } from './externalEventsApi';

// Replaces the whole analytics module, so these tests see what would be tracked without involving
// any vendor.
jest.mock('./analytics', () => ({ trackEvent: jest.fn() }));
// Fixed headers let the requests go out without a signed-in session.
jest.mock('@/services/api/requestHeaders', () => ({
  getAuthHeaders: async () => ({ Authorization: 'Bearer token' }),
}));

let server: RecordingServer;

beforeAll(async () => {
  server = await startRecordingServer();
});
afterAll(() => server.close());
// Clears recorded calls, since several tests assert that trackEvent was not called at all.
beforeEach(() => {
  jest.clearAllMocks();
});

// Fake timers or a replaced fetch left in place would stall tests that talk to the real local
// server.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Every answer carries an event name, so a test that leaves out the status produces a reply
 * lacking just that field.
 */
const reply = (fields: object) => replyWith(200, { event: 'key', ...fields });
/**
 * A request becomes one line of text, which lets a test compare method, path, body and order at
 * once. Trimming removes the space left behind when there is no body.
 */
const requests = () =>
  server.requests.map(({ method, url, body }) => `${method} ${url} ${body}`.trim());
/**
 * The key is encoded because it contains colons, which encodeURIComponent turns into %3A. In the
 * body of the marking request it stays as it is.
 */
const statusRequest = (key: string) => `GET ${EXTERNAL_SYNC_PATH}?event=${encodeURIComponent(key)}`;
const markRequest = (key: string) => `POST ${EXTERNAL_SYNC_PATH} {"event":"${key}"}`;

// Only the first two colons separate: in 'mixpanel:seen:a:b' the rest, 'a:b', is the suffix with
// its colon kept. A key needs both a provider and an event name, otherwise the result is null.
test.each([
  ['mixpanel:campaign_seen', { provider: 'mixpanel', eventName: 'campaign_seen', suffix: '' }],
  ['mixpanel:seen:a:b', { provider: 'mixpanel', eventName: 'seen', suffix: 'a:b' }],
  ['mixpanel', null],
  [':seen', null],
  ['', null],
])('the key "%s"', (key, parsed) => {
  expect(parseExternalEventKey(key)).toEqual(parsed);
});

test('a pending event is tracked with its payload and marked, once for two calls', async () => {
  server.begin(reply({ status: 'pending', payload: { plan: 'gold' } }));
  const key = 'mixpanel:seen:a:b';
  // Both calls start before either has an answer, so the second must join the first. Separate runs
  // would show four requests and two tracked events.
  await Promise.all([processExternalEvent(key), processExternalEvent(key)]);
  expect(trackEvent).toHaveBeenCalledTimes(1);
  // The suffix of the key is added to the server's payload as `variable`.
  expect(trackEvent).toHaveBeenCalledWith('seen', { plan: 'gold', variable: 'a:b' });
  expect(requests()).toEqual([statusRequest(key), markRequest(key)]);
});

test('an event of an unknown provider is only marked', async () => {
  server.begin(reply({ status: 'pending' }));
  await processExternalEvent('fb:seen');
  expect(trackEvent).not.toHaveBeenCalled();
  expect(requests()).toEqual([statusRequest('fb:seen'), markRequest('fb:seen')]);
});

// Only an explicit 'pending' leads to tracking. In the other cases the promise still resolves,
// even behind a 500, and the single request is the status query.
test.each([
  ['that was fired already', reply({ status: 'fired' })],
  ['without a status', reply({})],
  ['behind an error', replyWith(500, 'down')],
])('an event %s is neither tracked nor marked', async (_name, given) => {
  server.begin(given);
  await processExternalEvent('mixpanel:seen');
  expect(trackEvent).not.toHaveBeenCalled();
  expect(requests()).toHaveLength(1);
});

// The session changes while the status request is under way. The first run then gets 'pending' for
// an account that is gone and must neither track nor mark. The second run must ask for itself
// instead of joining the first, which explains the two status requests and the absence of a
// marking one.
test('an event whose status outlasts its account is left to the next one to ask for', async () => {
  const key = 'mixpanel:seen';
  let nextAccountsTurn: Promise<void> | undefined;
  server.begin((response, request) => {
    // Set while the first request is being handled, so this tells the second request from the
    // first and answers it with 'fired'.
    if (nextAccountsTurn) return reply({ status: 'fired' })(response, request);
    // The session has to change before the next call starts, so that this call belongs to the new
    // one, and before the reply, so that the first run finds itself outdated.
    invalidateAuthSessionEpoch();
    nextAccountsTurn = processExternalEvent(key);
    reply({ status: 'pending' })(response, request);
  });
  await processExternalEvent(key);
  await nextAccountsTurn;
  expect(trackEvent).not.toHaveBeenCalled();
  expect(requests()).toEqual([statusRequest(key), statusRequest(key)]);
});

test('keys that are no texts are passed over', async () => {
  // Processing from the configuration returns nothing to wait for, so the test waits for the
  // marking request, the last one expected. The server begins inside the promise's executor, which
  // runs at once, so it is ready before the calls below.
  const marked = new Promise<void>((resolve) => {
    server.begin((response, request) => {
      reply({ status: 'pending' })(response, request);
      if (request.method === 'POST') resolve();
    });
  });
  processExternalEventsFromConfig(7);
  // Of the three entries only the text leads to requests; null and 7 neither throw nor stop the
  // ones after them.
  processExternalEventsFromConfig([null, 7, 'mixpanel:listed']);
  await marked;
  expect(requests()).toEqual([statusRequest('mixpanel:listed'), markRequest('mixpanel:listed')]);
});

test('failures tell what went wrong', async () => {
  server.begin(reply({}));
  // Turns the rejection into a value for inspection. Had the call succeeded, the value would not
  // be a ValidationError and the next check would fail.
  const invalid = await getExternalEventStatus('key').catch((error) => error);
  expect(invalid).toBeInstanceOf(ValidationError);
  expect(invalid.message).toBe(`Response validation failed for ${EXTERNAL_SYNC_PATH}`);
  expect(invalid.schemaError.issues).toHaveLength(1);

  // With a JSON error body, message and code come from the server. The 502 below has no readable
  // body and falls back to a general message naming the path.
  server.begin(replyWith(403, { error_message: 'No access', error_code: 'FORBIDDEN' }));
  await expect(getExternalEventStatus('key')).rejects.toMatchObject({
    message: 'No access',
    statusCode: 403,
    errorCode: 'FORBIDDEN',
  });
  server.begin(replyWith(502, 'no JSON'));
  await expect(getExternalEventStatus('key')).rejects.toMatchObject({
    message: `Request failed for ${EXTERNAL_SYNC_PATH}`,
    statusCode: 502,
  });
  // The signal is aborted before the call, so there is no HTTP answer, and status 0 stands for
  // that.
  await expect(getExternalEventStatus('key', AbortSignal.abort())).rejects.toMatchObject({
    statusCode: 0,
  });
});

test('a server that never answers is given up after 15 seconds', async () => {
  jest.useFakeTimers();
  // This fetch never resolves and rejects only when its signal is aborted, so nothing but the time
  // limit can end the request.
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_url, request) =>
      new Promise((_, reject) => {
        request?.signal?.addEventListener('abort', () => reject(new Error('Aborted')));
      }),
  );
  // The rejection is caught before the clock moves; otherwise it would occur with no handler
  // attached.
  const outcome = getExternalEventStatus('key').catch((error) => error);
  // The async variant also runs promise callbacks, which the request needs to get past awaiting
  // its headers. One millisecond short of the limit the signal must be untouched; the next one
  // brings the total to 15,000 and aborts it.
  await jest.advanceTimersByTimeAsync(14_999);
  expect(fetch.mock.calls[0]?.[1]?.signal?.aborted).toBe(false);
  await jest.advanceTimersByTimeAsync(1);
  expect(await outcome).toMatchObject({ message: 'Aborted', statusCode: 0 });
});
