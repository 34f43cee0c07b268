/*
 * Fans analytics calls out to Firebase, Mixpanel and, for a few conversion events and the user id,
 * Singular. The exported functions mostly forward to one shared UnifiedAnalytics, which checks the
 * build switch, starts Mixpanel if needed and then calls the vendors. The shared state is the flag
 * that tells whether Mixpanel's initialisation has settled. Failures are mostly kept from callers,
 * but flushing passes its own on, and identification waits for Firebase.
 */
import { MIXPANEL_PROJECT_TOKEN, REGISTER_EVENTS } from '@/config/buildConfig';
import { mixpanelAnalytics } from '@/platform/analyticsVendors/productAnalytics';
import { analyticsLogger } from '@/platform/diagnostics/logger';
import { ANALYTICS_EVENTS } from './events';
import { firebaseAnalytics } from './firebaseAnalytics';
import {
  singularEvent,
  singularEventWithArgs,
  singularSetCustomUserId,
  singularUnsetCustomUserId,
} from './singularAnalytics';

export type EventParams = Record<string, unknown>;

/** Sends an event to the analytics vendors. Never throws and waits for nothing. */
export const trackEvent = (eventName: string, params?: EventParams): void =>
  analytics.trackEvent(eventName, params);

export const logScreenView = (screenName: string, screenClass: string): void =>
  analytics.logScreenView(screenName, screenClass);

/** Tells the vendors who the user is; the backend's id may follow in a later call. */
export const identify = (providerUserId: string, backendUserId?: number | null): Promise<void> =>
  analytics.identify(providerUserId, backendUserId);

export const setUserProperties = (properties: EventParams): void =>
  analytics.setUserProperties(properties);

/**
 * The two arguments go to different vendors: the properties to Mixpanel, the profile id to
 * Firebase.
 */
export const setDefaultEventParameters = (
  superProperties: EventParams,
  profileUserId?: number,
): void => analytics.setDefaultEventParameters(superProperties, profileUserId);

/** Sends what product analytics still holds. Unlike the others it can fail. */
export const flushAnalytics = (): Promise<void> => analytics.flush();

/** Makes the vendors forget the user. */
export const reset = (): void => analytics.reset();

/**
 * The method travels as `item`, so 'google' is sent as { item: 'google' }. The event is not a
 * conversion event and therefore does not reach Singular.
 */
export function firePostAuthAnalyticsEvents(method: string): void {
  trackEvent(ANALYTICS_EVENTS.AUTH_COMPLETED, { item: method });
}

/** Properties of the person in product analytics alone. */
export function setMixpanelUserProperties(properties: EventParams): void {
  // Bypasses the shared instance and so has to check the switch itself. The instance's
  // setUserProperties would copy text values to Firebase as well.
  if (REGISTER_EVENTS) mixpanelAnalytics.setUserProperties(properties);
}

/** Properties that product analytics adds to every later event. */
export function setMixpanelSuperProperties(properties: EventParams): void {
  if (REGISTER_EVENTS) mixpanelAnalytics.setSuperProperties(properties);
}

/**
 * The events that also go to Singular; adding a name here is all it takes to send another. The set
 * is typed for plain strings because trackEvent looks up arbitrary names, which a set of the
 * literal types would not accept.
 */
const CONVERSION_EVENTS: ReadonlySet<string> = new Set([
  ANALYTICS_EVENTS.ONBOARDING_COMPLETED,
  ANALYTICS_EVENTS.USER_FIRST_5_MESSAGE_SENT,
  ANALYTICS_EVENTS.USER_FIRST_25_MESSAGE_SENT,
  ANALYTICS_EVENTS.USER_FIRST_50_MESSAGE_SENT,
]);

/**
 * Turns a rejection into a normal result where there is no caller to hand it to.
 */
const ignoreFailure = () => undefined;

/** Fans every call out to the vendors, or only logs it where the build registers no events. */
export class UnifiedAnalytics {
  /**
   * Created by getInstance on first use. The constructor is not private, so an instance made
   * directly would have its own initialisation flag.
   */
  private static instance: UnifiedAnalytics | undefined;
  /**
   * True once an initialisation has settled, whether it succeeded or not.
   */
  private mixpanelInitialized = false;

  /**
   * Starts the initialisation without waiting for it, so the vendor call that follows is made
   * before it has settled.
   */
  private initializeMixpanel(): void {
    if (this.mixpanelInitialized) return;
    const settled = () => {
      this.mixpanelInitialized = true;
    };
    // The same handler serves both outcomes. A failure is thereby handled, and it also sets the
    // flag, so tracking calls do not retry; only flush initialises again.
    mixpanelAnalytics.initialize(MIXPANEL_PROJECT_TOKEN).then(settled, settled);
  }

