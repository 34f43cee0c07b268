import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { useIsMounted } from '@/components/lifecycle/useIsMounted';
import { useLatest } from '@/components/lifecycle/useLatest';
import { tapGuard } from '@/platform/input/tapGuard';
import {
  applyClaimReply,
  cancelStatusFetch,
  patchStatusRowClaimed,
  refetchStreak,
} from '@/screens/home/streaks/screen/status/statusCache';
import { useClaim } from '@/screens/home/streaks/useClaim';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS, CLAIM_BUTTON_SOURCES } from '@/services/analytics/events';

interface StreakClaimOptions {
  /** The row that a claim without an index stands for. */
  claimableIndex: number | null;
  streakCount?: number | null;
  onClaim(coinsCredited: number): void;
  /** The owner flies the coins from this row, and then calls `commitDay`. */
  onCelebrationEnd(flightIndex: number): void;
}

/** In the order of a claim that succeeds; "committing" lasts until the status was fetched anew. */
type ClaimPhase = 'idle' | 'requesting' | 'celebrating' | 'flying' | 'committing';

const TAP_INTERVAL_MS = 600;

const locksScreen = (phase: ClaimPhase) => phase !== 'idle' && phase !== 'committing';

/** A claim on the streaks screen, from the tap to the day's commit. */
export function useStreakClaim(options: StreakClaimOptions) {
  const queryClient = useQueryClient();
  const optionsRef = useLatest(options);
  const [phase, setPhase] = useState<ClaimPhase>('idle');
  const [sourceIndex, setSourceIndex] = useState<number | null>(null);
  const phaseRef = useRef<ClaimPhase>('idle');
  const isMountedRef = useIsMounted();
  const [acceptsTap] = useState(() => tapGuard(TAP_INTERVAL_MS));

  const enter = (next: ClaimPhase) => {
    phaseRef.current = next;
    setPhase(next);
  };

  const { claim: send, isBusy } = useClaim({
    // A screen that was left commits nothing, and may be open anew by now.
    onReply: (result) => applyClaimReply(queryClient, result, () => isMountedRef.current),
    onNoReward: () => enter('idle'),
    onClaim(coins) {
      enter('celebrating');
      options.onClaim(coins);
    },
    onCelebrationEnd() {
      enter('flying');
      options.onCelebrationEnd(sourceIndex ?? 0);
    },
  });

  const claim = (index?: number) => {
    if (phaseRef.current !== 'idle' || isBusy()) return;
    if (!acceptsTap()) return;

    const { claimableIndex, streakCount } = optionsRef.current;
    const { STREAK_SCREEN_HEADER, STREAK_SCREEN_CARD } = CLAIM_BUTTON_SOURCES;
    trackEvent(ANALYTICS_EVENTS.CLAIM_BUTTON_CLICKED, {
      source: index === undefined ? STREAK_SCREEN_HEADER : STREAK_SCREEN_CARD,
      streak_count: streakCount ?? null,
    });
    setSourceIndex(index ?? claimableIndex);
    enter('requesting');
    void cancelStatusFetch(queryClient);
    send();
  };

  const commitDay = () => {
    if (phaseRef.current !== 'flying') return;
    patchStatusRowClaimed(queryClient);
    enter('committing');
    void refetchStreak(queryClient).finally(() => enter('idle'));
  };

  /** For callbacks, which cannot wait for a render. */
  const isLockedNow = () => locksScreen(phaseRef.current);

  return {
    isPending: phase === 'requesting',
    isCommitPending: phase === 'flying',
    isLocked: locksScreen(phase),
    claimSourceIndex: locksScreen(phase) ? sourceIndex : null,
    isLockedNow,
    claim,
    commitDay,
  };
}
