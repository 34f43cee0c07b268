import { getInstallReferrerAsync } from 'expo-application';
import { Platform } from 'react-native';

export interface InstallReferrer {
  installReferrer?: string;
}

export interface DeferredLinkEvent {
  deeplink?: string;
}

/** Deferred links need the vendor's kit, which phones lack; the referrer comes from the shop. */
export interface GoogleAttributionModule {
  getInstallReferrer(): Promise<InstallReferrer | null>;
  fetchDeferredAppLink?(): Promise<string | null | undefined>;
  startDeferredDeepLinkListener?(): unknown;
  stopDeferredDeepLinkListener?(): unknown;
  addListener?(
    event: 'GoogleAttribution:deferredDeepLink',
    listener: (event: DeferredLinkEvent) => void,
  ): { remove(): void };
}

export const attributionModule: GoogleAttributionModule | null =
  Platform.OS === 'android'
    ? { getInstallReferrer: async () => ({ installReferrer: await getInstallReferrerAsync() }) }
    : null;
