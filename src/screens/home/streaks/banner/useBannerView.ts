import { useEffect, useState } from 'react';
import { logger } from '@/platform/diagnostics/logger';

type BannerView = Awaited<ReturnType<typeof loadView>>;

const loadView = () => import('./view/StreakBanner');

/** The banner's drawing, which the home screen's first picture does not wait for. */
export function useBannerView(isWanted: boolean): BannerView['StreakBanner'] | undefined {
  const [view, setView] = useState<BannerView>();

  useEffect(() => {
    if (!isWanted) return;
    loadView().then(setView, (error) => logger.warn('[StreakBanner] Not loaded:', error));
  }, [isWanted]);

  return view?.StreakBanner;
}
