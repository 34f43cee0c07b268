/*
 * Turns a product milestone into two events with separate parameters, one for the advertising
 * network and one for our own analytics. The exported loggers build both sets and pass them to
 * report, which sends them only when REGISTER_EVENTS is set. The loggers are async but await
 * nothing, so a resolved promise means that the calls were made, not that anything was delivered.
 */
import { REGISTER_EVENTS } from '@/config/buildConfig';
import {
  logStandardEvent,
  type StandardEvent,
  type StandardEventDetails,
} from '@/platform/analyticsVendors/appEvents';
import { analyticsLogger, logger } from '@/platform/diagnostics/logger';
import { getCachedUserConfig } from '@/services/userConfig/cachedUserConfig';
import { type EventParams, trackEvent } from './analytics';
import { ANALYTICS_EVENTS } from './events';

const DEFAULT_CURRENCY = 'INR';

// Product milestones as the advertising network's standard events, each mirrored as an analytics
// event of our own.

export async function logFBCompleteRegistration(
  registrationMethod: string,
  contentId: string,
): Promise<void> {
  report('CompletedRegistration', {
    details: {
      parameters: {
        RegistrationMethod: registrationMethod,
        ContentID: contentId,
        Currency: getReportingCurrency(),
      },
    },
    mirror: ANALYTICS_EVENTS.FB_COMPLETED_REGISTRATION,
    mirrorParams: { registration_method: registrationMethod, content_id: contentId },
  });
}

export async function logFBAchievedLevel(contentId: string | number): Promise<void> {
  // The same value goes out as Level to the network and as content_id in the mirror.
  report('AchievedLevel', {
    details: { parameters: { Level: contentId, Currency: getReportingCurrency() } },
    mirror: ANALYTICS_EVENTS.FB_ACHIEVED_LEVEL,
    mirrorParams: { content_id: contentId },
  });
}

export async function logFBViewedContent(contentId: string): Promise<void> {
  report('ViewedContent', {
    details: {
      parameters: { Success: 1, ContentID: contentId, Currency: getReportingCurrency() },
    },
    mirror: ANALYTICS_EVENTS.FB_VIEWED_CONTENT,
    mirrorParams: { content_id: contentId },
  });
}

export async function logFBRated(
  contentType: string,
  userId: string | number,
  rating: number,
): Promise<void> {
  // An empty string falls back too, and both events get the result: logFBRated('', 12, 4) sends
  // 'rating' as the type, 12 as the content id and 4 as the value to sum, out of 5.
  const type = contentType || 'rating';
  report('Rated', {
    details: {
      valueToSum: rating,
      parameters: { ContentType: type, ContentID: userId, MaxRatingValue: 5 },
    },
    mirror: ANALYTICS_EVENTS.FB_RATED,
    mirrorParams: { content_type: type, content_id: userId, rating },
  });
}

export async function logFBCompletedTutorial(contentId: string): Promise<void> {
  report('CompletedTutorial', {
    details: { parameters: { ContentID: contentId, Success: 1 } },
    mirror: ANALYTICS_EVENTS.FB_COMPLETED_TUTORIAL,
    mirrorParams: { content_id: contentId },
  });
}

/** The currency of the user's location, as far as the configuration knows it. */
export function getReportingCurrency(): string {
  // Read anew for each event, so a configuration that arrives later counts from the next one. A
  // missing configuration, location or currency, or an empty currency, gives 'INR'.
  return getCachedUserConfig()?.location?.currency || DEFAULT_CURRENCY;
}

interface Report {
  details: StandardEventDetails;
  mirror: string;
  mirrorParams: EventParams;
}

function report(event: StandardEvent, { details, mirror, mirrorParams }: Report): void {
  logger.log(`[Facebook Analytics DEV LOG]: ${event}`, mirrorParams);
  // The log line above is written in either case; both sends depend on this flag, so the network's
  // event and its mirror go out or stay back together.
  if (!REGISTER_EVENTS) return;
  logStandardEvent(event, details);
  trackEvent(mirror, mirrorParams);
  analyticsLogger.log(`Facebook event logged: ${event}`, mirrorParams);
}
