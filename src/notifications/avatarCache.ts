/*
 * Keeps downloaded avatars in the cache folder and remembers them in the key-value store: a
 * metadata record under each identifier, plus an index that lists the identifiers. A lookup
 * searches the records by address, checks that the file exists and records the use. A download
 * writes to a part file, moves it into place and then updates the records. Several records can
 * point at one file, so a changed picture must take the stale ones with it. Cleanup sorts the
 * records by last use and works on the oldest beyond five.
 */
import { notificationLogger } from '@/platform/diagnostics/logger';
import { files } from '@/platform/files/files';
import { getItem, removeItem, setItem, storage } from '@/platform/storage/storage';

/*
 * The pictures of characters in notifications: one file for each chat. Chats whose characters look
 * the same share a file.
 */

export interface AvatarMetadata {
  url: string;
  filePath: string;
  /** Of the last use, in milliseconds since the epoch. */
  timestamp: number;
}

interface AvatarEntry {
  identifier: string;
  metadata: AvatarMetadata;
}

const INDEX_KEY = 'notification_avatar_index';
const BACKFILLED_KEY = 'notification_avatar_index_backfilled';
const METADATA_PREFIX = 'notification_avatar_meta_';

const KEPT_AVATARS = 5;
const FRESH_FOR_MS = 60 * 60_000;
const DOWNLOAD_TIMEOUT_MS = 30_000;

/** Nothing when there is no picture yet. Where the app has no files, the address itself serves. */
export async function getCachedAvatarPath(url: string, identifier: string): Promise<string | null> {
  if (!url || files.cacheFolder === null) return url;
  try {
    // Records of all chats are tried first, so a file fetched for another chat serves here too.
    // The chat's own record comes second and has an age limit.
    const filePath =
      (await findExistingAvatarByUrl(url))?.metadata.filePath ??
      (await findOwnAvatar(url, identifier));
    if (!filePath) return null;
    // Refreshes the time that cleanup sorts by, and gives this chat a record even when the file
    // was fetched for another.
    setCachedAvatarMetadata(identifier, { url, filePath, timestamp: Date.now() });
    return toUri(filePath);
  } catch (error) {
    notificationLogger.error('Error resolving cached avatar:', error);
    return null;
  }
}

export async function fetchAndCacheAvatar(url: string, identifier: string): Promise<string | null> {
  if (files.cacheFolder === null || !isFileName(identifier)) return null;
  const filePath = `${files.cacheFolder}/notification_avatar_${identifier}.jpg`;
  downloads += 1;
  // For kabir, the first download goes to notification_avatar_kabir.jpg.1.part. The finished file
  // is touched by the move alone, so a failed download leaves the old picture in place.
  const partPath = `${filePath}.${downloads}.part`;
  try {
    const status = await files.download(url, partPath, { timeoutMs: DOWNLOAD_TIMEOUT_MS });
    if (status !== 200) return null;
    await files.move(partPath, filePath);
    // Must follow the move: until then the file still holds what the other records say. This
    // chat's own old record goes as well, and the next line writes it anew.
    forgetOtherPicturesIn(filePath, url);
    setCachedAvatarMetadata(identifier, { url, filePath, timestamp: Date.now() });
    return toUri(filePath);
  } catch (error) {
    notificationLogger.error('Error downloading avatar:', error);
    return null;
  } finally {
    // Runs after a successful move too, when the part file is already gone. A rejection here must
    // not replace the result.
    await files.remove(partPath).catch(() => {});
  }
}

/** Two downloads for one chat must not write into the same file. */
let downloads = 0;

/** Keeps the pictures that were used last. Never rejects. */
export async function cleanupOldAvatars(): Promise<void> {
  try {
    const oldestFirst = getAllCachedAvatarMetadata().sort(
      (one, other) => one.metadata.timestamp - other.metadata.timestamp,
    );
    // Seven records give slice(0, 2), the two oldest. With three, the end would be -2 and count
    // from the back, hence the lower bound of 0.
    const surplus = oldestFirst.slice(0, Math.max(0, oldestFirst.length - KEPT_AVATARS));
    if (surplus.length === 0) return;
    notificationLogger.log('Avatars to remove:', surplus.length);

    let removed = 0;
    for (const { identifier, metadata } of surplus) {
      try {
        // File first, record second: if the removal fails, the record stays and a later cleanup
        // can try again. The inner catch lets the loop go on with the others.
        await files.remove(metadata.filePath);
        removeCachedAvatarMetadata(identifier);
        removed += 1;
      } catch (error) {
        notificationLogger.error('Error cleaning up avatar:', identifier, error);
      }
    }
    if (removed > 0) notificationLogger.log('Avatars removed:', removed);
  } catch (error) {
    notificationLogger.error('Error during LRU avatar cleanup:', error);
  }
}

