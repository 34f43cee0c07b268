/*
 * Holds a claim back until the timeline has revealed its source: claimFromHero takes preparingRef,
 * awaits revealClaimSource, and then claims if the lock is still open. The focus effect's cleanup
 * advances a counter, and a run that finds it changed ends without claiming.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useRef, useState } from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import type { TimelineHandle } from '@/screens/home/streaks/screen/timeline/timelineHandle';

interface HeroClaimOptions {
  scrollRef: RefObject<TimelineHandle | null>;
  claim: () => void;
  isClaimLocked: boolean;
}

/** A claim from the hero first brings the card into view from which the coins will fly. */
export function useStreakHeroClaim({ scrollRef, claim, isClaimLocked }: HeroClaimOptions) {
  const [isPreparing, setIsPreparing] = useState(false);
  // Set at once, unlike the state, so a second press before the next render is already turned
  // away.
  const preparingRef = useRef(false);
  const blurCountRef = useRef(0);
  const latestRef = useLatest({ claim, isClaimLocked });

  useFocusEffect(() => {
    setIsPreparing(false);
    return () => {
      blurCountRef.current += 1;
      preparingRef.current = false;
    };
  });

  const claimFromHero = async () => {
    if (preparingRef.current || latestRef.current.isClaimLocked) return;
    const blurCount = blurCountRef.current;
    const isCancelled = () => blurCountRef.current !== blurCount;
    preparingRef.current = true;
    setIsPreparing(true);

    await scrollRef.current?.revealClaimSource(isCancelled);
    // Leaves the flag as it is: the cleanup has released it, and a newer run may hold it by now.
    if (isCancelled()) return;
    // Read anew, since the lock may have closed during the reveal.
    if (!latestRef.current.isClaimLocked) latestRef.current.claim();
    preparingRef.current = false;
    setIsPreparing(false);
  };

  return { claimFromHero, isPreparing, preparingRef };
}