  trackEvent(eventName: string, params?: EventParams): void {
    analyticsLogger.log('[Analytics] trackEvent:', eventName, params ?? {});
    if (!REGISTER_EVENTS) return;
    this.initializeMixpanel();
    // Firebase is always given an object, and its rejection is dropped here because this method
    // returns nothing that could carry it.
    firebaseAnalytics.logEvent(eventName, params ?? {}).catch(ignoreFailure);
    mixpanelAnalytics.track(eventName, params);
    // An event such as 'logout' ends here, having reached Firebase and Mixpanel.
    if (!CONVERSION_EVENTS.has(eventName)) return;
    // Singular has separate calls for events with and without arguments. An empty object counts as
    // having them; only missing parameters take the other branch.
    if (params) singularEventWithArgs(eventName, params);
    else singularEvent(eventName);
  }

  /**
   * Firebase has a call of its own for screens, whereas Mixpanel gets an ordinary 'screen_viewed'
   * event. Going through trackEvent instead would send that event to Firebase too, next to its
   * screen view.
   */
  logScreenView(screenName: string, screenClass: string): void {
    analyticsLogger.log('[Analytics] logScreenView:', screenName, screenClass);
    if (!REGISTER_EVENTS) return;
    this.initializeMixpanel();
    firebaseAnalytics.logScreenView(screenName, screenClass).catch(ignoreFailure);
    mixpanelAnalytics.track('screen_viewed', {
      screen_name: screenName,
      screen_class: screenClass,
    });
  }

  async identify(providerUserId: string, backendUserId?: number | null): Promise<void> {
    analyticsLogger.log('[Analytics] identify:', providerUserId, backendUserId);
    if (!REGISTER_EVENTS) return;
    this.initializeMixpanel();
    // Null, undefined and 0 all count as no backend id yet; Mixpanel and Singular then hear
    // nothing until a later call brings one. They take text, so 857 becomes '857'.
    if (backendUserId) {
      mixpanelAnalytics.identify(String(backendUserId));
      singularSetCustomUserId(String(backendUserId));
    }
    // The returned promise waits for this step alone and rejects if it does. Firebase is told null
    // when the backend id is missing, so a later call without one does not leave the choice open.
    await firebaseAnalytics.setUserId(providerUserId, backendUserId ?? null);
  }

  setUserProperties(properties: EventParams): void {
    analyticsLogger.log('[Analytics] setUserProperties:', properties);
    if (!REGISTER_EVENTS) return;
    this.initializeMixpanel();
    mixpanelAnalytics.setUserProperties(properties);
    // Firebase receives one call for each text property. Numbers, booleans and nested values are
    // skipped, not converted: { campaign: 'spring', clicks: 3 } sets only campaign.
    for (const [name, value] of Object.entries(properties)) {
      if (typeof value === 'string') void firebaseAnalytics.setUserProperty(name, value);
    }
  }

  setDefaultEventParameters(superProperties: EventParams, profileUserId?: number): void {
    analyticsLogger.log('[Analytics] setDefaultEventParameters:', superProperties, profileUserId);
    if (!REGISTER_EVENTS) return;
    this.initializeMixpanel();
    // Without a profile id, or with 0, Firebase keeps the default parameters it already has; they
    // are not cleared. Clearing goes through reset.
    if (profileUserId) void firebaseAnalytics.setDefaultEventParameters(profileUserId);
    mixpanelAnalytics.setSuperProperties(superProperties);
  }

  async flush(): Promise<void> {
    if (!REGISTER_EVENTS) return;
    // Waits for the initialisation, unlike the other methods, and asks for it whatever the flag
    // says. If it fails, the flush is still attempted, and the outcome of that flush is what the
    // caller sees.
    await mixpanelAnalytics.initialize(MIXPANEL_PROJECT_TOKEN).catch(ignoreFailure);
    this.mixpanelInitialized = true;
    await mixpanelAnalytics.flush();
  }

  /**
   * The initialisation flag stays set, because forgetting the user does not undo the start of
   * Mixpanel.
   */
  reset(): void {
    analyticsLogger.log('[Analytics] reset');
    if (!REGISTER_EVENTS) return;
    this.initializeMixpanel();
    // The first null clears the user id, the second the profile id held in the default event
    // parameters.
    void firebaseAnalytics.setUserId(null, null);
    mixpanelAnalytics.reset();
    singularUnsetCustomUserId();
  }

  static getInstance(): UnifiedAnalytics {
    UnifiedAnalytics.instance ??= new UnifiedAnalytics();
    return UnifiedAnalytics.instance;
  }
}

/**
 * The functions at the top use this constant only when they are called, so it may be declared
 * last. Calling one of them while this module is still loading would throw.
 */
export const analytics = UnifiedAnalytics.getInstance();
