/*
 * Fetches the studio's server document through one shared query and turns it into the settings
 * that the wizard reads. `studioSettingsOf` does the mapping and gives the built-in settings while
 * there is no document, so callers get a complete `StudioSettings` even during loading or after a
 * failure. The refresh hook works on the same cache entry by its key and does not return data
 * itself.
 */
import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import {
  STUDIO_API_BASE,
  StudioValidationError,
  studioApiRequest,
} from '@/services/studio/studioApi';
import { studioKeys } from '@/services/studio/studioKeys';
import {
  FIELD_LIMITS,
  FIELD_PLACEHOLDERS,
  GENRE_OPTIONS,
  LANGUAGE_OPTIONS,
  type StudioLimits,
  type StudioOption,
  type StudioPlaceholders,
  TARGET_GENDER_OPTIONS,
} from '../draft/constants';
import {
  prerequisiteSchema,
  type StudioPrerequisiteDocument,
  type StudioPromptTipsDoc,
  type StudioVisibilityOption,
} from './prerequisiteWire';

/** The server's settings for the studio, or the built-in ones while there are none. */
export interface StudioSettings {
  limits: StudioLimits;
  /** Nothing is saved against the built-in limits. */
  limitsReady: boolean;
  placeholders: StudioPlaceholders;
  genres: readonly string[];
  targetGenderOptions: readonly StudioOption[];
  languageOptions: readonly StudioOption[];
  visibilityOptions: readonly StudioVisibilityOption[];
  promptTips: StudioPromptTipsDoc | null;
}

/**
 * The settings are filled in even while `isLoading` or `isError` is true; `limitsReady` tells
 * whether they came from the server. `retry` drops the promise of the refetch, so its outcome
 * shows in the query's state.
 */
export function useStudioPrerequisite() {
  const { data, isLoading, isError, refetch } = useStudioPrerequisiteQuery();
  const settings = studioSettingsOf(data);
  return { ...settings, isLoading, isError, retry: () => void refetch() };
}

export function useStudioPrerequisiteQuery() {
  return useQuery(studioPrerequisiteQueryOptions());
}

/** The document never goes stale by itself: each visit of the wizard renews it in the background. */
export function useStudioPrerequisiteRefresh(): void {
  const queryClient = useQueryClient();
  // Keeps the refresh to one per mounted component, even if the effect runs again.
  const hasRunRef = useRef(false);
  useEffect(() => {
    if (hasRunRef.current) return;
    hasRunRef.current = true;
    const queryKey = studioKeys.prerequisite();
    // With nothing cached the query's own first fetch is enough. Otherwise invalidation overrides
    // the infinite `staleTime`, and the old document stays readable while the new one loads.
    if (queryClient.getQueryData(queryKey)) void queryClient.invalidateQueries({ queryKey });
  }, [queryClient]);
}

export function studioPrerequisiteQueryOptions() {
  return queryOptions({
    queryKey: studioKeys.prerequisite(),
    queryFn: ({ signal }) => fetchStudioPrerequisite(signal),
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 3_600_000,
    // `failures` starts at 0, so a request is tried up to four times. An answer that does not fit
    // the schema ends the query at once.
    retry: (failures, error) => failures < 3 && !(error instanceof StudioValidationError),
    // Gives 1000, 2000 and 4000 ms for the three retries, which stay below the cap.
    retryDelay: (failures) => Math.min(1000 * 2 ** failures, 8000),
  });
}

export function fetchStudioPrerequisite(signal?: AbortSignal) {
  return studioApiRequest(`${STUDIO_API_BASE}/prerequisite/`, {
    responseSchema: prerequisiteSchema,
    signal,
  });
}

/**
 * Built once at module level, so the object keeps its identity between renders while there is no
 * document.
 */
const BUILT_IN_SETTINGS: StudioSettings = {
  limits: FIELD_LIMITS,
  limitsReady: false,
  placeholders: FIELD_PLACEHOLDERS,
  genres: GENRE_OPTIONS,
  targetGenderOptions: TARGET_GENDER_OPTIONS.map((text) => ({ value: text, label: text })),
  languageOptions: LANGUAGE_OPTIONS,
  visibilityOptions: [],
  promptTips: null,
};

/**
 * Lists from the server are taken whole, even when empty; placeholders are the part that is merged
 * with the built-in ones.
 */
export function studioSettingsOf(document?: StudioPrerequisiteDocument): StudioSettings {
  if (!document) return BUILT_IN_SETTINGS;
  return {
    limits: document.limits,
    limitsReady: true,
    placeholders: placeholdersOf(document),
    genres: document.genres,
    targetGenderOptions: document.target_genders,
    languageOptions: document.languages,
    visibilityOptions: document.visibility_options,
    promptTips: document.prompt_tips_doc,
  };
}

function placeholdersOf({ placeholders: sent }: StudioPrerequisiteDocument): StudioPlaceholders {
  if (!sent) return FIELD_PLACEHOLDERS;
  // A copy, because the loop writes into it and `FIELD_PLACEHOLDERS` is shared by the whole app.
  const placeholders = { ...FIELD_PLACEHOLDERS };
  // Walks the built-in keys, not those sent, so an unknown key from the server is not copied. A
  // null or absent text keeps the built-in one.
  for (const key of Object.keys(placeholders) as (keyof StudioPlaceholders)[]) {
    placeholders[key] = sent[key] ?? placeholders[key];
  }
  return placeholders;
}
