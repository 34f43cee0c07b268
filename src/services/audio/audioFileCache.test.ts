/*
 * Runs the audio cache against a file system that is only a map from path to size, and a download
 * that writes into that map. Each test sets the reply with serve, asks for addresses, and then
 * looks at the remaining files and at the addresses that were downloaded.
 */
import { files } from '@/platform/files/files';
import { setItem } from '@/platform/storage/storage';
import { getFileExtension, hashUrl } from './audioCacheIndex';
import { audioFileCache } from './audioFileCache';

/**
 * Jest lifts the mock below above the imports and lets its factory use outside variables only when
 * their names begin with "mock".
 */
const mockSizes = new Map<string, number>();
jest.mock('@/platform/files/files', () => ({
  files: {
    cacheFolder: '/cache',
    stat: async (path: string) => (mockSizes.has(path) ? { size: mockSizes.get(path) } : null),
    list: async () => [...mockSizes.keys()].map((path) => path.split('/').at(-1)),
    remove: async (path: string) => mockSizes.delete(path),
    download: jest.fn(),
  },
}));

const { getFile, getCacheStats, clearCache } = audioFileCache;
const download = jest.mocked(files.download);
const [A, B, C] = ['https://cdn.test/a.mp3', 'https://cdn.test/b.mp3', 'https://cdn.test/c.mp3'];
const downloaded = () => download.mock.calls.map(([url]) => url);

function serve(status: number, size: number, ready?: Promise<void>) {
  download.mockImplementation(async (_url, path) => {
    await ready;
    mockSizes.set(path, size);
    return status;
  });
}

beforeEach(async () => {
  // The cache's index outlives a test, so it is emptied along with the files; otherwise a track
  // kept by one test would be a hit in the next.
  await clearCache();
  download.mockReset();
  serve(200, 1536);
});

test.each([
  ['abc', '22ci', '.m4a'],
  ['https://cdn.test/a.MP3?as=.wav', expect.stringMatching(/^[a-z\d]+$/), '.MP3'],
  ['', '0', '.m4a'],
])('the file of "%s"', (url, hash, extension) => {
  expect([hashUrl(url), getFileExtension(url)]).toEqual([hash, extension]);
});

test('only the last track stays, and one whose file has gone is fetched again', async () => {
  const path = await getFile(A);
  expect(await getFile(A)).toBe(path);
  await getFile(B);
  await getFile(A);
  expect([...mockSizes.keys()]).toEqual([path]);
  mockSizes.clear();
  await getFile(A);
  // The second request for A is a hit and adds nothing. B pushes A out, so A is fetched again, and
  // once more after its file vanished while its entry stayed.
  expect(downloaded()).toEqual([A, B, A, A]);
  expect(await getCacheStats()).toEqual({ files: 1, size: 1536 });
});

test.each([
  ['a failed download', 404, 10],
  ['a file over 10 MiB', 200, 10 * 1024 * 1024 + 1],
])('%s plays from its address and leaves no file', async (_name, status, size) => {
  serve(status, size);
  expect(await getFile(A)).toBe(A);
  expect(mockSizes.size).toBe(0);
});

test('a local file is left alone, and an unreadable document counts as empty', async () => {
  setItem('audio_cache_v1', `{"${A}": null}`);
  expect(await getFile('/recordings/voice.m4a')).toBe('/recordings/voice.m4a');
  expect(await getFile(A)).toMatch(/^\/cache\/audio_cache\//);
  expect(downloaded()).toEqual([A]);
});

test('two downloads run at a time, and one serves all who ask for its address', async () => {
  jest.useFakeTimers();
  serve(200, 1, new Promise((resolve) => setTimeout(resolve, 100)));
  const asked = Promise.all([A, A, B, C].map(getFile));
  await jest.advanceTimersByTimeAsync(99);
  // The two requests for A share one place and B takes the other, so C has to wait.
  expect(downloaded()).toEqual([A, B]);
  await jest.advanceTimersByTimeAsync(1);
  await asked;
  // All downloads wait for the same promise. It has resolved by the time C begins, so C ends
  // without another step of the clock.
  expect(downloaded()).toEqual([A, B, C]);
  jest.useRealTimers();
});
