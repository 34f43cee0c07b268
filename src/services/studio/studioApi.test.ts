/** @jest-environment node */
import { ApiError } from '@/services/api/ApiError';
import { useAuthStore } from '@/services/session/authStore';
import { type RecordingServer, replyWith, startRecordingServer } from '@/testing/recordingServer';
import { deleteStory, StudioValidationError, studioStepPath } from './studioApi';
import { STUDIO_ERROR_COPY, StudioSocketError, studioErrorToastMessage } from './studioErrors';

/**
 * One server serves the whole file; begin() before each test separates what the tests record and
 * reply.
 */
let server: RecordingServer;
beforeAll(async () => {
  server = await startRecordingServer();
  // The session is set to run for another hour, 3,600,000 ms, far longer than the tests take.
  useAuthStore.setState({ token: 'token', tokenExpiresAt: Date.now() + 3_600_000 });
});
afterAll(() => server.close());
beforeEach(() => server.begin());

test('a slug is one segment of the path, or no request is made', async () => {
  // Without a slug the step is ignored: 'prompt' still leads to basics, the save that creates a
  // story.
  expect(studioStepPath(null, 'prompt')).toBe('/v1/studio/basics/');
  expect(studioStepPath('a b/c', 'intro')).toBe('/v1/studio/a%20b%2Fc/intro/');
  // The path is built before the request is sent, so a slug of '..' rejects the promise and the
  // list of requests stays empty.
  await expect(deleteStory('..')).rejects.toThrow();
  expect(server.requests).toEqual([]);
});

test('a reply of another shape fails as the studio’s own error', async () => {
  // The schema lets message be absent but not null, so even a reply with status 200 fails. The
  // request itself has gone out, as the last expectation shows.
  server.begin(replyWith(200, { message: null }));
  await expect(deleteStory('s1')).rejects.toBeInstanceOf(StudioValidationError);
  expect(server.requests).toMatchObject([{ method: 'POST', url: '/v1/studio/s1/delete/' }]);
});

// The server's own text comes first, then the throttling code, then status 401 or 403, then the
// other codes. A blank error_message is not null, so it hides 'Hidden' in message, and the 403
// decides the words.
test.each([
  [429, { error_message: ' Slow down ' }, 'Slow down'],
  [400, { error_message: null, message: 'Too long' }, 'Too long'],
  [403, { error_message: ' ', message: 'Hidden' }, STUDIO_ERROR_COPY.invalidBot],
  [403, { error_code: 'THROTTLE_REQUEST' }, STUDIO_ERROR_COPY.throttled],
  [401, { error_code: 'INVALID_BOT' }, STUDIO_ERROR_COPY.reLogin],
  [400, { error_code: 'INVALID_EXTENSION' }, STUDIO_ERROR_COPY.invalidExtension],
  [502, '<html>', STUDIO_ERROR_COPY.generic],
])('%i with %j reads "%s"', async (status, body, text) => {
  server.begin(replyWith(status, body));
  // The catch handler's return value becomes the awaited result. A deletion that succeeded would
  // give undefined and fail the comparison.
  expect(await deleteStory('s1').catch(studioErrorToastMessage)).toBe(text);
});

/**
 * 'refused' is the error's own message, which no row expects to see.
 */
const refusal = (serverError: string, statusCode?: number) =>
  new StudioSocketError('server_error', 'refused', { serverError, statusCode });

// 'KeyError: x' looks like an exception dump, so its status 404 picks the words. The blank text
// has no status either and ends at the generic sentence.
test.each([
  [refusal('Prompt is too short', 404), 'Prompt is too short'],
  [refusal('KeyError: x', 404), STUDIO_ERROR_COPY.invalidBot],
  [refusal(' '), STUDIO_ERROR_COPY.generic],
  [new StudioSocketError('socket_unavailable', ''), STUDIO_ERROR_COPY.offline],
  [new StudioSocketError('timeout', ''), STUDIO_ERROR_COPY.timedOut],
  [new ApiError('Network request failed', 0), STUDIO_ERROR_COPY.generic],
])('failure %# reads as it should', (error, text) => {
  expect(studioErrorToastMessage(error)).toBe(text);
});
