import { InAppReview } from '@/platform/appStore/storeReview';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';

/** Follows a rating of five stars. Never rejects. */
export async function askForStoreReview(source: string): Promise<void> {
  try {
    if (!InAppReview.isAvailable() || !(await InAppReview.isInstalledFromPlayStore())) return;
    if (await InAppReview.show()) {
      trackEvent(ANALYTICS_EVENTS.PLAYSTORE_RATING_POPUP_VIEWED, { source });
    }
  } catch {
    // The rating has been sent; the store's own dialog is an extra.
  }
}
