/** @jest-environment node */
import { deviceInfo } from '@/platform/device/deviceInfo';
import { crashReporter } from '@/platform/diagnostics/crashReporter';
import * as storage from '@/platform/storage/storage';
import { AccountLeftError } from '@/services/session/accountScope';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { useAuthStore } from '@/services/session/authStore';
import { type RecordingServer, replyWith, startRecordingServer } from '@/testing/recordingServer';
import { apiService } from './apiService';

const mockGetAdvertisingId = jest.fn<Promise<string | null>, []>();
// The arrow defers the lookup of the mock until an id is asked for, because this factory can run
// before the constant above is set.
jest.mock('@/services/advertisingId', () => ({ getAdvertisingId: () => mockGetAdvertisingId() }));

let server: RecordingServer;

beforeAll(async () => {
  server = await startRecordingServer();
  useAuthStore.setState({ token: 'token', tokenExpiresAt: Date.now() + 3_600_000 });
});

afterAll(() => server.close());

beforeEach(() => {
  // Records the log calls while still printing them; the sign-in test searches them for the token.
  jest.spyOn(console, 'log');
  // Pending links, their flag and the install attribution live in storage and would otherwise
  // change the requests of the next test.
  storage.clearAll();
  server.begin();
});

const sentUrls = () => server.requests.map(({ url }) => url);
/**
 * Fits calls with a JSON body only; a form or an empty body makes the parse throw, and forms are
 * read with `formFields`.
 */
const sentBodies = () => server.requests.map(({ body }) => JSON.parse(body));
/** Name and value of each field of a form, files by their content. */
const formFields = (body = '') =>
  [...body.matchAll(/name="(\w+)".*?\r\n\r\n(.*?)\r\n--/gs)].map(([, name, value]) => [
    name,
    value,
  ]);

// Each row gives the exact method and URL, the JSON body or null for none, and the call that must
// produce them. Several rows pin defaults: the first page of the chat list has no `page`, while
// message history spells out page 1 of size 20. Values are encoded, so the "&" in "a&b c" becomes
// %26 and can't start a new parameter.
test.each<[request: string, body: object | null, call: () => Promise<unknown>]>([
  ['GET /v1/home/?bot_type=role%20play', null, () => apiService.getHomeSections('role play')],
  ['GET /v1/bots/video-feed/?page=2', null, () => apiService.getReelFeed(2)],
  ['GET /v1/read/mira/novel/?page=1&page_size=20', null, () => apiService.getNovelRead('mira')],
  ['GET /v1.2/users/chat-list/', null, () => apiService.getChatList()],
  ['GET /v1.2/users/chat-list/?page=3', null, () => apiService.getChatList(3)],
  ['GET /v1.2/users/chat-list/?q=a%26b%20c', null, () => apiService.searchChatList('a&b c')],
  [
    'GET /v1/users/message-history/?page=1&page_size=20',
    null,
    () => apiService.getMessageHistoryList(),
  ],
  [
    'GET /v1/users/message-history/?date=2024-03-05&page=2&page_size=10',
    null,
    () => apiService.getMessageHistoryDate('2024-03-05', 2, 10),
  ],
  [
    'POST /v1.2/bots/mira/conversation/',
    { scene_id: 7, action: 'change_scene' },
    () => apiService.updateNewScene('mira', 7),
  ],
  [
    'POST /v1.1/bots/mira/report/',
    { report_text: 'Rude', message_id: '' },
    () => apiService.reportBot('mira', 'Rude'),
  ],
  [
    'POST /v1/bots/mira/user-rating/',
    { rating: 4, selected_chip: 'Fun', message: '', event: 'generic' },
    () => apiService.ratingBot('mira', 4, 'Fun', ''),
  ],
  ['POST /v1.1/bots/mira/clear/', { is_delete: true }, () => apiService.clearChat('mira', true)],
  [
    'POST /v1/bots/mira/delete-turn/',
    { message_ids: ['a', 'b'] },
    () => apiService.deleteTurn('mira', ['a', 'b']),
  ],
  [
    'POST /v1/users/app-rating/',
    { rating: 5, event: 'bot_message_nudge' },
    () => apiService.submitAppRating(5),
  ],
  ['POST /v1/users/language/', { language: 'hi' }, () => apiService.setLanguage('hi')],
  ['POST /v1/users/clear-history/', null, () => apiService.clearHistory()],
  ['DELETE /v1/users/account-deletion/', null, () => apiService.deleteAccount()],
  [
    'POST /v1/users/auth/webview-token/',
    { required_link: 'https://mirelo.com/coins' },
    () => apiService.getWebViewToken('https://mirelo.com/coins'),
  ],
])('sends %s with %j', async (expected, body, call) => {
  await call();
  // Comparing with a list of one also proves that the call sent a single request.
  expect(server.requests.map(({ method, url }) => `${method} ${url}`)).toEqual([expected]);
  // An empty body is read as the JSON text null, which matches the rows that expect no body.
  expect(JSON.parse(server.requests[0]?.body || 'null')).toEqual(body);
});

