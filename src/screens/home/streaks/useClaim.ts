import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { refusalMessage } from '@/services/api/ApiError';
import { emitToastEvent } from '@/services/appEvents';
import { type AccountScope, accountScope } from '@/services/session/accountScope';
import { renewUserConfig } from '@/services/userConfig/renewal';
import { claimStreak, fetchStreakStatusPage } from './api/streakCalls';
import type { StreakClaimResult } from './api/streakRecords';
import { patchConfigStreakClaimed, patchConfigStreakCount } from './configPatches';
import { showStreakCelebration, usePaymentSuccessOverlayStore } from './paymentSuccessOverlayStore';
import { refetchStreak } from './screen/status/statusCache';
import { isCollectable } from './screen/status/timelineItems';

/** None of these is called once the user has signed out. */
interface ClaimOwner {
  /** Every reply, before anything else and also after an unmount: for the owner's own caches. */
  onReply(result: StreakClaimResult): void | Promise<void>;
  /** Just before the celebration opens. The configuration is patched, but not yet drawn anew. */
  onClaim(coinsCredited: number): void;
  onCelebrationEnd(): void;
  /** The claim failed or there was nothing to claim; its toast is already up. */
  onNoReward?(): void;
}

export const STREAK_CLAIM_KEY = ['streakClaim'];

/** The claim of the streak's coins up to the end of its celebration, for banner and screen alike. */
export function useClaim(owner: ClaimOwner) {
  const queryClient = useQueryClient();
  const ownerRef = useLatest(owner);
  const isMountedRef = useRef(false);
  const isInFlightRef = useRef(false);
  /** Set while this claim's celebration is open. */
  const stopWatchingRef = useRef<(() => void) | null>(null);

  useEffect(() => {
    isMountedRef.current = true;
    return () => {
      isMountedRef.current = false;
      if (!stopWatchingRef.current) return;
      stopWatchingRef.current();
      stopWatchingRef.current = null;
      const { variant, hide } = usePaymentSuccessOverlayStore.getState();
      if (variant === 'dailyStreak') hide();
    };
  }, []);

  const celebrate = (result: StreakClaimResult, account: AccountScope) => {
    ownerRef.current.onClaim(result.coinsCredited);
    showStreakCelebration(result);
    stopWatchingRef.current = usePaymentSuccessOverlayStore.subscribe(({ visible }) => {
      if (visible) return;
      stopWatchingRef.current?.();
      stopWatchingRef.current = null;
      if (account.isCurrent()) ownerRef.current.onCelebrationEnd();
    });
  };

  const endWithToast = (message: string) => {
    emitToastEvent({ message });
    // Another device may have claimed it, or this one, whose answer was lost.
    renewUserConfig();
    if (isMountedRef.current) ownerRef.current.onNoReward?.();
  };

  const { mutate, isPending, failureCount } = useMutation({
    mutationKey: STREAK_CLAIM_KEY,
    mutationFn: (_account: AccountScope) => claimStreak(),
    async onSuccess(result, account) {
      if (!account.isCurrent()) return;
      await ownerRef.current.onReply(result);
      if (!account.isCurrent()) return;
      if (!result.collectScreen) return endWithToast('Nothing to claim right now');

      patchConfigStreakCount(queryClient, result.streakCount);
      patchConfigStreakClaimed(queryClient);
      // One that is under way may have been answered before the claim.
      renewUserConfig();
      if (isMountedRef.current) celebrate(result, account);
    },
    async onError(error, account) {
      const refusal = refusalMessage(error);
      const isGranted = !refusal && (await hasNothingLeftToClaim());
      if (!account.isCurrent() || !isMountedRef.current) return;
      if (isGranted) void refetchStreak(queryClient);
      const outcome = isGranted ? 'Your coins are claimed' : "Couldn't claim, try again";
      endWithToast(refusal ?? outcome);
    },
    onSettled() {
      isInFlightRef.current = false;
    },
  });

  /** From the press until the request has settled and its celebration has closed. */
  const isBusy = () => isInFlightRef.current || stopWatchingRef.current !== null;

  const claim = () => {
    if (isBusy()) return;
    isInFlightRef.current = true;
    mutate(accountScope());
  };

  return { claim, isBusy, isPending, failureCount };
}

/** The claim may have arrived, and only its answer been lost. */
async function hasNothingLeftToClaim(): Promise<boolean> {
  const status = await fetchStreakStatusPage(1).catch(() => null);
  return status !== null && !status.items.some(isCollectable);
}
