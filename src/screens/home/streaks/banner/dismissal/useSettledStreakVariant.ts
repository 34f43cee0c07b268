import { useState } from 'react';
import { useHomeModalGateStore } from '@/components/dialogs/homeModalGateStore';
import { useTimeout } from '@/components/lifecycle/useTimeout';
import { useNotificationBannerStore } from '@/notifications/bannerStore';
import type { StreakBannerVariant } from '../offer/variants';

const BANNER_SETTLE_MS = 1000;

/**
 * Holds a new banner back until the screen has been free of modals and notifications for a while.
 * One that is up stays up, and changes its variant at once.
 */
export function useSettledStreakVariant(requested: StreakBannerVariant): StreakBannerVariant {
  const [isSettled, setIsSettled] = useState(false);
  if (isSettled && requested === 'none') setIsSettled(false);

  const isWaiting = requested !== 'none' && !isSettled;
  const waitsForModal = useHomeModalGateStore((gate) => isWaiting && gate.modalActive);
  const waitsForNotice = useNotificationBannerStore(({ items }) => isWaiting && items.length > 0);
  const isSettling = isWaiting && !waitsForModal && !waitsForNotice;
  useTimeout(isSettling ? BANNER_SETTLE_MS : null, () => setIsSettled(true));

  return isSettled ? requested : 'none';
}
