/*
 * Reports a link that brought the user along two roads. A link from a notification is recorded as
 * a click at every call, while the analytics event is held back for links already in a set that
 * lives as long as the process.
 */
import { type ClickOrigin, recordNotificationClicked } from '@/notifications/notificationEvents';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { type LinkSource, stripSourceFromUrl } from '@/services/links/linkSource';

const REMEMBERED_LINKS = 100;
const firedLinks = new Set<string>();

/** Reports that a link brought the user: to analytics once, as a click each time. */
export function fireDeeplinkEventOnce(
  link: string,
  source: LinkSource,
  origin: ClickOrigin = 'other',
): void {
  // Stands before the check for repeats, so that a second click on the same link still counts. The
  // timeout lets the caller's running code finish first.
  if (source === 'notification') {
    setTimeout(() => recordNotificationClicked(stripSourceFromUrl(link), origin), 0);
  }
  if (firedLinks.has(link)) return;
  trackEvent(ANALYTICS_EVENTS.OPENED_VIA_DEEPLINK, { deeplink: link, source });
  // The set grows to 101 links; the next new one empties it and is then its only entry, so an
  // earlier link can be reported again.
  if (firedLinks.size > REMEMBERED_LINKS) firedLinks.clear();
  firedLinks.add(link);
}
