import { type AttributionListeners, reportAttribution } from './attributionReport';
import { createCallLog } from './callLog';

type Attributes = Record<string, unknown>;

export interface AttributionSettings extends AttributionListeners {
  sdkKey: string;
  sdkSecret: string;
  linkDomains: readonly string[];
  /** How long to wait for the user's answer to a tracking request, where one is asked. */
  authorisationTimeoutSeconds: number;
  adNetworkAttribution: boolean;
  customUserId?: string;
}

export const attributionCalls = createCallLog();

/** Tells which campaign or link led to the installation, and counts conversions for it. */
export const attribution = {
  /** Key and secret stay out of the call log, which developer screens show. */
  start(settings: AttributionSettings): void {
    const { sdkKey, sdkSecret, onAttribution, onLink, ...shown } = settings;
    attributionCalls.add('start', shown);
    void reportAttribution({ onAttribution, onLink });
  },
  event(eventName: string): void {
    attributionCalls.add('event', eventName);
  },
  eventWithArgs(eventName: string, attributes: Attributes): void {
    attributionCalls.add('eventWithArgs', eventName, attributes);
  },
  setCustomUserId(userId: string): void {
    attributionCalls.add('setCustomUserId', userId);
  },
  unsetCustomUserId(): void {
    attributionCalls.add('unsetCustomUserId');
  },
  /** The push token by which the vendor notices that the app was removed. */
  setUninstallToken(token: string): void {
    attributionCalls.add('setUninstallToken', token);
  },
};
