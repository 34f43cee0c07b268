/*
 * Runs a claim from the home banner: it decides whether a press counts, sends the claim, shows the
 * success label and starts the coins once the celebration ends. The claimed offer is kept in
 * state, so the label can outlive the offer in the configuration. When the label has been shown,
 * the caller hides it and then calls `forgetSuccess` to make room for the next claim.
 */
import { useState } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { useTimeout } from '@/components/lifecycle/useTimeout';
import { tapGuard } from '@/platform/input/tapGuard';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS, CLAIM_BUTTON_SOURCES } from '@/services/analytics/events';
import { useStreakCountFromConfig } from '@/services/userConfig/streakCount';
import { isStreakBannerSeen } from '../dismissal/seenOffers';
import type { StreakBannerOffer } from '../offer/resolveOffer';
import { useHomeStreakClaim } from './useHomeStreakClaim';
import { useHomeStreakFlight } from './useHomeStreakFlight';

const CLAIM_SUCCESS_HOLD_MS = 1200;
const CLAIM_THROTTLE_MS = 800;

/** The banner's claim button: from its press to the success label and the flight of the coins. */
export function useBannerClaim(offer: StreakBannerOffer, offerKey: string, focused: boolean) {
  const flight = useHomeStreakFlight(focused);
  const streakCount = useStreakCountFromConfig();

  /** The offer that was just claimed, which the configuration no longer has. */
  const [claimedOffer, setClaimedOffer] = useState<StreakBannerOffer | null>(null);
  const [claimHidden, setClaimHidden] = useState(false);
  /** An older copy of the configuration may still offer it. */
  const [claimedReward, setClaimedReward] = useState<string | null>(null);
  // An offer without a reward key never counts as claimed; otherwise two nulls would match before
  // any claim.
  const isClaimed = offer.rewardKey !== null && offer.rewardKey === claimedReward;
  const liveVariant = isClaimed ? 'none' : offer.variant;

  const { claim, isBusy, isPending, failureCount } = useHomeStreakClaim({
    onClaim(coins) {
      flight.prepare();
      setClaimedReward(offer.rewardKey);
      // The reward is marked as claimed even when the screen was left, but then there is no label
      // to show and no coins to keep drawn.
      if (!focused) return flight.release();
      const config = { ...offer.config, successLabel: `✓ +${coins} added` };
      setClaimedOffer({ ...offer, config });
    },
    onCelebrationEnd: flight.launch,
  });

  // Null keeps the timer off until there is a label; after 1200 ms the label is marked hidden, not
  // yet forgotten.
  useTimeout(claimedOffer ? CLAIM_SUCCESS_HOLD_MS : null, () => setClaimHidden(true));

  const [acceptsTap] = useState(() => tapGuard(CLAIM_THROTTLE_MS));
  const offerKeyRef = useLatest(offerKey);
  const handleClaim = () => {
    // `isBusy` is asked at the moment of the press, while `isPending` is the value of the last
    // render.
    if (!focused || isBusy() || isPending || claimedOffer) return;
    // A handler from an older render holds an old key, so a press meant for one offer cannot claim
    // the next.
    if (offerKeyRef.current !== offerKey || isStreakBannerSeen(offerKey)) return;
    const isRetry = failureCount > 0;
    // After a failure a press goes through even when the 800 ms guard turns it down, so a retry
    // need not wait.
    if (!acceptsTap() && !isRetry) return;
    if (liveVariant !== 'claim' || !offer.config.claimLabel) return;

    trackEvent(ANALYTICS_EVENTS.CLAIM_BUTTON_CLICKED, {
      source: CLAIM_BUTTON_SOURCES.HOME_BANNER,
      streak_count: streakCount ?? null,
    });
    claim();
  };

  return {
    flight,
    liveVariant,
    claimedOffer,
    claimHidden,
    isPending,
    isBusy,
    handleClaim,
    hideSuccess: () => setClaimHidden(true),
    // Both go back together: with `claimHidden` left true, the next success label would start out
    // hidden.
    forgetSuccess() {
      setClaimedOffer(null);
      setClaimHidden(false);
    },
  };
}
