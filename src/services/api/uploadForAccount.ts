/*
 * Ties one file upload to the account that began it: a time limit and a sign-out both abort the
 * same controller, and a last account check tells them apart.
 */
import { type FileUpload, type UploadResponse, uploadFile } from '@/platform/files/fileUpload';
import type { AccountScope } from '@/services/session/accountScope';

/** An upload that breaks off after `timeoutMs`, or with an `AccountLeftError` at a sign-out. */
export async function uploadForAccount(
  account: AccountScope,
  upload: Omit<FileUpload, 'signal'>,
  timeoutMs?: number,
): Promise<UploadResponse> {
  account.assertCurrent();
  const control = new AbortController();
  const abort = () => control.abort();
  const stopWatching = account.onLeave(abort);
  const timer = timeoutMs === undefined ? undefined : setTimeout(abort, timeoutMs);
  try {
    return await uploadFile({ ...upload, signal: control.signal });
  } finally {
    clearTimeout(timer);
    stopWatching();
    // Comes after the clean-up because it may throw. A throw in `finally` replaces the result, so
    // after a sign-out even a finished upload ends in an `AccountLeftError`; after a timeout the
    // upload's own error stands.
    account.assertCurrent();
  }
}
