import { removeRecordingFile } from '@/platform/audio/recordingFile';
import { logger } from '@/platform/diagnostics/logger';

/** Never rejects. In a browser nothing can play from the path afterwards. */
export async function deleteAudioFile(path: string): Promise<void> {
  try {
    if (await removeRecordingFile(path)) logger.log('Deleted audio file:', path);
  } catch (error) {
    logger.error('Error deleting audio file:', error);
  }
}
