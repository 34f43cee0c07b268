/*
 * Looks after the folder of voice recordings: it names files, creates the folder, and deletes what
 * has grown too old or too much. Nothing is remembered between calls; each clean-up or count lists
 * the folder anew. Bulk deletions go through deleteAudioFile, which logs a failure and carries on,
 * so one stubborn file does not keep the others from being deleted.
 */
import {
  createRecordingFolder,
  listRecordingFiles,
  type RecordingFile,
  removeRecordingFile,
} from '@/platform/audio/recordingFile';
import { logger } from '@/platform/diagnostics/logger';
import { AUDIO_CONFIG, AUDIO_PATHS } from './audioConfig';

const FOLDER = AUDIO_PATHS.tempRecordings;
const MAX_AGE_MS = 24 * 60 * 60 * 1000;
const MAX_FOLDER_BYTES = 10 * 1024 * 1024;

export function generateRecordingFilename(): string {
  return `voice_message_${Date.now()}.${AUDIO_CONFIG.container}`;
}

export function getRecordingPath(name: string): string {
  return `${FOLDER}/${name}`;
}

/** The one operation here that rejects. */
export async function ensureRecordingDirectoryExists(): Promise<void> {
  try {
    if (await createRecordingFolder(FOLDER)) logger.log('Created voice recordings directory');
  } catch (error) {
    logger.error('Error creating recording directory:', error);
    throw error;
  }
}

/** In a browser nothing can play from the path afterwards. */
export async function deleteAudioFile(path: string): Promise<void> {
  try {
    if (await removeRecordingFile(path)) logger.log('Deleted audio file:', path);
  } catch (error) {
    logger.error('Error deleting audio file:', error);
  }
}

/** Deletes what is older than a day, and then the oldest until the rest fits the folder's limit. */
export async function cleanupOldRecordings(): Promise<void> {
  try {
    const surplus = surplusOf(await listRecordingFiles(FOLDER), Date.now());
    await deleteAll(surplus);
    if (surplus.length > 0) logger.log(`Cleaned up ${surplus.length} old audio files`);
  } catch (error) {
    logger.error('Error cleaning up old recordings:', error);
  }
}

export async function clearAllRecordings(): Promise<void> {
  try {
    await deleteAll(await listRecordingFiles(FOLDER));
    logger.log('Cleared all audio recordings');
  } catch (error) {
    logger.error('Error clearing all recordings:', error);
  }
}

/** In bytes. */
export async function getTotalCacheSize(): Promise<number> {
  try {
    return sizeOf(await listRecordingFiles(FOLDER));
  } catch (error) {
    logger.error('Error getting cache size:', error);
    // A folder that cannot be read counts as empty.
    return 0;
  }
}

/**
 * Weighs each recording together with all newer ones. For 1, 1, 4 and 6 MiB, oldest first, the
 * sums are 12, 11, 10 and 6, so the first two go. A recording of exactly 24 hours stays, while a
 * newest one that is over the limit by itself goes too.
 */
function surplusOf(recordings: RecordingFile[], now: number): RecordingFile[] {
  // Sorts a copy, as sort would reorder the caller's array.
  const oldestFirst = [...recordings].sort((a, b) => a.modifiedAt - b.modifiedAt);
  return oldestFirst.filter(
    ({ modifiedAt }, index) =>
      now - modifiedAt > MAX_AGE_MS || sizeOf(oldestFirst.slice(index)) > MAX_FOLDER_BYTES,
  );
}

function sizeOf(recordings: RecordingFile[]): number {
  return recordings.reduce((sum, { size }) => sum + size, 0);
}

function deleteAll(recordings: RecordingFile[]) {
  return Promise.all(recordings.map(({ path }) => deleteAudioFile(path)));
}
