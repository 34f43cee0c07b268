import { requireOptionalNativeModule } from 'expo';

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
  return (await ask(() => attributionModule?.fetchDeferredAppLink())) ?? null;
}

/** Reports a link that becomes known later, until the returned function is called. */
export function subscribeDeferredDeepLink(
  listener: (event: DeferredLinkEvent) => void,
): () => void {
  if (!attributionModule?.addListener) return () => {};
  void ask(() => attributionModule.startDeferredDeepLinkListener());
  const subscription = attributionModule.addListener(DEFERRED_LINK_EVENT, listener);
  return () => {
    subscription.remove();
    void ask(() => attributionModule.stopDeferredDeepLinkListener());
  };
}

export async function getInstallReferrer(): Promise<InstallReferrer | null> {
  return (await ask(() => attributionModule?.getInstallReferrer())) ?? null;
}

async function ask<T>(question: () => T): Promise<Awaited<T> | undefined> {
  try {
    return await question();
  } catch {
    return undefined;
  }
}
