/*
 * Keeps the cached user config in step with what is learned about the streak elsewhere: one patch
 * writes the count, the other withdraws a claim offer. Both build new objects rather than change
 * the cached ones, and return undefined where there is nothing to patch, which makes React Query
 * leave the entry alone.
 */
import type { QueryClient } from '@tanstack/react-query';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { isUserConfigOfToday, renewUserConfig } from '@/services/userConfig/renewal';
import { normalizeStreakDoc, resolveStreakCount } from '@/services/userConfig/streakDoc';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';
import { isRecord } from '@/values/records';
import type { StreakSummary } from './api/streakRecords';

/** Home follows what the streaks screen has learned, also from another device. */
export function takeStatusSummary(queryClient: QueryClient, { streakCount, cta }: StreakSummary) {
  const config = queryClient.getQueryData<UserConfig | null>(USER_CONFIG_QUERY_KEY);
  const doc = normalizeStreakDoc(config?.streak_doc);
  const isOffered = doc?.type === 'claim' && doc.show_banner;
  // Judged on the config read before the patch. A cached count of 4 against a summary of 5 makes
  // it false, and so does a claim offer that only one side knows of.
  const isKnown =
    resolveStreakCount(config) === streakCount && isOffered === (cta?.action === 'claim');

  patchConfigStreakCount(queryClient, streakCount);
  // The patch above corrects the count alone, so a differing offer can only be settled by a
  // renewal.
  if (!isKnown && isUserConfigOfToday()) renewUserConfig();
}

/** Like the other patch, it leaves the stored copy alone and lasts until the next fetch. */
export function patchConfigStreakCount(queryClient: QueryClient, count: number): void {
  queryClient.setQueryData<UserConfig | null>(USER_CONFIG_QUERY_KEY, (config) => {
    if (!config) return undefined;
    const doc = config.streak_doc;
    // The count stands at the top level and, if there is a document, inside it too; both are
    // written so that they agree.
    return {
      ...config,
      streak_count: count,
      ...(isRecord(doc) && { streak_doc: { ...doc, streak_count: count } }),
    };
  });
}

/** Takes the claim offer out of the cached configuration. */
export function patchConfigStreakClaimed(queryClient: QueryClient): void {
  queryClient.setQueryData<UserConfig | null>(USER_CONFIG_QUERY_KEY, (config) => {
    const doc = config?.streak_doc;
    if (!isRecord(doc)) return undefined;

    const isShownClaim = doc.type === 'claim' && doc.show_banner === true;
    const hasCoins = 'n_streak_coins_claimable' in doc || 'claim_banner_label' in doc;
    // A repeated call finds neither a shown claim nor coins and stops here, so the cached object
    // stays the same.
    if (!isShownClaim && !hasCoins) return undefined;

    const { n_streak_coins_claimable: _coins, claim_banner_label: _label, ...rest } = doc;
    // A document of another type keeps its `show_banner` and loses only the coin fields.
    return { ...config, streak_doc: isShownClaim ? { ...rest, show_banner: false } : rest };
  });
}
