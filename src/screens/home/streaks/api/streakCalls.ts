/*
 * Makes the three streak calls to the server: reading a page of days, claiming and setting a
 * reminder. Each checks the reply against its wire schema first and then maps it to the app's own
 * records, so callers see no wire names. A refusal or a malformed reply rejects.
 */
import { API_ENDPOINTS } from '@/services/api/endpoints';
import { coinApiRequest } from './coinApiRequest';
import { mapClaimResult, mapRemindResult, mapStatusPage } from './streakRecords';
import {
  streakClaimResponseSchema,
  streakRemindResponseSchema,
  streakStatusResponseSchema,
} from './streakWire';

export const STREAK_HISTORY_PAGE_SIZE = 8;

/** Page 1 holds today and the days around it; later pages go back in time. */
export async function fetchStreakStatusPage(page: number, signal?: AbortSignal) {
  const reply = await coinApiRequest(API_ENDPOINTS.STREAKS, {
    query: { page, page_size: STREAK_HISTORY_PAGE_SIZE },
    responseSchema: streakStatusResponseSchema,
    signal,
  });
  // The asked page goes along because a reply without page details takes its number from it.
  return mapStatusPage(reply, page);
}

export async function claimStreak(signal?: AbortSignal) {
  const reply = await coinApiRequest(API_ENDPOINTS.STREAK_CLAIM, {
    method: 'POST',
    responseSchema: streakClaimResponseSchema,
    signal,
  });
  return mapClaimResult(reply);
}

export async function remindStreak(signal?: AbortSignal) {
  const reply = await coinApiRequest(API_ENDPOINTS.STREAK_REMIND, {
    method: 'POST',
    responseSchema: streakRemindResponseSchema,
    signal,
  });
  return mapRemindResult(reply);
}
