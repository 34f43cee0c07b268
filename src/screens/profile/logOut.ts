/*
 * Runs the logout in two stages with separate error handling, because a failure means something
 * different before and after the sign-out.
 */
import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import { logger } from '@/platform/diagnostics/logger';
import { clearAll } from '@/platform/storage/storage';
import { reset as resetAnalytics } from '@/services/analytics/analytics';
import { useChatListStore } from '@/services/chat/chatListStore';
import { clearStorage } from '@/services/userConfig/localDocuments';
import { signOut } from '@/session/signOut';

/** Signs out and then wipes the device's stores. False where the user is still signed in. */
export async function logOut(): Promise<boolean> {
  try {
    useChatListStore.getState().clearAllUnreadCounts();
    useFloatingVideoPlayerStore.getState().reset();
    resetAnalytics();
    await signOut();
  } catch (error) {
    logger.error('Error signing out:', error);
    // Returning here skips the wipe, so a user who is still signed in keeps the stored data.
    return false;
  }
  try {
    clearAll();
    await clearStorage();
  } catch (error) {
    // Logged but not reported to the caller: the sign-out has already succeeded, so the result
    // stays true.
    logger.error('Error in storage cleanup:', error);
  }
  return true;
}
