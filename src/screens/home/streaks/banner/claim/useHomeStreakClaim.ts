import { useQueryClient } from '@tanstack/react-query';
import { patchConfigStreakCount } from '@/screens/home/streaks/configPatches';
import { applyClaimReply } from '@/screens/home/streaks/screen/status/statusCache';
import { useClaim } from '@/screens/home/streaks/useClaim';

interface ClaimListener {
  onClaim(coinsCredited: number): void;
  onCelebrationEnd(): void;
}

/** The banner's claim, which takes the reply's count even where there was nothing to collect. */
export function useHomeStreakClaim(listener: ClaimListener) {
  const queryClient = useQueryClient();
  return useClaim({
    ...listener,
    onReply(result) {
      if (!result.collectScreen) patchConfigStreakCount(queryClient, result.streakCount);
      return applyClaimReply(queryClient, result);
    },
  });
}
