/*
 * Passes events, screen views and user identity to the analytics vendor through one shared
 * instance, created when the module loads. The constructor starts initialization, and until that
 * ends, logEvent and logScreenView store their calls in eventQueue; the replay then sends them
 * through the same two methods. Identity, user properties and default parameters skip the queue
 * and go straight to the vendor. Failed events and screen views are reported and rethrown, while
 * failures of the other calls are reported and swallowed.
 */
import { type EventAnalytics, getEventAnalytics } from '@/platform/analyticsVendors/eventAnalytics';
import { getPlayServices } from '@/platform/analyticsVendors/playServices';
import { logger } from '@/platform/diagnostics/logger';
import { logError } from '@/services/crashReporting';

type EventParameters = Record<string, unknown>;

/**
 * The type field tells the two shapes apart, so that replay can pick the matching method and
 * arguments.
 */
type QueuedCall = { timestamp: number } & (
  | { type: 'event'; data: { event: string; params: EventParameters } }
  | { type: 'screenView'; data: { screenName: string; screenClass: string } }
);

const MAX_QUEUED_CALLS = 100;

/** Holds events back until event analytics is ready, then replays them in order. */
export class FirebaseAnalytics {
  private static instance: FirebaseAnalytics | undefined;

  /**
   * True once initialization has ended, even in failure. Later calls then reach the vendor check
   * and reject instead of filling the queue.
   */
  private isInitialized = false;
  private eventQueue: QueuedCall[] = [];
  private initializationPromise: Promise<void> | null = null;
  private readonly analyticsInstance: EventAnalytics | null;

  static getInstance(): FirebaseAnalytics {
    FirebaseAnalytics.instance ??= new FirebaseAnalytics();
    return FirebaseAnalytics.instance;
  }

  constructor() {
    // Looked up once: if there is no vendor at this moment, the instance stays without one.
    this.analyticsInstance = getEventAnalytics();
    void this.initialize();
  }

  initialize(): Promise<void> {
    // The constructor's run and later calls share one promise, which is kept after it settles, so
    // the check and the replay happen once per instance. It resolves after a failed initialization
    // too.
    this.initializationPromise ??= this.runInitialization();
    return this.initializationPromise;
  }

  /** Rejects when the vendor refuses the event. */
  async logEvent(event: string, params: EventParameters): Promise<void> {
    if (!this.isInitialized) {
      // A queued call resolves at once, so its caller does not hear of a failure during the
      // replay.
      this.enqueue({ type: 'event', data: { event, params }, timestamp: Date.now() });
      return;
    }
    try {
      // The vendor is fetched inside the try block, so a missing one is reported and rethrown just
      // like a refused event.
      await this.vendor().logEvent(event, params);
    } catch (error) {
      reportFailure('Error logging event in Firebase Analytics:', error, {
        method: 'logEvent',
        event,
        params: JSON.stringify(params),
      });
      throw error;
    }
  }

  /** Rejects when the vendor refuses the screen view. */
  async logScreenView(screenName: string, screenClass: string): Promise<void> {
    if (!this.isInitialized) {
      this.enqueue({
        type: 'screenView',
        data: { screenName, screenClass },
        timestamp: Date.now(),
      });
      return;
    }
    try {
      await this.vendor().logScreenView({ screen_name: screenName, screen_class: screenClass });
    } catch (error) {
      reportFailure('Error logging screen view in Firebase Analytics:', error, {
        method: 'logScreenView',
        screenName,
        screenClass,
      });
      throw error;
    }
  }

  /**
   * Sets the id first and the default parameters second; if the first step fails, the second is
   * not tried. For example, setUserId('uid', 857) sends 'uid' and 857 as defaults, and without a
   * second argument the profile id is sent as null. A call during initialization does not wait for
   * the queue.
   */
  async setUserId(userId: string | null, userConfigId?: number | null): Promise<void> {
    try {
      await this.vendor().setUserId(userId);
      await this.vendor().setDefaultEventParameters({
        tracking_firebase_uid: userId,
        tracking_profile_user_id: userConfigId ?? null,
      });
    } catch (error) {
      reportFailure('Error setting user ID in Firebase Analytics:', error, {
        method: 'setUserId',
        userId,
        userConfigId,
      });
    }
  }

  async setDefaultEventParameters(userConfigId: number | null): Promise<void> {
    try {
      await this.vendor().setDefaultEventParameters({ tracking_profile_user_id: userConfigId });
    } catch (error) {
      reportFailure('Error setting default event parameters in Firebase Analytics:', error, {
        method: 'setDefaultEventParameters',
        userConfigId,
      });
    }
  }

