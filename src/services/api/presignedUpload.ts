import { logger } from '@/platform/diagnostics/logger';
import { accountScope } from '@/services/session/accountScope';
import { ApiError } from './ApiError';
import { uploadForAccount } from './uploadForAccount';

/** The backend's leave to put one file into the object store. */
export interface PresignedForm {
  url: string;
  fields: Readonly<Record<string, string>>;
}

interface UploadClient {
  /** Begins the message of a failure: "Avatar" gives "Avatar upload failed". */
  subject: string;
  logPrefix: string;
  /**
   * With a limit, an upload that gets no answer fails with an `ApiError` of status 0. Without one
   * it waits as long as the platform does, and fails with the platform's error.
   */
  timeoutMs?: number;
}

/**
 * An area's upload straight to the object store. The form is its only credential. An error status
 * fails with an `ApiError`, a sign-out with an `AccountLeftError`.
 */
export function createPresignedUpload({ subject, logPrefix, timeoutMs }: UploadClient) {
  const log = logger.withPrefix(logPrefix);
  const failure = (status: number, detail: unknown) => {
    log.error(`S3 ${subject.toLowerCase()} upload failed (${status || 'network/timeout'})`, detail);
    return new ApiError(`${subject} upload failed`, status);
  };

  return async function putObject(
    { url, fields }: PresignedForm,
    uri: string,
    mimeType: string,
    filename: string,
  ): Promise<void> {
    const account = accountScope();
    // An object store ignores whatever follows the file.
    const upload = { url, fieldsBefore: fields, file: { field: 'file', uri, filename, mimeType } };
    const { status, text } = await uploadForAccount(account, upload, timeoutMs).catch((error) => {
      throw timeoutMs !== undefined && account.isCurrent() ? failure(0, error) : error;
    });
    if (status < 200 || status > 299) throw failure(status, text);
  };
}