async function findExistingAvatarByUrl(url: string): Promise<AvatarEntry | null> {
  for (const entry of getAllCachedAvatarMetadata()) {
    // A record whose file has vanished is passed over, and the search goes on to the next one with
    // the same address.
    if (entry.metadata.url === url && (await files.stat(entry.metadata.filePath))) return entry;
  }
  return null;
}

async function findOwnAvatar(url: string, identifier: string): Promise<string | null> {
  const metadata = getCachedAvatarMetadata(identifier);
  if (metadata?.url !== url) return null;
  const status = await files.stat(metadata.filePath);
  // A file that is exactly an hour old no longer counts.
  return status && Date.now() - status.modifiedAt < FRESH_FOR_MS ? metadata.filePath : null;
}

/** The file has a new picture, which is not the one that these entries are for. */
function forgetOtherPicturesIn(filePath: string, url: string): void {
  for (const { identifier, metadata } of getAllCachedAvatarMetadata()) {
    if (metadata.filePath === filePath && metadata.url !== url) {
      removeCachedAvatarMetadata(identifier);
    }
  }
}

function getAllCachedAvatarMetadata(): AvatarEntry[] {
  backfillAvatarIndexOnce();
  return getAvatarIndex().flatMap((identifier) => {
    const metadata = getCachedAvatarMetadata(identifier);
    return metadata ? [{ identifier, metadata }] : [];
  });
}

function getCachedAvatarMetadata(identifier: string): AvatarMetadata | null {
  try {
    return JSON.parse(getItem(METADATA_PREFIX + identifier) ?? 'null');
  } catch (error) {
    notificationLogger.error('Error parsing avatar metadata:', error);
    return null;
  }
}

function setCachedAvatarMetadata(identifier: string, metadata: AvatarMetadata): void {
  setItem(METADATA_PREFIX + identifier, JSON.stringify(metadata));
  addToAvatarIndex(identifier);
}

function removeCachedAvatarMetadata(identifier: string): void {
  removeItem(METADATA_PREFIX + identifier);
  removeFromAvatarIndex(identifier);
}

/** Spares the search through every key of the store. */
function getAvatarIndex(): string[] {
  try {
    const index: unknown = JSON.parse(getItem(INDEX_KEY) ?? 'null');
    return Array.isArray(index) ? index.filter((entry) => typeof entry === 'string') : [];
  } catch (error) {
    notificationLogger.error('Error reading avatar index:', error);
    return [];
  }
}

function addToAvatarIndex(identifier: string): void {
  // The index is read and written back without an await in between, so lookups that overlap cannot
  // lose each other's additions.
  const index = getAvatarIndex();
  if (!index.includes(identifier)) setAvatarIndex([...index, identifier]);
}

function removeFromAvatarIndex(identifier: string): void {
  setAvatarIndex(getAvatarIndex().filter((entry) => entry !== identifier));
}

function setAvatarIndex(index: readonly string[]): void {
  setItem(INDEX_KEY, JSON.stringify(index));
}

/** Versions without an index have left pictures behind. */
function backfillAvatarIndexOnce(): void {
  try {
    if (storage.getBoolean(BACKFILLED_KEY)) return;
    const stored = storage
      .getAllKeys()
      .filter((key) => key.startsWith(METADATA_PREFIX))
      .map((key) => key.slice(METADATA_PREFIX.length));
    // The union keeps what the index already has. The flag is written last, so if something throws
    // before it, the next call searches again.
    setAvatarIndex([...new Set([...getAvatarIndex(), ...stored])]);
    setItem(BACKFILLED_KEY, true);
  } catch (error) {
    notificationLogger.error('Error backfilling avatar index:', error);
  }
}

/** Identifiers come with push messages; one must not lead out of the folder. */
function isFileName(identifier: string): boolean {
  // '../kabir' and 'a\b' fail on their separators; '..' has none and needs a comparison of its
  // own. 'a..b' passes.
  return !/[/\\]/.test(identifier) && identifier !== '.' && identifier !== '..';
}

const toUri = (filePath: string) => `file://${filePath}`;
