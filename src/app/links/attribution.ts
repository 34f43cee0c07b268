/*
 * Starts the attribution SDK once the first interactions are over, and handles the two things it
 * reports. An attribution is stored, tracked as an event and partly copied to the user's
 * properties; a link goes to the deferred link routing. Both handlers are exported so that they
 * can be called without the SDK.
 */
import { useEffect } from 'react';
import { devMode, SINGULAR_SDK_KEY, SINGULAR_SDK_SECRET } from '@/config/buildConfig';
import { routeOrStoreDeferredLink } from '@/navigation/links/deferral';
import { attribution } from '@/platform/analyticsVendors/attribution';
import { logger } from '@/platform/diagnostics/logger';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';
import { getItem, MMKV_KEYS, setSingularAttribution } from '@/platform/storage/storage';
import { setUserProperties, trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';

const LINK_DOMAINS = ['go.mirelo.com'];
const AUTHORISATION_TIMEOUT_SECONDS = 30;
/**
 * Only these fields describe the user. The event and the stored copy get the whole attribution.
 */
const USER_PROPERTIES = [
  'campaign',
  'network',
  'campaign_id',
  'tracker',
  'sub_campaign',
  'creative',
];

/** Learns in release builds which campaign or link brought the user here. */
export function useAttribution(): void {
  useEffect(() => {
    const start = runAfterInteractions(startAttribution);
    return () => start.cancel();
  }, []);
}

function startAttribution(): void {
  if (devMode) {
    logger.log('[Singular Analytics DEV LOG]: SDK init skipped (debug mode)');
    return;
  }
  try {
    const userId = getItem(MMKV_KEYS.USER_ID);
    // The user ID is spread in only if storage has one, so before that the SDK starts without the
    // customUserId key.
    attribution.start({
      sdkKey: SINGULAR_SDK_KEY,
      sdkSecret: SINGULAR_SDK_SECRET,
      linkDomains: LINK_DOMAINS,
      authorisationTimeoutSeconds: AUTHORISATION_TIMEOUT_SECONDS,
      adNetworkAttribution: true,
      ...(userId && { customUserId: userId }),
      onAttribution: handleSingularAttribution,
      onLink: handleSingularLink,
    });
  } catch (error) {
    logger.error('[App] Singular SDK initialization error:', error);
  }
}

/**
 * The outer try catches what is thrown at once, such as reading from a missing argument; a
 * rejected routing promise arrives later and needs its own catch.
 */
export function handleSingularLink(found: { deeplink?: string }): void {
  try {
    const { deeplink } = found;
    if (typeof deeplink !== 'string' || !deeplink) return;
    routeOrStoreDeferredLink(deeplink, 'deeplink', 'singular').catch((error) =>
      logger.error('[Singular] link routing error:', error),
    );
  } catch (error) {
    logger.error('[Singular] link handler error:', error);
  }
}

export function handleSingularAttribution(found?: Record<string, unknown> | null): void {
  logger.info('[Singular] device attribution', found);
  if (!found) return;
  setSingularAttribution(found);
  trackEvent(ANALYTICS_EVENTS.SINGULAR_ATTRIBUTION_RECEIVED, found);

  // A missing or null field yields an empty list, which flatMap drops; anything else becomes a
  // pair of name and text. So campaign_id 42 gives ['campaign_id', '42'], and 0 or false is kept.
  const properties = USER_PROPERTIES.flatMap((name) =>
    found[name] === undefined || found[name] === null ? [] : [[name, String(found[name])]],
  );
  if (properties.length > 0) setUserProperties(Object.fromEntries(properties));
}
