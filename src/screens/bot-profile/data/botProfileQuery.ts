/*
 * Fetches a bot's profile by its slug through React Query and validates the reply against the wire
 * schema. The options stand apart from the hook, so that other callers can share its key and cache
 * rules.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';
import { ApiError } from '@/services/api/ApiError';
import { API_ENDPOINTS, botPath } from '@/services/api/endpoints';
import { retryUpTo } from '@/services/api/retryUpTo';
import { createValidatedRequest } from '@/services/api/validatedRequest';
import { botKeys } from '@/services/bots/botKeys';
import { botProfileWireSchema, isAvailableBotProfile } from './botProfileWire';

/**
 * Ten minutes: how long an available profile counts as fresh, and how long an unused one stays
 * cached.
 */
const KEPT_MS = 600_000;

export function useBotProfileQuery(slug: string | undefined) {
  return useQuery(botProfileQueryOptions(slug));
}

/**
 * Without a slug the query is disabled and does not fetch by itself.
 */
export function botProfileQueryOptions(slug = '') {
  return queryOptions({
    queryKey: botKeys.profile(slug),
    // The signal lets a cancelled query abort its request.
    queryFn: ({ signal }) => fetchBotProfile(slug, signal),
    enabled: slug !== '',
    retry: retryUpTo(3),
    // An unavailable bot may be back at any moment.
    staleTime: ({ state }) => (state.data && !isAvailableBotProfile(state.data) ? 0 : KEPT_MS),
    gcTime: KEPT_MS,
  });
}

const botApiRequest = createValidatedRequest({
  logPrefix: 'BotsAPI',
  toApiError: ({ message, status, errorCode, serverMessage, body }) =>
    new ApiError(message, status, errorCode, serverMessage, body),
});

async function fetchBotProfile(slug: string, signal: AbortSignal) {
  return botApiRequest(botPath(API_ENDPOINTS.BOT_PROFILE, slug), {
    responseSchema: botProfileWireSchema,
    signal,
  });
}
