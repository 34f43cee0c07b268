/*
 * Runs the whole sync against a pretend disk, network and native module, and checks what it leaves
 * behind: the plan, the files in the folder and the time stamp that holds back the next request.
 * The modules for the manifest, the campaign and the assets are the real ones; the API call and
 * the file functions are replaced. Each test sets up the disk and the served manifest, runs the
 * sync and looks at the outcome. Time is frozen, so that stamps and clock skew can be compared
 * exactly.
 */
import { nativeSplash } from '@/platform/launchScreen/nativeSplash';
import { getItem, MMKV_KEYS, setItem, storage } from '@/platform/storage/storage';
import { apiFetch } from '@/services/api/apiFetch';
import { syncSplashCampaign } from './splashCampaign';

/**
 * Path to "digest size", such as "abc 1000"; the file mock splits the two at the space. The mock
 * prefix lets Jest's hoisted factories refer to it, and they touch it inside functions alone,
 * since the factories can run before this line does.
 */
const mockDisk = new Map<string, string>();
/** What the network serves: the digest and size of each address. */
const mockWeb = new Map<string, { status?: number; sha256: string; size: number }>();

jest.mock('@/services/api/apiFetch', () => ({ apiFetch: jest.fn() }));
jest.mock('@/platform/files/files', () => ({
  files: {
    stat: async (path: string) =>
      mockDisk.has(path) ? { size: Number(mockDisk.get(path)?.split(' ')[1]) } : null,
    list: async (folder: string) =>
      [...mockDisk.keys()]
        .filter((path) => path.startsWith(`${folder}/`))
        .map((path) => path.slice(folder.length + 1)),
    remove: async (path: string) => void mockDisk.delete(path),
    async move(from: string, to: string) {
      mockDisk.set(to, mockDisk.get(from) ?? '');
      mockDisk.delete(from);
    },
    async download(url: string, path: string) {
      const {
        status = 200,
        sha256,
        size,
      } = mockWeb.get(url) ?? { status: 404, sha256: '', size: 0 };
      // A 204 still leaves a file behind, so the test also shows that the temporary file is
      // removed after a refused status. A 404 or 500 writes nothing.
      if (status < 300) mockDisk.set(path, `${sha256} ${size}`);
      return status;
    },
    sha256: async (path: string) => mockDisk.get(path)?.split(' ')[0],
  },
}));

const NOW = Date.parse('2026-03-01T12:00:00Z');
const HOUR = 3_600_000;

const setPlan = jest.spyOn(nativeSplash, 'setPlan');
const clearPlan = jest.spyOn(nativeSplash, 'clearPlan');

const digest = (letter: string) => letter.repeat(64);
const image = (
  letter: string,
  served: { status?: number; sha256?: string; size?: number } = {},
) => {
  // By default the network serves just what the manifest promises; an override makes the two
  // differ, as with a wrong digest or size.
  const url = `https://cdn.test/${letter}.webp`;
  mockWeb.set(url, { sha256: digest(letter), size: 1000, ...served });
  return { url, sha256: digest(letter) };
};
/**
 * Sixteen letters are enough, because the file name takes the first 16 characters of the digest.
 */
const fileOf = (letter: string) => `/splash/splash_${letter.repeat(16)}.webp`;

function serve(campaign: object | null, server_time = new Date(NOW).toISOString()) {
  // The default window lies around the frozen time, so a test names just the part it changes. A
  // null campaign stays null.
  const window = { mode: 'replace', starts_at: '2026-02-01', ends_at: '2026-04-01', images: [] };
  jest
    .mocked(apiFetch)
    .mockResolvedValue({ server_time, campaign: campaign && { ...window, ...campaign } });
}

/**
 * Gives 0 when nothing is stored, which the last test relies on.
 */
const stamp = () => Number(getItem(MMKV_KEYS.SPLASH_MANIFEST_SYNCED_AT));

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  jest.clearAllMocks();
  jest.spyOn(nativeSplash, 'isSplashCapable').mockResolvedValue(true);
  jest.spyOn(nativeSplash, 'getAssetDir').mockResolvedValue('/splash');
  // Set again for each test, because clearAllMocks forgets the calls but keeps a result such as
  // the false of the last test.
  setPlan.mockResolvedValue(true);
  clearPlan.mockResolvedValue(true);
  // A stamp left by an earlier test would lie within the 15-minute gap and stop the next sync
  // before it asks.
  storage.clearAll();
  mockDisk.clear();
  mockWeb.clear();
});
afterEach(() => jest.useRealTimers());

