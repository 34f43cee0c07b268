/*
 * Decides whether a link may open now or has to wait for sign-in and onboarding. Both link
 * functions ask hasCompletedOnboarding and share the one place for a waiting link behind
 * keepPendingLink, pendingLink and dropPendingLink. One of them only defers, for a user who is
 * already signed in; the other tries to navigate first and falls back to keeping the link.
 */
import type { ClickOrigin } from '@/notifications/notificationEvents';
import { deepLinkLogger } from '@/platform/diagnostics/logger';
import type { InstallSource } from '@/platform/storage/storage';
import { type LinkSource, tagUrlWithSource } from '@/services/links/linkSource';
import { useAuthStore } from '@/services/session/authStore';
import { getOnboardingCompleted, getUserConfig } from '@/services/userConfig/userConfigCache';
import { navigationRef } from '../navigationRef';
import { isOpenableLink } from './linkState';
import { navigateFromDeepLink } from './navigateFromDeepLink';
import { fireDeeplinkEventOnce } from './openedEvent';
import { dropPendingLink, keepPendingLink, pendingLink } from './pendingLink';

export async function hasCompletedOnboarding(): Promise<boolean> {
  const stored = await getOnboardingCompleted();
  // Only null or undefined leads on to the config: a stored false is an answer and saves the
  // second lookup. A missing config counts as not completed.
  return stored ?? (await getUserConfig())?.onboarding_completed === true;
}

/** Keeps a signed-in user's link until the profile is created; false when it already is. */
export async function deferDeepLinkUntilOnboarding(
  link: string,
  source: LinkSource,
  origin: ClickOrigin = 'other',
): Promise<boolean> {
  try {
    const isOnboarded = await hasCompletedOnboarding();
    if (isOnboarded) return false;
    keepPendingLink(link, source);
    deepLinkLogger.log('Deferred deep link until onboarding completes:', {
      link,
      isOnboarded,
      source,
    });
    fireDeeplinkEventOnce(link, source, origin);
    return true;
  } catch (error) {
    deepLinkLogger.error('Error deferring deep link for onboarding check:', error);
    return false;
  }
}

/**
 * Opens a link that an install or attribution service found out, or keeps it for later. A different
 * link that already waits goes first, and this one is dropped.
 */
export async function routeOrStoreDeferredLink(
  link: string,
  source: LinkSource = 'deeplink',
  installSource: InstallSource | 'singular' = 'deeplink',
): Promise<'navigated' | 'stored'> {
  // The answer 'stored' says only that nothing was opened: a link that cannot be opened is not
  // kept either.
  if (!isOpenableLink(link)) return 'stored';
  const canOpen = useAuthStore.getState().isAuthenticated && (await hasCompletedOnboarding());
  // Readiness is read after the wait above, since the navigator can come or go in the meantime.
  if (canOpen && navigationRef.isReady()) {
    const tagged = source === 'organic' ? link : tagUrlWithSource(link, source);
    if (navigateFromDeepLink(navigationRef, tagged) === 'navigated') {
      // Whatever link was waiting goes too, not just this one.
      dropPendingLink();
      return 'navigated';
    }
  }

  const waiting = pendingLink();
  if (!waiting || waiting === link) {
    keepPendingLink(link, source, installSource);
  } else {
    deepLinkLogger.log('Pending deep-link slot occupied; keeping first link', {
      pending: waiting,
      link,
      source,
    });
  }
  return 'stored';
}
