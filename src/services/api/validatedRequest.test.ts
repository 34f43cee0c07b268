/** @jest-environment node */
import * as v from 'valibot';
import { logger } from '@/platform/diagnostics/logger';
import { AccountLeftError } from '@/services/session/accountScope';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { useAuthStore } from '@/services/session/authStore';
import { type RecordingServer, replyWith, startRecordingServer } from '@/testing/recordingServer';
import { ApiError } from './ApiError';
import { createValidatedRequest } from './validatedRequest';

/**
 * Tries requests from `createValidatedRequest` against a recording server: encoding, token,
 * schema, refusals, cancelling and sign-outs. The shared `request` turns failed calls into an
 * `ApiError` and schema failures into a plain `Error` with the path, so a test can tell which step
 * failed. All tests share one server and one signed-in state, and `server.begin` runs before each.
 */
const request = createValidatedRequest({
  logPrefix: 'TestAPI',
  cancelsQuietly: true,
  toApiError: ({ message, status, errorCode, serverMessage, body }) =>
    new ApiError(message, status, errorCode, serverMessage, body),
  toValidationError: (path) => new Error(`odd ${path}`),
});
/**
 * Fills in a missing `count` and keeps unknown keys, so a result shows whether the parsed value or
 * the raw reply was returned.
 */
const responseSchema = v.looseObject({ count: v.optional(v.number(), 0) });
const get = (signal?: AbortSignal) => request('/things/', { responseSchema, signal });

let server: RecordingServer;

beforeAll(async () => {
  server = await startRecordingServer();
  // The token expires an hour ahead, well beyond the run of these tests.
  useAuthStore.setState({ token: 'token', tokenExpiresAt: Date.now() + 3_600_000 });
});
afterAll(() => server.close());
beforeEach(() => server.begin());
afterEach(() => jest.restoreAllMocks());

test('a signed request answers what the schema makes of the reply', async () => {
  server.begin(replyWith(200, { extra: true }));
  const query = { page: 2, 'a b': 'c&d' };
  // The query is percent-encoded, "a b" as `a%20b`, where `formQuery` would write a "+".
  expect(await request('/things/', { method: 'POST', query, body: [1], responseSchema })).toEqual({
    count: 0,
    extra: true,
  });
  expect(server.requests).toMatchObject([
    { url: '/things/?page=2&a%20b=c%26d', body: '[1]', headers: { authorization: 'Bearer token' } },
  ]);

  // The default only covers a missing `count`; one of the wrong type fails the schema, and the
  // message comes from `toValidationError`.
  server.begin(replyWith(200, { count: 'many' }));
  await expect(get()).rejects.toThrow('odd /things/');
});

// The first non-empty string counts as the server's message: "A" wins over "B", an empty one gives
// way to "B", and an object is passed over. A code that is the number 0 yields `null`, and so does
// the body of a reply that is not JSON.
test.each([
  [{ error_message: 'A', message: 'B', error_code: 'NO' }, 'A', 'NO'],
  [{ error_message: '', message: 'B', error_code: 0 }, 'B', null],
  [{ error_message: { field: 'wrong' } }, null, null],
  ['<html>', null, null],
])('a 401 with %j is not repeated and raises no dialog', async (body, serverMessage, errorCode) => {
  server.begin(replyWith(401, body));
  await expect(get()).rejects.toMatchObject({
    message: serverMessage ?? 'Request failed for /things/',
    statusCode: 401,
    serverMessage,
    errorCode,
    body: typeof body === 'string' ? null : body,
  });
  // A single recorded request shows that the 401 led to no second attempt.
  expect(server.requests).toHaveLength(1);
  expect(useAuthStore.getState().error).toBeNull();
});

test('a cancelled request is no network error where the area says so', async () => {
  // Spying on the prototype also catches other loggers of the same class, not just this instance.
  const logged = jest.spyOn(Object.getPrototypeOf(logger), 'error');
  await expect(get(AbortSignal.abort())).rejects.toMatchObject({ statusCode: 0 });
  expect(logged).not.toHaveBeenCalled();

  // Without `cancelsQuietly` the same cancelling is logged. The count of one belongs to this call
  // alone, since the quiet one left none.
  const loud = createValidatedRequest({ logPrefix: 'TestAPI' });
  await expect(loud('/things/', { responseSchema, signal: AbortSignal.abort() })).rejects.toThrow();
  expect(logged).toHaveBeenCalledTimes(1);
});

test('after a sign-out nothing is sent, and nothing is answered', async () => {
  // Not awaited yet, so the sign-out falls between the call and its sending.
  const waitingForToken = get();
  invalidateAuthSessionEpoch();
  await expect(waitingForToken).rejects.toThrow(AccountLeftError);
  expect(server.requests).toEqual([]);

  // Here the sign-out comes once the request has arrived. The reply `{}` would satisfy the schema,
  // yet the caller must get the `AccountLeftError`.
  server.begin((response) => {
    invalidateAuthSessionEpoch();
    response.end('{}');
  });
  await expect(get()).rejects.toThrow(AccountLeftError);
});
