/*
 * Registers, for each area of the app, what has to be dropped at sign-out. Nothing is cleared
 * here: the steps are handed to the sign-out code under the phases begin, clear and end. The
 * stores live outside the component tree, so unmounting screens would not empty them, and a new
 * store with user data needs a step here too.
 */
import { useFloatingVideoPlayerStore } from '@/components/floatingVideo/floatingVideoPlayerStore';
import { useNotificationBannerStore } from '@/notifications/bannerStore';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { MMKV_KEYS, removeItem } from '@/platform/storage/storage';
import { useChatToastStore } from '@/screens/chat/chatToastStore';
import { clearChatPrefetchCache } from '@/screens/chat/history/chatPrefetchCache';
import { useStorySuggestionsStore } from '@/screens/chat/replies/storySuggestionsStore';
import { usePaymentSuccessOverlayStore } from '@/screens/home/streaks/paymentSuccessOverlayStore';
import { clearAllRecordings } from '@/services/audio/recordings';
import { useChatListStore } from '@/services/chat/chatListStore';
import { useRatingNudgeStore } from '@/services/rating/ratingNudgeStore';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { useQrLoginStore } from '@/session/qrLogin/qrLoginStore';
import { addSignOutStep } from '@/session/signOut';

/** What the app's areas forget when a user leaves. */
export function registerSignOutSteps(): void {
  // A link that arrives meanwhile must not wait for the next user.
  addSignOutStep('begin', () => useQrLoginStore.getState().reset());
  // The second reset drops a link that came in after the first one.
  addSignOutStep('end', () => useQrLoginStore.getState().reset());
  addSignOutStep('clear', () => localNotifications.closeAll());
  addSignOutStep('clear', clearAllRecordings);
  addSignOutStep('clear', clearChatPrefetchCache);
  // The arrow functions fetch the store's state when the step runs, not when it is registered.
  addSignOutStep('clear', () => useChatToastStore.getState().dismiss());
  addSignOutStep('clear', () => useStorySuggestionsStore.getState().reset());
  addSignOutStep('clear', () => useRatingNudgeStore.getState().reset());
  addSignOutStep('clear', () => useStudioDraftStore.getState().reset());
  addSignOutStep('clear', () => useChatListStore.getState().reset());
  addSignOutStep('clear', () => useNotificationBannerStore.getState().clear());
  addSignOutStep('clear', () => useFloatingVideoPlayerStore.getState().reset());
  addSignOutStep('clear', () => usePaymentSuccessOverlayStore.getState().hide());
  // This one is kept in storage, so unlike state held in memory it would also outlast a restart.
  addSignOutStep('clear', () => removeItem(MMKV_KEYS.DAILY_STREAK_REMINDER_SET_DATE));
}
