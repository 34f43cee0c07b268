import { useIsFocused } from '@react-navigation/native';
import { replaceEqualDeep, useIsMutating } from '@tanstack/react-query';
import { useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { STREAK_CLAIM_KEY } from '../useClaim';
import { useBannerClaim } from './claim/useBannerClaim';
import {
  useStartStreakImpression,
  useStreakBannerAutoDismiss,
  useStreakBannerDwell,
} from './dismissal/onScreenTime';
import {
  markStreakBannerSeen,
  streakBannerSeenKey,
  useMarkStreakBannerSeenOnBlur,
  useStreakBannerSeenSet,
} from './dismissal/seenOffers';
import { useSettledStreakVariant } from './dismissal/useSettledStreakVariant';
import { useStreakBannerNavigation } from './dismissal/useStreakBannerNavigation';
import { useStreakBannerTuckDismiss } from './dismissal/useStreakBannerTuckDismiss';
import { useStreakBanner } from './motion/useStreakBanner';
import { useHomeStreakConfig } from './offer/useHomeStreakConfig';

/**
 * Decides whether the streak banner shows, with which copy, and when it is gone for good. While the
 * screen cannot draw it, it is not offered, so that nothing unseen counts as seen.
 */
export function useHomeStreakBanner(
  bannerScrollY: SharedValue<number>,
  pushMax: number,
  canDraw = true,
) {
  const focused = useIsFocused();
  // What is being claimed stays as it was pressed, even over midnight.
  const isClaiming = useIsMutating({ mutationKey: STREAK_CLAIM_KEY }) > 0;
  const { dismissalKey, ...offer } = useLatched(useHomeStreakConfig(), !isClaiming);
  const offerKey = streakBannerSeenKey(dismissalKey, offer.rewardKey);
  const isSeen = useStreakBannerSeenSet().has(offerKey);
  const claim = useBannerClaim(offer, offerKey, focused);
  const { liveVariant, claimedOffer, claimHidden, isPending } = claim;

  /** A swipe lasts until the screen is left. */
  const [dismissedKey, setDismissedKey] = useState<string | null>(null);
  if (!focused && dismissedKey !== null) setDismissedKey(null);

  const isHidden = !canDraw || claimHidden || isSeen || dismissedKey === dismissalKey;
  const requested = isHidden ? 'none' : (claimedOffer?.variant ?? liveVariant);
  const variant = useSettledStreakVariant(requested);
  const motion = useStreakBanner(bannerScrollY, pushMax, variant, focused, offer.autoDismissMs);
  const { displayedVariant, rendered, onScreen, enterPush, bannerPush } = motion;
  if ((claimedOffer && !focused) || (claimHidden && !rendered)) claim.forgetSuccess();

  // On its way out, or to new copy, the banner keeps what it showed.
  const isDisplayed = variant === displayedVariant;
  const shown = useLatched({ ...(claimedOffer ?? offer), seenKey: offerKey }, isDisplayed);
  const { config, action, link, openExternal } = shown;

  const isOffering = claimedOffer === null && !isPending;
  const hasDwelt = useStreakBannerDwell(onScreen, offerKey);
  useMarkStreakBannerSeenOnBlur({ offerKey, variant, focused, enabled: hasDwelt && isOffering });
  useStartStreakImpression(focused && variant === 'nudge', onScreen);

  const dismissal = {
    armed: isDisplayed && focused && isOffering,
    offerKey,
    onScreen,
    dismiss: () => markStreakBannerSeen(offerKey),
  };
  useStreakBannerTuckDismiss({ ...dismissal, enterPush, bannerPush, pushMax });
  useStreakBannerAutoDismiss({ ...dismissal, autoDismissMs: offer.autoDismissMs });

  const navigation = useStreakBannerNavigation({
    seenKey: shown.seenKey,
    routingKey: JSON.stringify([action, link, openExternal]),
    enabled: focused && rendered && isOffering,
    isClaimBusy: claim.isBusy,
  });

  const dismiss = () => {
    if (isPending) return;
    if (claimedOffer) claim.hideSuccess();
    else setDismissedKey(dismissalKey);
  };

  return {
    ...motion,
    ...navigation,
    presentation: { config, claimed: claimedOffer !== null, pending: isPending },
    handleClaim: claim.handleClaim,
    dismiss,
    action,
    link,
    openExternal,
    flight: claim.flight,
  };
}

/** Follows `value` while `follows` holds, and keeps the last one otherwise. */
function useLatched<T>(value: T, follows: boolean): T {
  const [latched, setLatched] = useState(value);
  const next = follows ? replaceEqualDeep(latched, value) : latched;
  if (next !== latched) setLatched(next);
  return next;
}
