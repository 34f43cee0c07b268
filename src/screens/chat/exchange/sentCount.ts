import {
  getDailyAccountScope,
  getDailyUserMessageCount,
  incrementDailyUserMessageCount,
} from '@/platform/storage/storage';
import { useRatingNudgeStore } from '@/services/rating/ratingNudgeStore';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';
import { useStreakHeaderProjectionStore } from '@/services/userConfig/streakCount';
import {
  normalizeStreakDoc,
  resolveStreakCount,
  resolveStreakThreshold,
} from '@/services/userConfig/streakDoc';

/** Going on with a story counts for the streak, but is no message of the user's own. */
export function trackSentMessages(sent: {
  user_messages?: readonly string[];
  s3_key?: string;
  story_forward_counter?: number;
}): void {
  const messages = (sent.user_messages?.length ?? 0) + (sent.s3_key ? 1 : 0);
  trackStreakProgress(messages || (sent.story_forward_counter ? 1 : 0));
  if (messages > 0) useRatingNudgeStore.getState().armOnBotMessage();
}

export function trackStreakProgress(step: number): void {
  if (step <= 0) return;
  incrementDailyUserMessageCount(step);
  projectStreakHeaderAfterMessageSend(getDailyUserMessageCount());
}

/** Lets the header show the day that was just earned, before the server says so. */
export function projectStreakHeaderAfterMessageSend(dailyCount: number): void {
  const config = getCachedUserConfig();
  if (!config || !Number.isSafeInteger(dailyCount) || dailyCount <= 0) return;

  const doc = normalizeStreakDoc(config.streak_doc);
  const streak = resolveStreakCount(config);
  if (!doc?.n_streak_coins_claimable || doc.type === 'claim' || streak === undefined) return;
  if (dailyCount < resolveStreakThreshold(config)) return;

  const scope = getDailyAccountScope(config.user?.user_id?.toString());
  if (scope) useStreakHeaderProjectionStore.getState().project(scope, streak + 1, config);
}