test('a chat that does not load is reported, one that is not cleared is left to the caller', async () => {
  server.begin(replyWith(500, { error_message: 'Broken' }));
  await expect(apiService.getChatHistory('mira')).rejects.toThrow('Broken');
  await expect(apiService.clearChat('mira')).rejects.toThrow('Broken');
  // Both calls reject with the same error, but a single report exists: the one for the history.
  expect(crashReporter.getReports().map(({ error }) => error.message)).toEqual(['Broken']);
});

test("a bot's slug stays one segment of the path", async () => {
  // Unencoded, the ".." segments would climb out of `/bots/` and address the account deletion, and
  // "?" and "#" would cut off the rest of the path.
  await apiService.clearChat('../../users/account-deletion/?x=#');
  // "$&" has a special meaning in the replacement text of `String.replace`, where it stands for
  // the matched part. It has to arrive as plain characters, encoded as %24%26.
  await apiService.getBotScenes('$&-mira', true);
  expect(sentUrls()).toEqual([
    '/v1.1/bots/..%2F..%2Fusers%2Faccount-deletion%2F%3Fx%3D%23/clear/',
    '/v1/bots/%24%26-mira/scenes/?require_bot_doc=True',
  ]);
});

// Encoding does not help with these: "." and ".." contain nothing to escape and are resolved as
// path steps when the URL is parsed, and an empty slug leaves no segment at all.
test.each(['', '.', '..'])('the slug "%s" is refused before any request', async (slug) => {
  await expect(apiService.getChatHistory(slug)).rejects.toThrow('Not usable in a request path');
  await expect(apiService.clearChat(slug)).rejects.toThrow('Not usable in a request path');
  expect(server.requests).toEqual([]);
});

test('only the first page of a chat tells where the user came from', async () => {
  const link = 'mirelo://chat/mira?a=1 2';
  await apiService.getChatHistory('mira', 7, 1, 20, 'home', link);
  // Page 2 is given the same source and link and even an install source, yet sends only the page,
  // its size and the scene.
  await apiService.getChatHistory('mira', 7, 2, 20, 'home', link, 'google');
  expect(sentUrls()).toEqual([
    '/v1.2/bots/mira/conversation/?page=1&page_size=20&scene_id=7&source=home' +
      '&deeplink=mirelo%3A%2F%2Fchat%2Fmira%3Fa%3D1+2&install_source=deeplink',
    '/v1.2/bots/mira/conversation/?page=2&page_size=20&scene_id=7',
  ]);
});

test('the configuration request carries a pending link once', async () => {
  // Four requests cover the combinations: the flag without a link, a link without the flag, both
  // together, and a repeat after the flag was used up. Only the third carries the query.
  storage.markDeeplinkPendingForUserConfig();
  await apiService.getUserConfig();

  storage.pendingDeepLink('mirelo://chat/a b', 'singular');
  await apiService.getUserConfig();
  storage.markDeeplinkPendingForUserConfig();
  await apiService.getUserConfig();
  await apiService.getUserConfig();

  const path = '/v1/config/app/';
  const query = '?deeplink=mirelo%3A%2F%2Fchat%2Fa%20b&install_source=deeplink';
  expect(sentUrls()).toEqual([path, path, path + query, path]);
  // The system version shows up here because the call falls back to it when the device has no
  // `apiLevel`.
  expect(server.requests[0]?.headers['device-os-version']).toBe(deviceInfo.systemVersion);
});

test('a profile edit sends the fields it has and keeps the install attribution', async () => {
  storage.setSingularAttribution({ network: 'x' });
  // The null age and link are left out, but the empty bio is sent. `attachAttribution` is not set,
  // so the attribution is neither sent nor cleared.
  await apiService.completeOnboarding('Ann', 'Female', null, null, { bio: '' });
  expect(sentBodies()).toEqual([{ full_name: 'Ann', gender: 'Female', bio: '' }]);
  expect(storage.getSingularAttribution()).toEqual({ network: 'x' });
});

test('onboarding delivers the install attribution, and forgets it only once it arrived', async () => {
  const profile = { fullName: 'Ann', gender: '', ageLower: 18, ageUpper: 24 };
  storage.setSingularAttribution({ network: 'x' });

  // The failed attempt must leave the attribution in storage; the next request proves it by
  // sending it.
  server.begin(replyWith(500, {}));
  await expect(apiService.completeOnboardingMultiStep(profile)).rejects.toThrow('Request failed');
  // Also drops the record of the failed attempt, so the bodies below are those of the two later
  // calls.
  server.begin();
  await apiService.completeOnboardingMultiStep(profile);
  // Asks for the attribution too, but the success before it has cleared the store, so the field is
  // missing.
  await apiService.completeOnboarding('Ann', '', 20, null, { attachAttribution: true });

  expect(sentBodies()).toEqual([
    {
      full_name: 'Ann',
      gender: '',
      age_lower: 18,
      age_upper: 24,
      singular_attribution: { network: 'x' },
    },
    { full_name: 'Ann', gender: '', age: 20 },
  ]);
});

