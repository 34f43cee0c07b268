/*
 * Carries a picture from a local address to the account in three steps: ask for an upload form,
 * put the file into storage, then name its key in a profile update. Only after that do the caches
 * get the new address. The account can change during any wait, so the scope is checked again after
 * each step, and a failed check ends in the same `catch` as a real failure.
 */
import { logger } from '@/platform/diagnostics/logger';
import { imageExtensionFor, imageMimeFor } from '@/services/api/imageTypes';
import { createPresignedUpload } from '@/services/api/presignedUpload';
import { emitShortToast } from '@/services/appEvents';
import { queryClient } from '@/services/queryClient';
import type { AccountScope } from '@/services/session/accountScope';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';
import { setUserConfig } from '@/services/userConfig/userConfigCache';
import { fetchAvatarUploadUrl } from './creatorApi';
import { primeAvatarCaches, sendProfileChange } from './ownProfile';

const LOG_PREFIX = 'AvatarUpload';
const log = logger.withPrefix(LOG_PREFIX);
const putAvatarObject = createPresignedUpload({ subject: 'Avatar', logPrefix: LOG_PREFIX });

/**
 * Makes a local picture the account's avatar and answers its address. A failure answers null and has
 * been shown; so does a sign-out, silently.
 */
export async function uploadAvatar(uri: string, account: AccountScope): Promise<string | null> {
  if (!account.isCurrent()) return null;
  // Kept as a stand-by for the profile update, in case the cached user is gone by then.
  const userAtStart = getCachedUserConfig()?.user;
  if (!userAtStart) {
    emitShortToast('Could not update your photo. Try again in a moment.');
    return null;
  }

  try {
    const extension = imageExtensionFor(uri);
    const filename = `avatar_${Date.now()}.${extension}`;
    const { upload_presigned_url, s3_key, avatar } = await fetchAvatarUploadUrl(
      extension,
      filename,
    );
    account.assertCurrent();
    await putAvatarObject(upload_presigned_url, uri, imageMimeFor(extension), filename);
    account.assertCurrent();
    // Read now: a name that was saved during the upload must not be written over.
    await sendProfileChange(getCachedUserConfig()?.user ?? userAtStart, { avatar: s3_key });
    account.assertCurrent();

    // Has to come before the config is read again, so that the config handed to `setUserConfig`
    // already holds the new address.
    primeAvatarCaches(queryClient, avatar);
    const config = getCachedUserConfig();
    if (config) await setUserConfig(config, account.isCurrent);
    account.assertCurrent();
    return avatar;
  } catch (error) {
    // Tells a sign-out from a failure: whatever was thrown, an account that is no longer current
    // gets no message.
    if (!account.isCurrent()) return null;
    log.error('Avatar upload failed', error);
    emitShortToast('Could not update your photo. Please try again.');
    return null;
  }
}
