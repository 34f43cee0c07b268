/*
 * Uploads a cover in two steps: it asks the API for a presigned form, then posts the picture to
 * the object store with it. Failures do not reach the caller as exceptions; they end in null.
 */
import { logger } from '@/platform/diagnostics/logger';
import { imageExtensionFor, imageMimeFor } from '@/services/api/imageTypes';
import { createPresignedUpload } from '@/services/api/presignedUpload';
import { accountScope } from '@/services/session/accountScope';
import type { StudioBanner } from '@/services/studio/draftFields';
import { STUDIO_API_BASE, studioApiRequest } from '@/services/studio/studioApi';
import { showStudioErrorToast, showStudioErrorToastMessage } from '@/services/studio/studioToasts';
import { presignedUrlSchema } from './studioWire';

const log = logger.withPrefix('StudioThumbnail');

const putStudioThumbnailObject = createPresignedUpload({
  subject: 'Thumbnail',
  logPrefix: 'StudioThumbnailUpload',
  timeoutMs: 15_000,
});

/** Puts a local picture into the object store. A failure has been shown: null. */
export async function uploadStudioThumbnail(uri: string): Promise<StudioBanner | null> {
  // Taken before the first await, so the catch block can tell whether the account that started the
  // upload is still the current one.
  const account = accountScope();
  const extension = imageExtensionFor(uri);
  const filename = `thumbnail_${Date.now()}.${extension}`;

  try {
    const {
      upload_presigned_url: form,
      s3_key,
      bot_banner,
    } = await fetchStudioThumbnailUploadUrl(extension, filename);
    // A null form is a valid answer and throws nothing, so it needs its own message here.
    if (!form) {
      log.error('Presigned thumbnail POST was null', { s3_key });
      showStudioErrorToastMessage('Could not upload image. Try again.');
      return null;
    }
    // The type comes from the same extension that was sent with the request for the form, so the
    // two agree.
    await putStudioThumbnailObject(form, uri, imageMimeFor(extension), filename);
    // `url` stays the local picture; `address` is where the server will serve it, and may be
    // missing.
    return { key: s3_key, url: uri, address: bot_banner };
  } catch (error) {
    // After a change of account the failure is neither logged nor shown.
    if (!account.isCurrent()) return null;
    log.error('Thumbnail upload failed', error);
    showStudioErrorToast(error);
    return null;
  }
}

function fetchStudioThumbnailUploadUrl(extension: string, filename: string, signal?: AbortSignal) {
  return studioApiRequest(`${STUDIO_API_BASE}/bot-thumbnail/presigned-url/`, {
    query: { media_extension: extension, filename },
    responseSchema: presignedUrlSchema,
    signal,
  });
}
