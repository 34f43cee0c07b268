/*
 * Asks two advertising vendors for the link that led to the installation, and the shop for its
 * referrer, each after the first interactions. Every source returns a function that ends it, and
 * the hook calls these on unmount. A link passes two checks before it counts, one in memory and
 * one in storage. Facebook links are only kept as pending, whereas Google links go through the
 * deferred link routing.
 */
import { useEffect } from 'react';
import { routeOrStoreDeferredLink } from '@/navigation/links/deferral';
import { isOpenableLink } from '@/navigation/links/linkState';
import { keepPendingLink } from '@/navigation/links/pendingLink';
import { deepLinkLogger, logger } from '@/platform/diagnostics/logger';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';
import { wait } from '@/platform/lifecycle/Timer';
import { facebookDeferredLink } from '@/platform/links/facebookDeferredLink';
import {
  fetchDeferredAppLink,
  getInstallReferrer,
  isGoogleAttributionAvailable,
  subscribeDeferredDeepLink,
} from '@/platform/links/googleAttribution';
import {
  isFBDeferredLinkConsumed,
  isGoogleDeferredLinkConsumed,
  isInstallReferrerFetched,
  markFBDeferredLinkConsumed,
  markGoogleDeferredLinkConsumed,
  markInstallReferrerFetched,
} from '@/platform/storage/storage';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';

/** The vendors may need a moment before they know the link. */
const SECOND_ATTEMPT_MS = 500;

/** Picks up the link that led to the installation, and the referrer of the shop. */
export function useDeferredLinks(): void {
  useEffect(() => {
    const endings = [takeFacebookLink(), takeGoogleLink(), readInstallReferrer()];
    return () => {
      for (const end of endings) end();
    };
  }, []);
}

/**
 * These live outside the hook so that a remount in the same run still recognises the links it has
 * handled.
 */
const seenFacebookLinks = createSeenLinks();
const seenGoogleLinks = createSeenLinks();

export function takeFacebookLink(): () => void {
  const service = facebookDeferredLink;
  if (!service) return () => {};
  const step = runAfterInteractions(() => {
    askTwice(() => service.fetchDeferredAppLink())
      .then((link) => {
        // This path has no flag like the Google one: a fetch already under way at unmount still
        // hands over its link, which is at most put aside as pending.
        if (link) consumeFacebookLink(link);
      })
      .catch((error) =>
        logger.error('[RootNavigator] Error fetching FB deferred deep link', error),
      );
  });
  return step.cancel;
}

function consumeFacebookLink(link: string): void {
  // Both checks are needed. After links A, B and A again, the stored mark names B, and only the
  // set recognises the second A; after a restart the set is empty, and only the mark is left.
  if (seenFacebookLinks.has(link) || isFBDeferredLinkConsumed(link)) return;
  trackEvent(ANALYTICS_EVENTS.FB_DEEPLINK_RECEIVED, { deeplink: link });
  // Marked before the test below, so a link the app cannot open is also tracked once and then left
  // alone.
  seenFacebookLinks.add(link);
  markFBDeferredLinkConsumed(link);
  if (isOpenableLink(link)) keepPendingLink(link, 'organic', 'facebook');
}

export function takeGoogleLink(): () => void {
  if (!isGoogleAttributionAvailable()) return () => {};
  // Cancelling the step cannot recall a request that is already running. The flag makes its late
  // result, and any late report, go unused.
  let isWanted = true;
  let unsubscribe = () => {};

  const step = runAfterInteractions(() => {
    askTwice(fetchDeferredAppLink)
      .then((link) => {
        if (!isWanted) return;
        if (link) return consumeGoogleLink(link);
        // Reached only if both requests found nothing. Nothing is awaited between the flag check
        // and this assignment, so the ending cannot slip in between and miss the subscription.
        unsubscribe = subscribeDeferredDeepLink(({ deeplink }) => {
          try {
            if (isWanted && deeplink) consumeGoogleLink(deeplink);
          } catch (error) {
            logger.error('[RootNavigator] Error in Google DDL listener', error);
          }
        });
      })
      .catch((error) =>
        logger.error('[RootNavigator] Error fetching Google deferred deep link', error),
      );
  });
  return () => {
    isWanted = false;
    step.cancel();
    unsubscribe();
  };
}

function consumeGoogleLink(link: string): void {
  if (seenGoogleLinks.has(link) || isGoogleDeferredLinkConsumed(link)) return;
  trackEvent(ANALYTICS_EVENTS.GOOGLE_DEEPLINK_RECEIVED, { deeplink: link });
  // Remembered before the routing starts, so the same link reported meanwhile is refused. The
  // stored mark waits until routing has succeeded; after a failure a later run may therefore take
  // the link again.
  seenGoogleLinks.add(link);
  routeOrStoreDeferredLink(link, 'deeplink', 'google')
    .then(() => markGoogleDeferredLinkConsumed(link))
    .catch((error) => logger.error('[RootNavigator] Error handling Google DDL', error));
}

function readInstallReferrer(): () => void {
  if (!isGoogleAttributionAvailable()) return () => {};
  if (isInstallReferrerFetched()) {
    deepLinkLogger.log('The install referrer was fetched already');
    return () => {};
  }
  const step = runAfterInteractions(() => {
    getInstallReferrer()
      .then((answer) => {
        // An answer without a referrer also counts as fetched. If the request fails the mark is
        // not set, and the next start asks again.
        markInstallReferrerFetched();
        deepLinkLogger.log('Install referrer:', answer?.installReferrer || 'none');
      })
      .catch((error) => logger.error('[RootNavigator] Error fetching install referrer', error));
  });
  return step.cancel;
}

/** Only a failure of the first attempt is one. */
async function askTwice(
  fetchLink: () => Promise<string | null | undefined>,
): Promise<string | null | undefined> {
  const link = await fetchLink();
  if (link) return link;
  await wait(SECOND_ATTEMPT_MS);
  // A failed second request counts as no link, so the Google path goes on to subscribe instead of
  // ending in its error handler.
  return fetchLink().catch(() => null);
}

const REMEMBERED_LINKS = 100;

/** A link can arrive twice in one run; the stored mark knows only the last one. */
function createSeenLinks() {
  const links = new Set<string>();
  return {
    has: (link: string) => links.has(link),
    add(link: string) {
      // The size is tested before adding, so the set grows to 101 links; the next one empties it
      // and becomes its only entry.
      if (links.size > REMEMBERED_LINKS) links.clear();
      links.add(link);
    },
  };
}
