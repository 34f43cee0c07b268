/*
 * Keeps small pieces of app state as text in the document store: the initial-launch flag, unread
 * counts and score changes. Apart from clearStorage, each exported function works through guarded,
 * so a storage failure is logged and the caller gets a fallback instead of an error. Maps are
 * saved whole as JSON and come back through readMap.
 */
import { storageLogger } from '@/platform/diagnostics/logger';
import { ASYNC_STORAGE_KEYS, documentStore } from '@/platform/storage/documentStore';
import { guarded } from './guarded';

/** Messages that the user has not seen, by the bot's slug. */
export type UnreadCounts = Readonly<Record<string, number>>;
/** The last change of a challenge's score, by the bot's id. */
export type ScoreDeltas = Readonly<Record<string, { delta: number }>>;

/**
 * Resolves even when the write failed, so a caller can't tell from it that the flag was stored.
 */
export async function setInitialLaunch(isInitial: boolean): Promise<void> {
  storageLogger.log('Setting initial launch:', isInitial);
  await guarded('Error setting initial launch:', undefined, () =>
    documentStore.setItem(ASYNC_STORAGE_KEYS.INITAL_LAUNCH, String(isInitial)),
  );
}

/** For whoever treats the first start in another way. Null: nobody has said. */
export function getInitialLaunch(): Promise<boolean | null> {
  // A failed read also gives null, the same answer as a flag that was never set.
  return guarded('Error getting initial launch:', null, async () => {
    const stored = await documentStore.getItem(ASYNC_STORAGE_KEYS.INITAL_LAUNCH);
    storageLogger.log('Getting initial launch:', stored);
    // The flag is stored as the text 'true' or 'false'; any text but 'true' reads as false.
    return stored === null ? null : stored === 'true';
  });
}

/**
 * Removes the flag instead of writing false, so that getInitialLaunch answers null again.
 */
export async function resetInitialLaunch(): Promise<void> {
  storageLogger.log('Resetting initial launch');
  await guarded('Error resetting initial launch:', undefined, () =>
    documentStore.removeItem(ASYNC_STORAGE_KEYS.INITAL_LAUNCH),
  );
}

/**
 * Replaces the stored map as a whole: a slug that is missing from counts is gone afterwards.
 */
export async function saveUnreadCounts(counts: UnreadCounts): Promise<void> {
  storageLogger.log('Saving unread counts:', counts);
  await guarded('Error saving unread counts:', undefined, () =>
    documentStore.setItem(ASYNC_STORAGE_KEYS.unreadCounts, JSON.stringify(counts)),
  );
}

export async function loadUnreadCounts(): Promise<UnreadCounts> {
  // Text that can't be parsed throws inside the guarded work, so it gives the empty map just as a
  // failed read does.
  const counts = await guarded('Error loading unread counts:', {}, () =>
    readMap<number>(ASYNC_STORAGE_KEYS.unreadCounts),
  );
  storageLogger.log('Loading unread counts:', counts);
  return counts;
}

export async function clearUnreadCounts(): Promise<void> {
  storageLogger.log('Clearing unread counts');
  await guarded('Error clearing unread counts:', undefined, () =>
    documentStore.removeItem(ASYNC_STORAGE_KEYS.unreadCounts),
  );
}

/**
 * Overwrites the former map too, so deltas has to hold every bot that should be kept.
 */
export async function saveScoreDeltaMap(deltas: ScoreDeltas): Promise<void> {
  await guarded('Error saving score delta map:', undefined, () =>
    documentStore.setItem(ASYNC_STORAGE_KEYS.scoreDeltaByBotId, JSON.stringify(deltas)),
  );
}

export function loadScoreDeltaMap(): Promise<ScoreDeltas> {
  return guarded('Error loading score delta map:', {}, () =>
    readMap<{ delta: number }>(ASYNC_STORAGE_KEYS.scoreDeltaByBotId),
  );
}

/** Empties the whole document store. Unlike the others, it lets a failure reach the caller. */
export async function clearStorage(): Promise<void> {
  await documentStore.clear();
}

/**
 * Value is the caller's word for what the matching save wrote; it isn't checked here. Nothing
 * stored gives an empty map, and a failure is left to the caller's guarded.
 */
async function readMap<Value>(key: string): Promise<Record<string, Value>> {
  const text = await documentStore.getItem(key);
  return text ? JSON.parse(text) : {};
}
