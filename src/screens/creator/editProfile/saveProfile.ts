/*
 * Sends the edited profile to the server, then writes it to the stored configuration and the
 * creator caches, and reports the result to the user. The account is captured before the request
 * and checked after each await, so a late answer cannot write into the next user's data.
 */
import { showSystemAlert } from '@/platform/feedback/systemAlert';
import { setMixpanelUserProperties } from '@/services/analytics/analytics';
import { refusalMessage } from '@/services/api/ApiError';
import { apiService } from '@/services/api/apiService';
import { emitShortToast } from '@/services/appEvents';
import { syncEditedUserToCaches } from '@/services/creator/ownProfile';
import { queryClient } from '@/services/queryClient';
import { accountScope } from '@/services/session/accountScope';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';
import { setUserConfig } from '@/services/userConfig/userConfigCache';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';
import { editedUser, type ProfileFields } from './profileFields';

/**
 * Sends the edits, and keeps them once the server has accepted. Answers the edited configuration;
 * null after a failure, which has been shown, or after a sign-out.
 */
export async function saveProfile(
  base: UserConfig,
  fields: ProfileFields,
): Promise<UserConfig | null> {
  const account = accountScope();
  const { name, gender, age, pendingAvatarKey } = fields;
  try {
    // Only a preset's key goes along; without one, no avatar is sent.
    const extras = pendingAvatarKey ? { avatar: pendingAvatarKey } : undefined;
    await apiService.completeOnboarding(name, gender ?? '', age, undefined, extras);
    account.assertCurrent();

    // The cached avatar is read after the request, so a picture uploaded in the meantime is kept
    // unless a preset was chosen.
    const user = editedUser(base.user, fields, getCachedUserConfig()?.user?.avatar);
    const edited = { ...base, user };
    await setUserConfig(edited, account.isCurrent);
    // The session may have ended during the write as well; throwing here skips the caches,
    // analytics and toast.
    account.assertCurrent();

    syncEditedUserToCaches(queryClient, user);
    setMixpanelUserProperties({ name, age, gender: gender?.toLowerCase() });
    emitShortToast('Profile updated successfully');
    return edited;
  } catch (error) {
    // A failed account check lands here too, and then ends without an alert.
    if (account.isCurrent()) {
      showSystemAlert('Error', refusalMessage(error) ?? 'Failed to update profile.');
    }
    return null;
  }
}
