import { requireOptionalNativeModule } from 'expo';
import { nativeAnswer } from '@/platform/device/nativeAnswer';

export interface InstallReferrer {
  installReferrer?: string;
}

interface GoogleAttributionModule {
  fetchDeferredAppLink(): Promise<string | null>;
  getInstallReferrer(): Promise<InstallReferrer | null>;
  startDeferredDeepLinkListener(): unknown;
  stopDeferredDeepLinkListener(): unknown;
  addListener?(
    event: typeof DEFERRED_LINK_EVENT,
    listener: (event: DeferredLinkEvent) => void,
  ): { remove(): void };
}

export interface DeferredLinkEvent {
  deeplink?: string;
}

const DEFERRED_LINK_EVENT = 'GoogleAttribution:deferredDeepLink';

/** What the shop of an Android phone knows about the installation. Nothing here throws. */
const attributionModule = requireOptionalNativeModule<GoogleAttributionModule>('GoogleAttribution');

export function isGoogleAttributionAvailable(): boolean {
  return attributionModule !== null;
}

/** The link of the advertisement that led to the installation, once it is known. */
export async function fetchDeferredAppLink(): Promise<string | null> {
  return (await nativeAnswer(() => attributionModule?.fetchDeferredAppLink())) ?? null;
}

/** Reports a link that becomes known later, until the returned function is called. */
export function subscribeDeferredDeepLink(
  listener: (event: DeferredLinkEvent) => void,
): () => void {
  if (!attributionModule?.addListener) return () => {};
  void nativeAnswer(() => attributionModule.startDeferredDeepLinkListener());
  const subscription = attributionModule.addListener(DEFERRED_LINK_EVENT, listener);
  return () => {
    subscription.remove();
    void nativeAnswer(() => attributionModule.stopDeferredDeepLinkListener());
  };
}

export async function getInstallReferrer(): Promise<InstallReferrer | null> {
  return (await nativeAnswer(() => attributionModule?.getInstallReferrer())) ?? null;
}
