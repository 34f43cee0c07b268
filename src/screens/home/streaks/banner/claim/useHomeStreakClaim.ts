import { useQueryClient } from '@tanstack/react-query';
import { patchConfigStreakCount } from '@/screens/home/streaks/configPatches';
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
    onReply({ collectScreen, streakCount }) {
      if (!collectScreen) patchConfigStreakCount(queryClient, streakCount);
    },
  });
}
