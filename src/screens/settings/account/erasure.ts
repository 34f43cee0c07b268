/*
 * Erases a user's history or whole account, on the server first and then on the device. Both paths
 * take the account scope before the request and check it afterwards, so an answer that comes after
 * another sign-in leaves the new session's data alone. Erasing wipes the device and then signs
 * out; deleting starts the sign-out and wipes behind it.
 */
import { logger } from '@/platform/diagnostics/logger';
import { showSystemAlert } from '@/platform/feedback/systemAlert';
import { clearAll } from '@/platform/storage/storage';
import { reset as resetAnalytics } from '@/services/analytics/analytics';
import { apiService } from '@/services/api/apiService';
import { emitToastEvent } from '@/services/appEvents';
import { useChatListStore } from '@/services/chat/chatListStore';
import { forgetKeptWork } from '@/services/keptWork';
import { queryClient } from '@/services/queryClient';
import { accountScope } from '@/services/session/accountScope';
import { clearStorage } from '@/services/userConfig/localDocuments';
import { clearUserConfig } from '@/services/userConfig/userConfigCache';
import { clearLastLoginMethod } from '@/session/lastLoginMethod';
import { type SignOutOptions, signOut } from '@/session/signOut';

/** Erases the chats on the server and all data on the device. True once the sign-out is under way. */
export async function eraseAllData(): Promise<boolean> {
  const account = accountScope();
  emitToastEvent({
    message: 'Logging out. Resetting chats might take a few minutes',
    durationMs: 3000,
  });
  try {
    // Comes before any wiping: a refusal throws here and leaves the local data as it was.
    await apiService.clearHistory();
    account.assertCurrent();
    forgetKeptWork();
    queryClient.clear();
    clearAll();
    useChatListStore.getState().clearAllUnreadCounts();
    await clearStorage();
    // The session can also change while the storage is being cleared, hence a second check.
    account.assertCurrent();
    resetAnalytics();
  } catch (error) {
    // The failure concerns a session that is over, so the present user isn't told.
    if (!account.isCurrent()) return false;
    logger.error('Error erasing history:', error);
    emitToastEvent({ message: 'Failed to erase data. Please try again.', durationMs: 2000 });
    return false;
  }
  // The sign-out must find the user id gone already, or it could still send events for that user.
  signOutInBackground();
  return true;
}

/** Settles when the server has answered; the sign-out and the wiping go on behind it. */
export async function deleteMyAccount(): Promise<void> {
  const account = accountScope();
  try {
    useChatListStore.getState().clearAllUnreadCounts();
    await apiService.deleteAccount();
    account.assertCurrent();
    // Erasing keeps this value; only a deletion forgets how the user last signed in.
    clearLastLoginMethod();
    forgetKeptWork();
    signOutInBackground({ purgeClientEvents: true });
    // Never cancelled: the sign-out may well have taken the screen away by then.
    setTimeout(wipeDevice, 0);
  } catch {
    if (account.isCurrent())
      showSystemAlert('Error', 'Failed to process request. Please try again.');
  }
}

function signOutInBackground(options?: SignOutOptions): void {
  // Nobody awaits this promise, so a failure has to be caught here or it would be an unhandled
  // rejection.
  signOut(options).catch((error) => logger.error('Error in background logout cleanup:', error));
}

async function wipeDevice(): Promise<void> {
  try {
    queryClient.clear();
    clearAll();
    await clearStorage();
    await clearUserConfig();
    resetAnalytics();
  } catch (error) {
    logger.error('Error in background cleanup:', error);
  }
}
