import { createCallLog } from './callLog';

type Properties = Record<string, unknown>;

export const productAnalyticsCalls = createCallLog();

/** Product analytics: events, people and the properties that every event carries. */
export const mixpanelAnalytics = {
  /** The project token stays out of the call log, which developer screens show. */
  async initialize(_projectToken: string): Promise<void> {
    productAnalyticsCalls.add('initialize');
  },
  track(eventName: string, properties?: Properties): void {
    productAnalyticsCalls.add('track', eventName, properties);
  },
  identify(userId: string): void {
    productAnalyticsCalls.add('identify', userId);
  },
  setUserProperties(properties: Properties): void {
    productAnalyticsCalls.add('setUserProperties', properties);
  },
  setSuperProperties(properties: Properties): void {
    productAnalyticsCalls.add('setSuperProperties', properties);
  },
  async flush(): Promise<void> {
    productAnalyticsCalls.add('flush');
  },
  reset(): void {
    productAnalyticsCalls.add('reset');
  },
};
