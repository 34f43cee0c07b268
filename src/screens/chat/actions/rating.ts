/*
 * Sends a star rating of a bot to the server and, for one given in the chat, also records it for
 * analytics and answers the user with a toast. The request runs on its own, so the thanks depend
 * neither on its speed nor on its success. Five stars first lead to the request for a store
 * review, and the toast follows after that.
 */
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS, SCREEN_SLUGS } from '@/services/analytics/events';
import { logFBRated } from '@/services/analytics/facebookEvents';
import { emitToastEvent } from '@/services/appEvents';
import { chatApi } from '@/services/chat/chatApi';
import type { ChatBot } from '@/services/chat/chatBot';
import { askForStoreReview } from '@/services/rating/askForStoreReview';
import { accountScope } from '@/services/session/accountScope';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';

/** The chip that opens a field for the user's own words. */
export const OTHER_CHIP_LABEL = 'Other';

export interface BotRating {
  /** From 1 to 5 stars. */
  rating: number;
  chips: readonly string[];
  otherText?: string | null;
  /** What the server called the moment at which it asked. */
  eventName: string;
}

/** Nobody waits for it, and a failure is not the user's concern. */
export function sendRating(slug: string | undefined, given: BotRating): void {
  if (!slug) return;
  const { rating, chips, otherText, eventName } = given;
  const chip = chips[0] ?? '';
  // Only the first chip is sent. With 'Other' and the words 'Too slow' the message is 'Other: Too
  // slow'; under a different chip the words are left out.
  const message = chip === OTHER_CHIP_LABEL && otherText ? `Other: ${otherText}` : '';
  chatApi.ratingBot(slug, rating, chip, message, eventName || 'generic').catch(() => {});
}

export async function saveRating(bot: ChatBot | null | undefined, given: BotRating): Promise<void> {
  // Taken before the wait for the store review, so the toast is skipped if the account changes
  // meanwhile.
  const account = accountScope();
  const { rating } = given;
  sendRating(bot?.slug, given);
  trackEvent(ANALYTICS_EVENTS.RATING_POPUP_SUBMITTED, { bot_id: bot?.id, rating });
  void logFBRated('rating', getCachedUserConfig()?.user?.user_id ?? '', rating);
  if (rating === 5) await askForStoreReview(SCREEN_SLUGS.CHAT);
  if (account.isCurrent()) emitToastEvent({ message: replyToRating(rating) });
}

function replyToRating(rating: number): string {
  if (rating === 5) return 'Aww Thank you! You are such a cutie!';
  return rating === 1 ? '🥲' : 'Damn! Did I do something wrong?';
}
