/*
 * Answers event analytics calls by recording them in a call log; nothing here sends them on.
 * Callers get the one shared object from the getter, and its methods append their name and
 * arguments to the exported log, where they can be read back in order.
 */
import { createCallLog } from './callLog';

type EventParameters = Record<string, unknown>;

export interface EventAnalytics {
  logEvent(eventName: string, parameters: EventParameters): Promise<void>;
  logScreenView(view: { screen_name: string; screen_class: string }): Promise<void>;
  setUserId(userId: string | null): Promise<void>;
  setUserProperty(name: string, value: string): Promise<void>;
  /** Added to every later event; a null value removes the parameter. */
  setDefaultEventParameters(parameters: EventParameters): Promise<void>;
}

export const eventAnalyticsCalls = createCallLog();

/**
 * Each entry is added synchronously, before the method returns its promise, so the order of
 * entries is the order of calls even when callers don't await.
 */
const eventAnalytics: EventAnalytics = {
  async logEvent(eventName, parameters) {
    eventAnalyticsCalls.add('logEvent', eventName, parameters);
  },
  async logScreenView(view) {
    eventAnalyticsCalls.add('logScreenView', view);
  },
  async setUserId(userId) {
    eventAnalyticsCalls.add('setUserId', userId);
  },
  async setUserProperty(name, value) {
    eventAnalyticsCalls.add('setUserProperty', name, value);
  },
  async setDefaultEventParameters(parameters) {
    eventAnalyticsCalls.add('setDefaultEventParameters', parameters);
  },
};

/** Null where the device has no such service. */
export function getEventAnalytics(): EventAnalytics | null {
  return eventAnalytics;
}
