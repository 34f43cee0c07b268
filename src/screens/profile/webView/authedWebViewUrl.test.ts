import { baseUrl } from '@/config/buildConfig';
import { getItem, MMKV_KEYS, setItem, storage } from '@/platform/storage/storage';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { resolveAuthedWebViewUrl } from './authedWebViewUrl';

const mockAsk = jest.fn();
jest.mock('@/services/api/apiService', () => ({
  apiService: { getWebViewToken: (link: string) => mockAsk(link) },
}));

const OURS = 'https://ours.example/studio';
const tokenFor = async (link: string) =>
  (await resolveAuthedWebViewUrl(link)).split('#mirelo_auth=')[1];

beforeEach(async () => {
  jest.useFakeTimers();
  storage.clearAll();
  setItem(MMKV_KEYS.FIREBASE_USER_ID, 'asha');
  mockAsk.mockReset().mockResolvedValueOnce({ success: true, token: 'first/1' });
  mockAsk.mockResolvedValue({ success: true, token: 'fresh' });
  await resolveAuthedWebViewUrl(OURS);
});
afterEach(() => jest.useRealTimers());

test.each([
  ['https://me:secret@OURS.example:8443/other?a=b', 'first%2F1'],
  ['https://other.example/', 'fresh'],
  ['https://ours.example@other.example/', 'fresh'],
  ['https://other.example\\@ours.example/', 'fresh'],
  [`${baseUrl}/web-studio`, 'fresh'],
  [`${baseUrl}@ours.example/`, undefined],
  ['http://ours.example/studio', undefined],
  ['ftp://ours.example/', undefined],
  [`${OURS}#drafts`, undefined],
])('after a grant for our host, %s gets the token %s', async (link, token) => {
  expect(await tokenFor(link)).toBe(token);
  expect(mockAsk).toHaveBeenCalledTimes(token === 'fresh' ? 2 : 1);
});

test('a token serves for 55 minutes', async () => {
  jest.advanceTimersByTime(55 * 60_000 - 1);
  expect(await tokenFor(OURS)).toBe('first%2F1');
  jest.advanceTimersByTime(1);
  expect(await tokenFor(OURS)).toBe('fresh');
});

test.each([
  [MMKV_KEYS.FIREBASE_USER_ID, 'kabir'],
  [MMKV_KEYS.WEBVIEW_AUTH_TOKEN, '{"token":'],
])('the cache does not serve once %s is %s', async (key, value) => {
  setItem(key, value);
  expect(await tokenFor(OURS)).toBe('fresh');
});

test.each([
  ['a refusal', async () => ({ success: false, token: 'no' })],
  ['a failure', () => Promise.reject(new Error('timeout'))],
  [
    'a grant after the sign-out',
    async () => {
      invalidateAuthSessionEpoch();
      return { success: true, token: 'late' };
    },
  ],
])('%s opens the plain link and leaves the cache', async (_, answer) => {
  const cached = getItem(MMKV_KEYS.WEBVIEW_AUTH_TOKEN);
  mockAsk.mockImplementation(answer);
  expect(await resolveAuthedWebViewUrl('https://other.example/')).toBe('https://other.example/');
  expect(getItem(MMKV_KEYS.WEBVIEW_AUTH_TOKEN)).toBe(cached);
});
