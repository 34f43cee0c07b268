/*
 * Turns a user's message count into one-time analytics events and tells the caller when a rating
 * should be asked for. The count before the current message is looked up in a fixed table, and a
 * matching event is fired, with its extra hook, only while it is still pending.
 */
import { getItem, MMKV_KEYS } from '@/platform/storage/storage';
import { ANALYTICS_EVENTS, EVENT_TRIGGERS } from '@/services/analytics/events';
import {
  logFBAchievedLevel,
  logFBCompletedTutorial,
  logFBViewedContent,
} from '@/services/analytics/facebookEvents';
import { fireOneTimeEvent, getPendingEvents } from '@/services/analytics/oneTimeEvents';

interface Milestone {
  eventName: string;
  /**
   * Compared for equality, so a count that jumps past this value does not fire the entry.
   */
  previousCount: number;
  onBeforeTrack?(): void;
  asksForRating?: boolean;
}

const userId = () => getItem(MMKV_KEYS.USER_ID) ?? '';

const MILESTONES: readonly Milestone[] = [
  {
    eventName: ANALYTICS_EVENTS.USER_FIRST_5_MESSAGE_SENT,
    previousCount: EVENT_TRIGGERS.USER_FIRST_5_MESSAGE_SENT,
    onBeforeTrack: () => void logFBViewedContent(userId()),
  },
  {
    eventName: ANALYTICS_EVENTS.USER_FIRST_25_MESSAGE_SENT,
    previousCount: EVENT_TRIGGERS.USER_FIRST_25_MESSAGE_SENT,
    onBeforeTrack() {
      void logFBAchievedLevel(1);
      void logFBCompletedTutorial(userId());
    },
    asksForRating: true,
  },
  {
    eventName: ANALYTICS_EVENTS.USER_FIRST_50_MESSAGE_SENT,
    previousCount: EVENT_TRIGGERS.USER_FIRST_50_MESSAGE_SENT,
  },
];

/** Fires the event of a user's 5th, 25th or 50th message. Names the bot when a rating is due. */
export function trackMessageMilestones(botId: number, previousCount: number): number | null {
  const milestone = MILESTONES.find((entry) => entry.previousCount === previousCount);
  // An event that is no longer pending gives null as well, so reaching the same count with another
  // bot does not ask for a rating again.
  if (!milestone || !getPendingEvents().includes(milestone.eventName)) return null;

  const { eventName, onBeforeTrack, asksForRating } = milestone;
  void fireOneTimeEvent({ eventName, eventParams: { bot_id: botId }, onBeforeTrack });
  return asksForRating ? botId : null;
}
