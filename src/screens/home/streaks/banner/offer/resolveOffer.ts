/*
 * Turns the server's streak document and the count that the header shows into one offer for the
 * banner: a variant, its look and copy, and what a tap or a timer does. The document is normalized
 * first; then a ladder of cases picks a claim, a notice or the hidden offer, and the first case
 * that fits wins. Claims and notices both start from the fixed look of their variant and lay the
 * document's copy over it.
 */
import { type NormalizedStreakDoc, normalizeStreakDoc } from '@/services/userConfig/streakDoc';
import { localDateText } from '@/values/localDate';
import { formatCopy } from './bannerCopy';
import {
  STREAK_BANNER_CONFIG,
  type StreakBannerVariant,
  type StreakBannerVariantConfig,
} from './variants';

export interface StreakBannerOffer {
  variant: StreakBannerVariant;
  config: StreakBannerVariantConfig;
  /** Tells one day's reward from another; only a claim has one. */
  rewardKey: string | null;
  action: 'navigate' | null;
  link: string | null;
  openExternal: boolean;
  autoDismissMs: number | null;
}

type DocumentCopy = Pick<NormalizedStreakDoc, 'title' | 'subtitle' | 'align'>;

const HIDDEN_OFFER: StreakBannerOffer = {
  variant: 'none',
  config: STREAK_BANNER_CONFIG.nudge,
  rewardKey: null,
  action: null,
  link: null,
  openExternal: false,
  autoDismissMs: null,
};

/** What the banner offers, by the server's document and the count that the header shows. */
export function resolveHomeStreakBanner(
  sent: unknown,
  projectedCount: number | undefined,
  today = localDateText(),
): StreakBannerOffer {
  const doc = normalizeStreakDoc(sent);
  if (!doc) return HIDDEN_OFFER;
  const count = doc.streak_count ?? 0;
  const projected = projectedCount ?? count;
  // This tests for presence and not for size, so an amount of 0 would also pass.
  const hasCoins = doc.n_streak_coins_claimable !== undefined;

  // Today's messages have earned a day that the document does not know yet. Copy that was written
  // for a nudge or a broken streak does not fit that reward.
  if (doc.type !== 'claim' && hasCoins && projected > count) {
    // A 'start' document with count 2 and projected 3 gets the title "Day 3 Reward is ready"; a
    // document without a type keeps its own copy. Standing before the `show_banner` test, this
    // claim appears even where the document asks for no banner.
    return claimOffer(doc, doc.type ? {} : doc, projected, today);
  }
  if (!doc.show_banner) return HIDDEN_OFFER;
  if (doc.type === 'claim' && hasCoins) return claimOffer(doc, doc, count, today);
  // A streak that already runs needs no nudge: with projected 1, a 'start' document falls through
  // to the hidden offer.
  if (doc.type === 'start' && !(projected > 0)) return noticeOffer(doc, 'nudge');
  if (doc.type === 'broken' && count === 0) return noticeOffer(doc, 'broken');
  return HIDDEN_OFFER;
}

function noticeOffer(doc: NormalizedStreakDoc, variant: 'nudge' | 'broken'): StreakBannerOffer {
  const config = configFromDoc(doc, STREAK_BANNER_CONFIG[variant]);
  return { variant, config, rewardKey: null, ...behaviourOf(doc) };
}

function claimOffer(
  doc: NormalizedStreakDoc,
  copy: DocumentCopy,
  count: number,
  today: string,
): StreakBannerOffer {
  const base = claimFallback(count, doc.claim_banner_label);
  // An invalid call to action leaves no label and so no button, while a missing one falls back to
  // 'Claim'.
  const claimLabel = doc.cta_invalid ? undefined : (doc.cta?.label ?? base.claimLabel);
  return {
    variant: 'claim',
    config: { ...configFromDoc(copy, base), claimLabel },
    rewardKey: `${today}:${count}`,
    ...behaviourOf(doc),
  };
}

function claimFallback(count: number, label: string | undefined): StreakBannerVariantConfig {
  const subtitle = formatCopy(label, 'Claim your streak reward');
  return {
    ...STREAK_BANNER_CONFIG.claim,
    title: count > 0 ? `Day ${count} Reward is ready` : 'Reward is ready',
    subtitle: subtitle.text,
    subtitleRuns: subtitle.runs,
    subtitleCoin: false,
    successLabel: '✓ Reward added',
  };
}

function configFromDoc(
  copy: DocumentCopy,
  base: StreakBannerVariantConfig,
): StreakBannerVariantConfig {
  // Missing or empty copy is falsy and spreads nothing below, so the base keeps its text. Text and
  // runs are replaced as a pair, because old runs would be drawn over the new text.
  const title = copy.title && formatCopy(copy.title, base.title);
  const subtitle = copy.subtitle && formatCopy(copy.subtitle, base.subtitle);
  return {
    ...base,
    ...(title && { title: title.text, titleRuns: title.runs }),
    ...(subtitle && { subtitle: subtitle.text, subtitleRuns: subtitle.runs, subtitleCoin: false }),
    alignment: copy.align ?? base.alignment ?? 'left',
  };
}

function behaviourOf(doc: NormalizedStreakDoc) {
  return {
    action: doc.action ?? null,
    link: doc.link ?? null,
    openExternal: doc.open_external ?? false,
    autoDismissMs: doc.auto_dismiss_trigger_time ?? null,
  };
}
