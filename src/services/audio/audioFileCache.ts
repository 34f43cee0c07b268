/*
 * Gives a playable path for an address, downloading the track when the device does not hold it. A
 * request first consults the index and the file it names, then joins or starts a download, which
 * waits for one of two places, stores the file, records it and evicts older ones. The index of
 * entries is kept by another module; the downloads under way, the waiting line and the number
 * running live here in memory. Failures in the lower functions travel up to getFile, which answers
 * with the address instead.
 */
import { files } from '@/platform/files/files';
import { formatBytes } from '@/values/formatBytes';
import {
  cacheLog,
  getCacheMetadata,
  getFileExtension,
  hashUrl,
  removeCacheMetadata,
  saveCacheEntry,
} from './audioCacheIndex';

const MAX_FILES = 1;
const MAX_SIZE = 10 * 1024 * 1024;
const CONCURRENT_DOWNLOADS = 2;
const DOWNLOAD_TIMEOUT_MS = 15_000;

const cacheDir = files.cacheFolder && `${files.cacheFolder}/audio_cache`;

/** Running or waiting, by address: two requests for one address share a download. */
const downloads = new Map<string, Promise<string>>();
/**
 * Each item resolves the promise on which one download is waiting for its place.
 */
const waiting: (() => void)[] = [];
let running = 0;

/** Keeps the track that was played last on the device. */
export const audioFileCache = {
  /** A local path, or the address itself wherever the cache cannot help. Never rejects. */
  async getFile(url: string): Promise<string> {
    if (!cacheDir) return url;
    if (url.startsWith('file://') || url.startsWith('/')) {
      cacheLog.log('Local file detected, skipping cache:', url);
      return url;
    }
    try {
      // Both awaits are needed inside the try: a promise returned as it is would reject past the
      // catch.
      return (await lookUp(url)) ?? (await sharedDownload(url));
    } catch (error) {
      cacheLog.error('Error getting file from cache:', error);
      return url;
    }
  },

  async prefetchAudioFiles(urls: readonly string[]): Promise<void> {
    cacheLog.log('Prefetching', urls.length, 'audio files');
    // Each group must end before the next begins, so five addresses go as 2, 2 and 1. A failed one
    // does not break the loop, because getFile resolves even then.
    for (let start = 0; start < urls.length; start += CONCURRENT_DOWNLOADS) {
      await Promise.all(
        urls.slice(start, start + CONCURRENT_DOWNLOADS).map(audioFileCache.getFile),
      );
    }
    cacheLog.log('Prefetch complete:', urls.length);
  },

  async clearCache(): Promise<void> {
    try {
      const names = cacheDir ? await files.list(cacheDir) : [];
      await Promise.all(names.map((name) => files.remove(`${cacheDir}/${name}`)));
      // The index goes last. If a removal fails, the entries stay, and lookUp notices those whose
      // file is gone.
      removeCacheMetadata();
      cacheLog.log('Cache cleared');
    } catch (error) {
      cacheLog.error('Error clearing cache:', error);
      throw error;
    }
  },

  async getCacheStats(): Promise<{ files: number; size: number }> {
    const entries = Object.values(getCacheMetadata());
    return { files: entries.length, size: totalSize(entries) };
  },

  formatCacheSize: formatBytes,
};

async function lookUp(url: string): Promise<string | null> {
  const entry = getCacheMetadata()[url];
  if (entry && (await files.stat(entry.localPath))) {
    cacheLog.log('Cache HIT:', url);
    // The new timestamp makes a replayed track the newest, so eviction reaches it last.
    saveCacheEntry(url, { ...entry, timestamp: Date.now() });
    return entry.localPath;
  }
  if (entry) {
    cacheLog.warn('Cached file missing, re-downloading:', url);
    saveCacheEntry(url, null);
  }
  cacheLog.log('Cache MISS:', url);
  return null;
}

/**
 * Nothing is awaited between the look into the map and the entry made in it, so two callers cannot
 * both start a download. The entry goes when the download settles, and a failed address can be
 * tried again.
 */
function sharedDownload(url: string): Promise<string> {
  const shared =
    downloads.get(url) ?? downloadWithConcurrencyLimit(url).finally(() => downloads.delete(url));
  downloads.set(url, shared);
  return shared;
}

async function downloadWithConcurrencyLimit(url: string): Promise<string> {
  if (running < CONCURRENT_DOWNLOADS) running += 1;
  else await new Promise<void>((begin) => waiting.push(begin));
  try {
    return await download(url);
  } finally {
    // The first in line takes over the place.
    const begin = waiting.shift();
    // The count stays as it is when a place changes hands. With two running and one waiting it
    // remains 2; the next to end finds the line empty and lowers it to 1.
    if (begin) begin();
    else running -= 1;
  }
}

async function download(url: string): Promise<string> {
  const localPath = `${cacheDir}/${hashUrl(url)}${getFileExtension(url)}`;
  cacheLog.log('Downloading:', url);
  try {
    const status = await files.download(url, localPath, { timeoutMs: DOWNLOAD_TIMEOUT_MS });
    // Thrown inside the try so that the body of an error reply is removed like a broken download.
    if (status !== 200) throw new Error(`Download failed with status ${status}`);
  } catch (error) {
    cacheLog.error('Download failed:', error);
    // A failed removal is only logged, so the caller still receives the error of the download
    // itself.
    await files
      .remove(localPath)
      .catch((failure) => cacheLog.error('Error cleaning up partial download:', failure));
    throw error;
  }

  const size = (await files.stat(localPath).catch(() => null))?.size ?? 0;
  if (size > MAX_SIZE) {
    await files.remove(localPath);
    return url;
  }
  // Recorded before the eviction, which counts entries from the index and has to see the new one.
  saveCacheEntry(url, { localPath, timestamp: Date.now(), size });
  cacheLog.log('Downloaded and cached:', localPath, `(${formatBytes(size)})`);
  await evictOldEntries();
  return localPath;
}

async function evictOldEntries(): Promise<void> {
  const kept = Object.entries(getCacheMetadata())
    .map(([url, entry]) => ({ url, ...entry }))
    .sort((one, other) => one.timestamp - other.timestamp);
  // The list is a copy that gets shorter even when a deletion fails, so the loop ends. With
  // timestamps 100 and 200, the entry of 100 goes and the other stays if it fits the size.
  while (kept.length > MAX_FILES || totalSize(kept) > MAX_SIZE) {
    const oldest = kept.shift();
    if (oldest) await deleteCacheEntry(oldest.url, oldest.localPath);
  }
}

async function deleteCacheEntry(url: string, localPath: string): Promise<void> {
  try {
    // The file goes before its entry: if the removal fails, the entry remains and a later eviction
    // tries again.
    await files.remove(localPath);
    saveCacheEntry(url, null);
    cacheLog.log('Deleted cached file:', localPath);
  } catch (error) {
    cacheLog.error('Error deleting cache entry:', error);
  }
}

function totalSize(entries: readonly { size: number }[]): number {
  return entries.reduce((sum, { size }) => sum + size, 0);
}