  async setUserProperty(property: string, value: string): Promise<void> {
    try {
      await this.vendor().setUserProperty(property, value);
    } catch (error) {
      reportFailure('Error setting user property in Firebase Analytics:', error, {
        method: 'setUserProperty',
        property,
        value,
      });
    }
  }

  private async runInitialization(): Promise<void> {
    try {
      // Problems with Play Services are handled inside this call and do not end the
      // initialization; a missing vendor, found in the next step, does.
      await checkPlayServices();
      this.checkReady();
      // Must come before the replay, which goes through logEvent and logScreenView: with the flag
      // still false they would put each call back into the queue. Events logged while the replay
      // runs go directly to the vendor.
      this.isInitialized = true;
      logger.log('[Firebase Analytics]: Initialized successfully');
      await this.replayQueue();
    } catch (error) {
      reportFailure('[Firebase Analytics]: Initialization failed:', error, {
        context: 'FirebaseAnalytics.initialize',
      });
      this.isInitialized = true;
    }
  }

  private checkReady(): void {
    try {
      this.vendor();
      logger.log('[Firebase]: Firebase ready check passed');
    } catch (error) {
      logger.error('[Firebase]: Firebase ready check failed:', error);
      throw error;
    }
  }

  /**
   * Turns a missing vendor into an exception, so that the callers need one catch block for both a
   * missing vendor and a failed call.
   */
  private vendor(): EventAnalytics {
    if (!this.analyticsInstance) throw new Error('Analytics instance is null');
    return this.analyticsInstance;
  }

  private enqueue(call: QueuedCall): void {
    // At the limit the oldest call gives way: with 100 waiting, the next one removes the first,
    // and the length stays 100.
    if (this.eventQueue.length >= MAX_QUEUED_CALLS) {
      logger.warn('[Firebase]: Event queue full, dropping oldest event');
      this.eventQueue.shift();
    }
    this.eventQueue.push(call);
    logger.log('[Firebase]: Event queued:', call.type);
  }

  private async replayQueue(): Promise<void> {
    if (this.eventQueue.length === 0) return;
    logger.log(`[Firebase]: Processing ${this.eventQueue.length} queued events`);
    // The calls are taken out of the field before the first is sent, so none stays queued, whether
    // its replay succeeds or fails.
    const calls = this.eventQueue;
    this.eventQueue = [];
    for (const call of calls) {
      try {
        // Waiting for each call keeps the order. A failure has already been reported by the method
        // that sent it, so it is only logged here and the loop continues.
        await this.replay(call);
      } catch (error) {
        logger.error('[Firebase]: Error processing queued event:', error);
      }
    }
  }

  private replay(call: QueuedCall): Promise<void> {
    return call.type === 'event'
      ? this.logEvent(call.data.event, call.data.params)
      : this.logScreenView(call.data.screenName, call.data.screenClass);
  }
}

export const firebaseAnalytics = FirebaseAnalytics.getInstance();

/**
 * These functions are tied to the shared instance, so callers can import and pass them without
 * binding a method.
 */
export const logEvent = (event: string, params: EventParameters) =>
  firebaseAnalytics.logEvent(event, params);
export const logScreenView = (screenName: string, screenClass: string) =>
  firebaseAnalytics.logScreenView(screenName, screenClass);
export const setUserId = (userId: string | null, userConfigId?: number | null) =>
  firebaseAnalytics.setUserId(userId, userConfigId);
export const setDefaultEventParameters = (userConfigId: number | null) =>
  firebaseAnalytics.setDefaultEventParameters(userConfigId);

/** Events flow without these services too; a device that lacks them is only reported. */
async function checkPlayServices(): Promise<void> {
  const playServices = getPlayServices();
  if (!playServices) {
    logger.warn('[Firebase Analytics]: GooglePlayServices module not available');
    return;
  }
  try {
    const { isAvailable, statusCode, statusMessage } = await playServices.checkAvailability();
    if (isAvailable) {
      logger.log('[Firebase]: Google Play Services available');
      return;
    }
    logger.error('[Firebase]: Google Play Services not available:', statusMessage);
    logError(new Error('Google Play Services unavailable'), {
      statusCode,
      statusMessage,
      platform: 'android',
    });
  } catch (error) {
    // Not rethrown, because runInitialization would take it for a failed start and skip the
    // replay.
    logger.error('[Firebase]: Error checking Google Play Services:', error);
  }
}

function reportFailure(message: string, error: unknown, attributes: EventParameters): void {
  logger.error(message, error);
  logError(error, attributes);
}
