/*
 * Keeps the scroll offset from which the banner's tuck is measured. Every scroll change passes
 * through the ratchet, while the caller overrides the base when a landing starts or ends.
 */
import { useEffect } from 'react';
import { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import {
  BANNER_SCROLL_LANDING,
  BANNER_SCROLL_UNANCHORED,
  ratchetScrollBase,
} from '@/screens/home/chrome/sceneBannerReserve';

/** The scroll offset at which the banner shows in full. The selected tab's scene writes it too. */
export function useBannerScrollBase(bannerScrollY: SharedValue<number>, isActive: boolean) {
  const scrollBase = useSharedValue(BANNER_SCROLL_UNANCHORED);

  useEffect(() => {
    if (!isActive) scrollBase.set(BANNER_SCROLL_UNANCHORED);
  }, [isActive, scrollBase]);

  useAnimatedReaction(
    () => bannerScrollY.get(),
    (scrollY) => {
      const next = ratchetScrollBase(scrollBase.get(), scrollY);
      // Writes only a real change, to spare whatever depends on the base.
      if (next !== scrollBase.get()) scrollBase.set(next);
    },
  );

  return {
    scrollBase,
    // A list pulled past its top has a negative offset; at -30 the base becomes 0.
    rebase: () =>
      scrollBase.set(isActive ? Math.max(bannerScrollY.get(), 0) : BANNER_SCROLL_UNANCHORED),
    armLanding: () => scrollBase.set(BANNER_SCROLL_LANDING),
  };
}
