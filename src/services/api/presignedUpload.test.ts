/** @jest-environment node */
import { AccountLeftError } from '@/services/session/accountScope';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { type RecordingServer, replyWith, startRecordingServer } from '@/testing/recordingServer';
import { imageExtensionFor, imageMimeFor } from './imageTypes';
import { createPresignedUpload } from './presignedUpload';

/**
 * Tries presigned uploads against a recording server, and the choice of an image type without it.
 * `put` sends a small blob through a new uploader, so a test only has to set the server's
 * behaviour with `server.begin` first. The time limit test replaces `fetch` and the clock instead.
 */
let server: RecordingServer;

beforeAll(async () => {
  server = await startRecordingServer();
});
afterAll(() => server.close());
// Restores the real clock and `fetch` even when the time limit test fails halfway.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * The object URL gives the upload a readable address without a file on disk.
 */
const put = (timeoutMs?: number) =>
  createPresignedUpload({ subject: 'Cover', logPrefix: 'Test', timeoutMs })(
    { url: `${server.origin}/store`, fields: { policy: 'p', key: 'k' } },
    URL.createObjectURL(new Blob(['pixels'])),
    'image/png',
    'cover_1.png',
  );

// The last row covers a name that every plain object inherits, which a careless table lookup would
// find.
test.each([
  ['file:///cache/photo.PNG?size=2.5', 'png', 'image/png'],
  ['a.b.jpeg', 'jpeg', 'image/jpeg'],
  ['photo.heic', 'jpg', 'image/jpeg'],
  ['constructor', 'jpg', 'image/jpeg'],
])('%s is uploaded as %s', (uri, extension, type) => {
  expect(imageExtensionFor(uri)).toBe(extension);
  expect(imageMimeFor(extension)).toBe(type);
});

test('the fields go first in their order, the file last, and no token', async () => {
  server.begin(replyWith(204, ''));
  await put();
  const [request] = server.requests;
  // The `s` flag lets `.*` run across the line breaks between the parts, so one pattern checks
  // their order.
  expect(request?.body).toMatch(
    /"policy".*"key".*name="file"; filename="cover_1.png".*image\/png.*pixels/s,
  );
  expect(request?.headers.authorization).toBeUndefined();
});

test('a refusal fails with its status', async () => {
  server.begin(replyWith(403, 'expired'));
  await expect(put()).rejects.toMatchObject({ message: 'Cover upload failed', statusCode: 403 });
});

test('a sign-out breaks off an upload that hangs', async () => {
  // Signs out when the request arrives and sends no reply, so the upload can only end by being
  // broken off.
  server.begin(invalidateAuthSessionEpoch);
  await expect(put()).rejects.toThrow(AccountLeftError);
});

test('only an upload with a time limit is given up', async () => {
  jest.useFakeTimers();
  // This `fetch` never answers and rejects only on an abort, so a failure proves that the time
  // limit fired.
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_url, request) =>
      new Promise((_, reject) => {
        request?.signal?.addEventListener('abort', () => reject(new Error('Aborted')));
      }),
  );
  const failed = jest.fn();
  // Both uploads share one mock. At 14,999 ms neither has failed; after the remaining timers
  // exactly one call is recorded, so the upload without a limit is still waiting.
  put().catch(failed);
  put(15_000).catch(failed);
  await jest.advanceTimersByTimeAsync(14_999);
  expect(failed).not.toHaveBeenCalled();
  await jest.runAllTimersAsync();
  expect(failed.mock.calls).toMatchObject([[{ message: 'Cover upload failed', statusCode: 0 }]]);
});