test('leaves a plan with the pictures that are what the manifest promised, and only them', async () => {
  // The network answers 500 for this picture, so it can reach the plan only by way of the file
  // already on disk.
  mockDisk.set(fileOf('a'), 'kept 2000');
  mockDisk.set('/splash/splash_old.webp', 'old 1');
  mockDisk.set('/splash/splash_old.webp.tmp', 'old 1');
  serve({
    images: [
      image('a', { status: 500 }),
      image('b', { sha256: digest('0') }),
      { ...image('c'), sha256: ` ${digest('C')} ` },
      image('d', { size: 256_001 }),
      image('e', { size: 0 }),
      image('f', { size: 256_000 }),
      { ...image('1'), url: 'http://cdn.test/1.webp' },
      { ...image('2'), sha256: 'abc' },
      image('3', { status: 204 }),
    ],
  });
  await syncSplashCampaign();

  // "c" passes although its digest is in capitals and padded with spaces, and "f" has exactly the
  // largest size allowed. The others each break one rule.
  const imagePaths = ['a', 'c', 'f'].map(fileOf);
  expect(setPlan).toHaveBeenCalledWith({
    mode: 'replace',
    imagePaths,
    startsAtMs: Date.parse('2026-02-01'),
    endsAtMs: Date.parse('2026-04-01'),
    syncedAtMs: NOW,
    clockSkewMs: 0,
  });
  expect([...mockDisk.keys()].sort()).toEqual([...imagePaths].sort());
  expect(stamp()).toBe(NOW);
});

test('takes no more pictures than the limits allow', async () => {
  const letters = [...'0123456789abcdef'].map((letter) => image(letter));
  serve({ images: letters });
  await syncSplashCampaign();
  expect(setPlan.mock.calls[0]?.[0]).toHaveProperty('imagePaths.length', 15);

  // Without this the stamp of the first sync would make the second one skip.
  storage.clearAll();
  // The first picture alone uses up the 5 MiB budget, so the loop stops before the second.
  mockDisk.set(fileOf('0'), `cached ${5 * 1024 * 1024}`);
  await syncSplashCampaign();
  expect(setPlan.mock.calls[1]?.[0]).toHaveProperty('imagePaths', [fileOf('0')]);
});

// The edges count as refusals: an end equal to the present is over, and a start equal to the
// default end leaves no window.
test.each([
  ['no campaign', null],
  ['one that is over', { ends_at: new Date(NOW).toISOString() }],
  ['one that ends as it begins', { starts_at: '2026-04-01' }],
  ['one without a date', { starts_at: 'soon' }],
])('%s clears the plan and its pictures', async (_case, campaign) => {
  mockDisk.set(fileOf('a'), 'old 1');
  serve(campaign);
  await syncSplashCampaign();
  expect(clearPlan).toHaveBeenCalled();
  expect(setPlan).not.toHaveBeenCalled();
  expect(mockDisk.size).toBe(0);
  expect(stamp()).toBe(NOW);
});

test('a campaign is prepared before it begins', async () => {
  serve({ starts_at: '2026-03-02', images: [image('a')] });
  await syncSplashCampaign();
  expect(setPlan.mock.calls[0]?.[0]).toMatchObject({ imagePaths: [fileOf('a')] });
});

// Exactly 48 hours is still accepted. Beyond that the old plan is left alone, yet the stamp is
// renewed, so the next request waits.
test.each([
  [48 * HOUR, true],
  [48 * HOUR + 1, false],
  [-48 * HOUR - 1, false],
])('a clock that is %d ms off: plans %s', async (skewMs, isPlanned) => {
  serve({}, new Date(NOW + skewMs).toISOString());
  await syncSplashCampaign();
  expect(setPlan).toHaveBeenCalledTimes(isPlanned ? 1 : 0);
  expect(clearPlan).not.toHaveBeenCalled();
  expect(stamp()).toBe(NOW);
});

// The gap is 900,000 ms: one millisecond less does not ask, and the exact value does.
test.each([
  ['never', '', true],
  ['unreadable', 'yesterday', true],
  ['too recently', String(NOW - 899_999), false],
  ['long enough ago', String(NOW - 900_000), true],
  ['in the future', String(NOW + 1), true],
])('last asked %s: asks %s', async (_case, lastSync, isAsked) => {
  setItem(MMKV_KEYS.SPLASH_MANIFEST_SYNCED_AT, lastSync);
  serve(null);
  await syncSplashCampaign();
  expect(apiFetch).toHaveBeenCalledTimes(isAsked ? 1 : 0);
});

// A refused plan, a body without a campaign key and a failed request each leave no stamp, so each
// following sync asks again, and the picture already fetched survives.
test('what went wrong is tried again at the next start', async () => {
  serve({ images: [image('a')] });
  setPlan.mockResolvedValue(false);
  await syncSplashCampaign();
  expect(mockDisk.has(fileOf('a'))).toBe(true);

  jest.mocked(apiFetch).mockResolvedValue({ server_time: 'now' });
  await syncSplashCampaign();
  jest.mocked(apiFetch).mockRejectedValue(new Error('offline'));
  await syncSplashCampaign();
  expect(stamp()).toBe(0);
  expect(mockDisk.has(fileOf('a'))).toBe(true);
});
