/*
 * Keeps the index of cached audio files as one JSON text in storage, and works out a short hash
 * and a file extension from an address. A change reads the whole index, replaces one entry and
 * writes everything back.
 */
import * as v from 'valibot';
import { logger } from '@/platform/diagnostics/logger';
import { getItem, removeItem, setItem } from '@/platform/storage/storage';

export const cacheLog = logger.withPrefix('AudioCache');

const STORAGE_KEY = 'audio_cache_v1';

const indexSchema = v.record(
  v.string(),
  v.object({ localPath: v.string(), timestamp: v.number(), size: v.number() }),
);

/** The cached files by their addresses. `timestamp` is that of the last use. */
export type CacheMetadata = v.InferOutput<typeof indexSchema>;

export function getCacheMetadata(): CacheMetadata {
  try {
    // One entry of the wrong shape fails the whole parse, and the index then counts as empty.
    return v.parse(indexSchema, JSON.parse(getItem(STORAGE_KEY) || '{}'));
  } catch (error) {
    cacheLog.error('Error reading cache metadata:', error);
    return {};
  }
}

/** Reads and writes without a wait in between, so that no other change is lost. */
export function saveCacheEntry(url: string, entry: CacheMetadata[string] | null): void {
  // Taking the old entry out first lets a null `entry` mean removal.
  const { [url]: _replaced, ...others } = getCacheMetadata();
  try {
    setItem(STORAGE_KEY, JSON.stringify(entry ? { ...others, [url]: entry } : others));
  } catch (error) {
    cacheLog.error('Error saving cache metadata:', error);
  }
}

export function removeCacheMetadata(): void {
  removeItem(STORAGE_KEY);
}

export function hashUrl(url: string): string {
  let hash = 0;
  for (let index = 0; index < url.length; index += 1) {
    // Kept to 32 bits at each step: 'ab' gives 97, then 97 * 31 + 98 = 3105, returned as '2e9'.
    hash = (Math.imul(hash, 31) + url.charCodeAt(index)) | 0;
  }
  return Math.abs(hash).toString(36);
}

export function getFileExtension(url: string): string {
  // Only the path counts, not the query. An address without a scheme and `//` yields '.m4a'.
  const path = /^[a-z][a-z\d+.-]*:\/\/[^/?#]*([^?#]*)/i.exec(url)?.[1] ?? '';
  return /\.(m4a|mp3|aac|wav|ogg)$/i.exec(path)?.[0] ?? '.m4a';
}