test('signing in sends forms without a token, and logs none', async () => {
  server.begin(replyWith(200, { success: true, token: 'custom-token', is_new_user: true }));
  // The install source "google" is stored only here and not passed to the call, yet it has to
  // appear in the form. The code is a string, so the zeros in "0042" survive.
  storage.pendingDeepLink('mirelo://home', 'google');
  const answer = await apiService.verifyOTP('+911234567890', '0042', 'mirelo://home');

  expect(answer.token).toBe('custom-token');
  const [request] = server.requests;
  expect(request?.headers.authorization).toBeUndefined();
  expect(formFields(request?.body)).toEqual([
    ['source', 'phone'],
    ['phone_number', '+911234567890'],
    ['otp', '0042'],
    ['deeplink', 'mirelo://home'],
    ['install_source', 'google'],
  ]);
  // Searches everything logged during the call as one text, so the token is found at any depth of
  // a logged object.
  expect(JSON.stringify(jest.mocked(console.log).mock.calls)).not.toContain('custom-token');
});

test('the push token is registered for this installation', async () => {
  // The empty id of the first call must leave the field out; the second call has a real one.
  mockGetAdvertisingId.mockResolvedValueOnce('').mockResolvedValueOnce('ad-id');
  await apiService.registerFCM('push-token');
  // The second form repeats the first one's `app_instance_id`, so the installation id has to
  // outlast the clearing of storage.
  storage.clearAll();
  await apiService.registerFCM('push-token');

  const [first = [], second = []] = server.requests.map(({ body }) => formFields(body));
  expect(first).toEqual([
    ['fcm_token', 'push-token'],
    ['app_instance_id', expect.stringMatching(/^[\w-]{22}$/)],
  ]);
  expect(second).toEqual([...first, ['advertising_id', 'ad-id']]);
});

test('events that the server refuses are reported in its words', async () => {
  server.begin(replyWith(400, { error_message: 'Unknown event' }));
  await expect(apiService.syncEvents(['x'])).rejects.toThrow('Unknown event');
  // No message in the body, so the fixed text is used. The single recorded request shows that a
  // 401 here leads to no second attempt.
  server.begin(replyWith(401, {}));
  await expect(apiService.syncEvents(['x'])).rejects.toThrow('Failed to register events');
  expect(server.requests).toHaveLength(1);
});

describe('uploads', () => {
  // A blob URL stands for a recorded file, and its content lets a test recognise the upload in the
  // request body.
  const recording = (content: string) => URL.createObjectURL(new Blob([content]));
  const stored = { s3_key: 'voice/1', cdn: 'https://cdn/voice/1', size: 3 };

  test('run one at a time, and a failed one does not stop the next', async () => {
    let running = 0;
    server.begin((response, request) => {
      running += 1;
      // Overlapping uploads would get a 500, so the second succeeds only if it waited. The 20 ms
      // delay keeps the first one open long enough for an overlap to show.
      const status = running > 1 || request.body.includes('first') ? 500 : 200;
      setTimeout(() => {
        running -= 1;
        replyWith(status, stored)(response, request);
      }, 20);
    });

    const first = apiService.uploadMediaFile(recording('first'));
    const second = apiService.uploadMediaFile(`file://${recording('second')}`);
    await expect(first).rejects.toThrow('Upload failed (500)');
    expect(await second).toEqual(stored);

    const [, request] = server.requests;
    expect(request?.headers['content-type']).toMatch(/^multipart\/form-data; boundary=/);
    expect(formFields(request?.body)).toEqual([
      ['raw_file', 'second'],
      ['media_extension', 'm4a'],
      ['file_type', 'audio'],
      ['acl', 'private'],
    ]);
  });

  test('of an account that has left do not go out under the next one', async () => {
    // The handler ends the session and sends no answer, so the running upload has to be rejected
    // by the change of account itself.
    server.begin(invalidateAuthSessionEpoch);
    const running = apiService.uploadMediaFile(recording('first'));
    const waiting = apiService.uploadMediaFile(recording('second'));
    await expect(running).rejects.toThrow(AccountLeftError);
    await expect(waiting).rejects.toThrow(AccountLeftError);
    // Only the running upload reached the server; the waiting one was dropped before it was sent.
    expect(server.requests).toHaveLength(1);
  });

  // A status of 200 is not enough: one answer lacks `cdn`, one has a number as its key, and one is
  // no object.
  test.each([{ s3_key: 'x' }, { s3_key: 5, cdn: 'x' }, null])(
    'the answer %j is refused',
    async (answer) => {
      server.begin(replyWith(200, answer));
      await expect(apiService.uploadMediaFile(recording('x'))).rejects.toThrow(
        'Upload response shape invalid',
      );
    },
  );
});
