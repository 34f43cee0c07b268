/*
 * Uploads voice recordings and studio pictures to the backend as multipart forms. Both exported
 * calls describe their file and pass it to `enqueue`, which chains it onto the shared promise
 * `uploadsDone`. When its turn comes, `sendFile` checks the account, gets the headers, uploads the
 * file and checks the shape of the answer.
 */
import { apiLogger } from '@/platform/diagnostics/logger';
import { type AccountScope, accountScope } from '@/services/session/accountScope';
import { API_ENDPOINTS, buildUrl } from './endpoints';
import { imageExtensionFor, imageMimeFor } from './imageTypes';
import { getAuthHeaders } from './requestHeaders';
import { uploadForAccount } from './uploadForAccount';

export interface UploadAnswer {
  s3_key: string;
  /** The address from which the file can be loaded. */
  cdn: string;
}

interface UploadDescriptor {
  filename: string;
  mimeType: string;
  mediaExtension: string;
  fileType: 'audio' | 'image';
  acl: 'private' | 'public';
}

/** Settles when every upload requested so far is over: uploads run one at a time, in order. */
let uploadsDone: Promise<unknown> = Promise.resolve();

/** Uploads a voice recording. */
export async function uploadMediaFile(filePath: string): Promise<UploadAnswer> {
  return enqueue(filePath, {
    filename: `voice_message_${Date.now()}.m4a`,
    mimeType: 'audio/m4a',
    mediaExtension: 'm4a',
    fileType: 'audio',
    acl: 'private',
  });
}

/** For pictures in the studio beside the cover. */
export async function uploadImageFile(filePath: string): Promise<UploadAnswer> {
  const extension = imageExtensionFor(filePath);
  return enqueue(filePath, {
    filename: `studio_image_${Date.now()}.${extension}`,
    mimeType: imageMimeFor(extension),
    mediaExtension: extension,
    fileType: 'image',
    acl: 'public',
  });
}

function enqueue(filePath: string, descriptor: UploadDescriptor): Promise<UploadAnswer> {
  // Taken when the upload is requested, not when its turn comes. A file that waited through a
  // sign-out is then refused, not sent for the next user.
  const account = accountScope();
  const upload = uploadsDone.then(() => sendFile(account, filePath, descriptor));
  // The chain keeps a promise that cannot reject, or one failed upload would make `then` skip all
  // later ones. The caller still gets `upload` with its failure.
  uploadsDone = upload.catch(() => undefined);
  return upload;
}

async function sendFile(
  account: AccountScope,
  filePath: string,
  descriptor: UploadDescriptor,
): Promise<UploadAnswer> {
  // Stands before the `try`, so a file refused because its account was left in the queue is not
  // logged as an upload error.
  account.assertCurrent();
  try {
    // The platform sets the type of a form, with its boundary.
    const { 'Content-Type': _json, ...headers } = await getAuthHeaders();
    // The account may have been left while the headers were awaited; `uploadForAccount` checks
    // again before it sends.
    const { status, text } = await uploadForAccount(account, {
      url: buildUrl(API_ENDPOINTS.UPLOAD_MEDIA_FILE),
      headers,
      file: {
        field: 'raw_file',
        uri: filePath,
        filename: descriptor.filename,
        mimeType: descriptor.mimeType,
      },
      fieldsAfter: {
        media_extension: descriptor.mediaExtension,
        file_type: descriptor.fileType,
        acl: descriptor.acl,
      },
    });
    // Checked before parsing, since the body of an error need not be JSON.
    if (status < 200 || status > 299) throw new Error(`Upload failed (${status})`);

    const answer: unknown = JSON.parse(text);
    if (!isUploadAnswer(answer)) throw new Error('Upload response shape invalid');
    apiLogger.log('Media file uploaded', answer);
    return answer;
  } catch (error) {
    apiLogger.error('Error uploading media file:', error);
    throw error;
  }
}

function isUploadAnswer(answer: unknown): answer is UploadAnswer {
  // The `?? {}` lets a JSON `null` be taken apart; it then fails the checks below instead of
  // raising a `TypeError`.
  const { s3_key, cdn } = (answer ?? {}) as Partial<UploadAnswer>;
  return typeof s3_key === 'string' && typeof cdn === 'string';
}
