/*
 * Tests the cache on files kept in a map from path to content, where the content is the address
 * that was downloaded. A picture is thus recognised by its address, and a path left in the map is
 * a file left behind.
 */
import { files } from '@/platform/files/files';
import { storage } from '@/platform/storage/storage';
import { cleanupOldAvatars, fetchAndCacheAvatar, getCachedAvatarPath } from './avatarCache';

jest.mock('@/platform/files/files', () => {
  const contents = new Map<string, string>();
  return {
    files: {
      contents,
      cacheFolder: '/cache',
      stat: async (path: string) => (contents.has(path) ? { size: 1, modifiedAt: 0 } : null),
      remove: async (path: string) => void contents.delete(path),
      async move(from: string, to: string) {
        contents.set(to, contents.get(from) ?? '');
        contents.delete(from);
      },
      async download(url: string, path: string) {
        contents.set(path, url);
        // The content is written even for a 404, so that there is a part file which the cache has
        // to remove.
        return url.includes('missing') ? 404 : 200;
      },
    },
  };
});

const { contents } = files as unknown as { contents: Map<string, string> };
const pictureShownFor = async (url: string, chat: string) => {
  const uri = await getCachedAvatarPath(url, chat);
  return uri && contents.get(uri.replace('file://', ''));
};

beforeEach(() => {
  contents.clear();
  storage.clearAll();
});

test('chats whose characters look the same share a file, until one of them changes', async () => {
  await fetchAndCacheAvatar('face', 'kabir');
  // Nothing was downloaded for twin; the lookup by address finds kabir's file and records it for
  // twin as well.
  expect(await pictureShownFor('face', 'twin')).toBe('face');

  await fetchAndCacheAvatar('new face', 'kabir');
  expect(await pictureShownFor('new face', 'kabir')).toBe('new face');
  // The file at that path now holds the new face, so twin's record for the old address had to go.
  expect(await pictureShownFor('face', 'twin')).toBeNull();
});

test('a failed download leaves the picture as it is, and nothing behind', async () => {
  await fetchAndCacheAvatar('face', 'kabir');
  expect(await fetchAndCacheAvatar('missing', 'kabir')).toBeNull();
  expect(await pictureShownFor('face', 'kabir')).toBe('face');
  expect([...contents.keys()]).toEqual(['/cache/notification_avatar_kabir.jpg']);
});

test.each(['../kabir', 'a\\b', '..'])('%j names no file', async (identifier) => {
  expect(await fetchAndCacheAvatar('face', identifier)).toBeNull();
  expect(contents.size).toBe(0);
});

test('the five pictures that were used last survive', async () => {
  jest.useFakeTimers({ now: 0 });
  for (const chat of ['a', 'b', 'c', 'd', 'e', 'f', 'g']) {
    jest.advanceTimersByTime(1000);
    await fetchAndCacheAvatar(`face of ${chat}`, chat);
  }
  jest.advanceTimersByTime(1000);
  // The downloads were recorded at 1000 to 7000, one for each chat. This use moves a from 1000 to
  // 8000, which leaves b and c as the oldest.
  await getCachedAvatarPath('face of a', 'a');
  await cleanupOldAvatars();
  jest.useRealTimers();

  const left = [...contents.values()].map((face) => face.at(-1)).sort();
  expect(left).toEqual(['a', 'd', 'e', 'f', 'g']);
});
