import {
  getDailyAccountScope,
  getDailyUserMessageCount,
  incrementDailyUserMessageCount,
} from '@/platform/storage/storage';
import { useRatingNudgeStore } from '@/services/rating/ratingNudgeStore';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';
import { daysFromSignup } from '@/services/userConfig/daysFromSignup';
import {
  isUserConfigOfToday,
  renewOverdueUserConfig,
  renewUserConfig,
} from '@/services/userConfig/renewal';
import { useStreakHeaderProjectionStore } from '@/services/userConfig/streakCount';
import {
  normalizeStreakDoc,
  resolveStreakCount,
  resolveStreakThreshold,
} from '@/services/userConfig/streakDoc';
import type { ChatMessagePayload } from './chatSocket';

const DAYS_BEFORE_RATING = 3;

/** The chat whose answer will tell that the server has counted the day's last message. */
let earnedIn: string | null = null;

/**
 * For what the server has. Going on with a story and another answer count for the streak, but are no
 * messages of the user's own.
 */
export function countForDay(slug: string, sent?: Pick<ChatMessagePayload, 'user_messages'>): void {
  trackStreakProgress(slug, sent?.user_messages?.length ?? 1);
  if (sent && knowsTheApp()) useRatingNudgeStore.getState().armOnBotMessage();
}

/** Whoever has just come is not asked what they think of it. */
function knowsTheApp(): boolean {
  const days = daysFromSignup(getCachedUserConfig()?.user?.signedup_on);
  return days === null || days >= DAYS_BEFORE_RATING;
}

function trackStreakProgress(slug: string, step: number): void {
  const before = getDailyUserMessageCount();
  incrementDailyUserMessageCount(step);
  const count = getDailyUserMessageCount();
  const isProjected = projectStreakHeaderAfterMessageSend(count);
  if (isProjected || reachesThreshold(before, count)) earnedIn = slug;
}

/** The chat awaits no answer any more: the server can say by now what the day has earned. */
export function confirmEarnedDay(slug: string): void {
  if (earnedIn !== slug) return;
  earnedIn = null;
  renewUserConfig();
}

/** Lets the header show the day that was just earned, before the server says so. */
export function projectStreakHeaderAfterMessageSend(dailyCount: number): boolean {
  const config = getCachedUserConfig();
  if (!config || !Number.isSafeInteger(dailyCount) || dailyCount <= 0) return false;
  if (!isUserConfigOfToday()) {
    renewOverdueUserConfig();
    return false;
  }

  const doc = normalizeStreakDoc(config.streak_doc);
  const streak = resolveStreakCount(config);
  if (!doc?.n_streak_coins_claimable || doc.type === 'claim' || streak === undefined) return false;
  if (dailyCount < resolveStreakThreshold(config)) return false;

  const scope = getDailyAccountScope(config.user?.user_id?.toString());
  if (scope) useStreakHeaderProjectionStore.getState().project(scope, streak + 1, config);
  return scope !== null;
}

function reachesThreshold(before: number, count: number): boolean {
  const config = getCachedUserConfig();
  const threshold = resolveStreakThreshold(config);
  return resolveStreakCount(config) !== undefined && before < threshold && count >= threshold;
}
