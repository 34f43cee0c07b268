/** @jest-environment node */
import { emitToastEvent } from '@/services/appEvents';
import { type RecordingServer, replyWith, startRecordingServer } from '@/testing/recordingServer';
import { uploadStudioThumbnail } from './thumbnailUpload';

// Gives the API calls a recognisable token, so the test can tell whether it also reaches the
// store.
jest.mock('@/services/api/requestHeaders', () => ({
  getAuthHeaders: async () => ({ Authorization: 'Bearer token' }),
}));
jest.mock('@/platform/input/keyboard', () => ({ keyboard: { dismiss: jest.fn() } }));
// Keeps the real module and replaces the toast alone, whose calls the tests read.
jest.mock('@/services/appEvents', () => ({
  ...jest.requireActual('@/services/appEvents'),
  emitToastEvent: jest.fn(),
}));

/**
 * One server is shared by the tests here and takes the part of both the API and the object store.
 */
let server: RecordingServer;
beforeAll(async () => {
  server = await startRecordingServer();
});
afterAll(() => server.close());
// The failure cases compare the whole list of calls, so those of an earlier case must not remain.
beforeEach(() => jest.mocked(emitToastEvent).mockClear());

/**
 * `hasForm: false` makes the API answer with a null form, and `storeStatus` sets how the store
 * receives the file.
 */
async function upload({ hasForm = true, storeStatus = 204 } = {}) {
  const form = hasForm ? { url: `${server.origin}/store`, fields: { z: '1', a: '2' } } : null;
  const offer = replyWith(200, { upload_presigned_url: form, s3_key: 'key' });
  // Requests to `/store` get the store's status; others get the upload offer.
  server.begin((response, request) =>
    (request.url === '/store' ? replyWith(storeStatus, '') : offer)(response, request),
  );
  // A blob URL plays the local picture. It has no file extension, and the test below expects jpg
  // for it.
  const file = URL.createObjectURL(new Blob(['pixels']));
  return { file, banner: await uploadStudioThumbnail(file) };
}

// The fields are named `z` and `a` in that order to show that they are sent as received, not
// sorted. The file has to come last, since S3 ignores form fields after it.
test("the file follows the form's fields, without the user's token", async () => {
  const { file, banner } = await upload();
  expect(banner).toEqual({ key: 'key', url: file });
  const [offer, post] = server.requests;
  expect(offer?.url).toMatch(
    /^\/v1\/studio\/bot-thumbnail\/presigned-url\/\?media_extension=jpg&filename=thumbnail_\d+\.jpg$/,
  );
  expect(post?.body).toMatch(/name="z".*name="a".*name="file".*image\/jpeg.*pixels/s);
  expect(post?.headers.authorization).toBeUndefined();
});

// The first fault comes as a valid answer without a form, the other two as a failed post. Each
// must show exactly one toast.
test.each([
  [{ hasForm: false }, 'Could not upload image. Try again.'],
  [{ storeStatus: 403 }, 'This draft is no longer available.'],
  [{ storeStatus: 500 }, 'Something went wrong. Please try again.'],
])('%j gives no cover and says "%s"', async (fault, message) => {
  expect((await upload(fault)).banner).toBeNull();
  expect(jest.mocked(emitToastEvent).mock.calls).toEqual([[{ message, durationMs: 3000 }]]);
});
