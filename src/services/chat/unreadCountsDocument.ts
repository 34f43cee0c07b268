import { chatLogger } from '@/platform/diagnostics/logger';
import { Timer } from '@/platform/lifecycle/Timer';
import {
  clearUnreadCounts,
  saveUnreadCounts,
  type UnreadCounts,
} from '@/services/userConfig/localDocuments';

const SAVE_DELAY_MS = 500;

const saveTimer = new Timer();
let lastWrite = Promise.resolve();

/** A burst of messages costs one write. */
export function debouncedSaveUnreadCounts(counts: UnreadCounts): void {
  saveTimer.start(SAVE_DELAY_MS, () =>
    afterLastWrite(async () => {
      await saveUnreadCounts(counts);
      chatLogger.log('Debounced save completed for unread counts');
    }),
  );
}

/** No save that waits or runs can bring the counts back. */
export function removeSavedUnreadCounts(): void {
  saveTimer.stop();
  afterLastWrite(clearUnreadCounts);
}

/** The documents log their own failures and never reject. */
function afterLastWrite(write: () => Promise<void>): void {
  lastWrite = lastWrite.then(write);
}
