/*
 * Listens on one socket channel while the calling component is mounted and hands every envelope to
 * `routeDynamicEvent`. Names with an external prefix go to analytics as they are; the others are
 * matched against `DynamicEventNames` and passed to a handler with their payload as a record. The
 * handlers reduce untyped fields to text or undefined, then either emit an app event or write to
 * the rating nudge store. An envelope without a name, or with an unknown one, is logged and
 * dropped.
 */
import { useEffect } from 'react';
import { logger } from '@/platform/diagnostics/logger';
import { processExternalEvent } from '@/services/analytics/externalEvents';
import { AppEvents, appEventEmitter } from '@/services/appEvents';
import { useRatingNudgeStore } from '@/services/rating/ratingNudgeStore';
import { socketClient } from '@/services/socket/socketClient';
import { SOCKET_EVENTS } from '@/services/socket/socketEvents';
import { asRecord } from '@/values/records';
import { optionalText } from '@/values/text';

export const DYNAMIC_EVENT_SOCKET_CHANNEL = SOCKET_EVENTS.dynamicEvent;

export const DynamicEventNames = {
  EpisodeRatingPopup: 'event:episode_rating_popup',
  ChatToast: 'event:chat_toast',
  RatingNudge: 'event:rating_nudge',
} as const;

type Payload = Readonly<Record<string, unknown>>;

/**
 * Anchored at the start: `mixpanel:level_up:7` matches, `not:mixpanel:level_up` does not.
 */
const EXTERNAL_EVENT = /^(fb|mixpanel):/;

/** Carries out what the server pushes, as long as the calling view is there. */
export function useDynamicSocketEvents(): void {
  // The handler is a module-level function that reads nothing from the render, so one subscription
  // per mount is enough.
  useEffect(() => {
    socketClient.on(DYNAMIC_EVENT_SOCKET_CHANNEL, routeDynamicEvent);
    return () => socketClient.removeListener(DYNAMIC_EVENT_SOCKET_CHANNEL);
  }, []);
}

export function routeDynamicEvent(envelope: unknown): void {
  // An envelope that is null ends up without an event name too, and so in the warning below.
  const { event, payload: received } = asRecord(envelope);
  if (typeof event !== 'string' || event === '') {
    logger.warn('[dynamicEvents] Received envelope without event name, ignoring');
    return;
  }
  logger.log('[dynamicEvents] Routing event:', event, received);
  // This comes before the payload is looked at: an external event carries all it has to say in its
  // name, and a payload sent with it is dropped.
  if (EXTERNAL_EVENT.test(event)) {
    void processExternalEvent(event);
    return;
  }

  // A payload that is missing or null becomes a record without fields, so the handlers can
  // destructure it and fall back on their defaults.
  const payload = asRecord(received);
  switch (event) {
    case DynamicEventNames.EpisodeRatingPopup:
      handleEpisodeRatingPopup(payload);
      break;
    case DynamicEventNames.ChatToast:
      handleChatToast(payload);
      break;
    case DynamicEventNames.RatingNudge:
      handleRatingNudge(payload);
      break;
    default:
      logger.info('[dynamicEvents] Unknown dynamic event:', event);
  }
}

function handleEpisodeRatingPopup({ bot_id, title, subtitle, event_name }: Payload): void {
  const target = bot_id ? `for bot_id: ${bot_id}` : '';
  logger.log('[dynamicEvents] Emitting episode_rating_popup', target);
  // A numeric id stays a number and a textual one stays text, so 7 and '7' reach the listeners as
  // different values. Without an event name the popup goes by 'generic'.
  appEventEmitter.emit(AppEvents.EpisodeRatingPopup, {
    bot_id: typeof bot_id === 'number' ? bot_id : optionalText(bot_id),
    title: optionalText(title),
    subtitle: optionalText(subtitle),
    event_name: optionalText(event_name) ?? 'generic',
  });
}

function handleChatToast({ text, text_color, bg_color }: Payload): void {
  // The text is the one field a toast can't do without; missing colours are passed on as
  // undefined.
  if (typeof text !== 'string' || text === '') {
    logger.warn('[dynamicEvents] chat_toast received with empty text, ignoring');
    return;
  }
  logger.log('[dynamicEvents] Emitting chat_toast');
  appEventEmitter.emit(AppEvents.ChatToast, {
    text,
    text_color: optionalText(text_color),
    bg_color: optionalText(bg_color),
  });
}

function handleRatingNudge({ title, subtitle, event_name }: Payload): void {
  logger.log('[dynamicEvents] Triggering rating_nudge', event_name ?? '');
  // This runs outside of any render, so the store is reached through `getState` and not as a hook.
  useRatingNudgeStore.getState().triggerDynamic({
    title: optionalText(title),
    subtitle: optionalText(subtitle),
    event: optionalText(event_name) ?? 'dynamic_nudge',
  });
}
