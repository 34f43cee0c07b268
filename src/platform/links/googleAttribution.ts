import { nativeAnswer } from '@/platform/device/nativeAnswer';
import {
  attributionModule,
  type DeferredLinkEvent,
  type InstallReferrer,
} from './googleAttributionModule';

// What Google's shop knows about the installation. Nothing here throws.

export function isGoogleAttributionAvailable(): boolean {
  return attributionModule !== null;
}

/** The link of the advertisement that led to the installation, once it is known. */
export async function fetchDeferredAppLink(): Promise<string | null> {
  return (await nativeAnswer(() => attributionModule?.fetchDeferredAppLink?.())) ?? null;
}

/** Reports a link that becomes known later, until the returned function is called. */
export function subscribeDeferredDeepLink(
  listener: (event: DeferredLinkEvent) => void,
): () => void {
  if (!attributionModule?.addListener) return () => {};
  void nativeAnswer(() => attributionModule?.startDeferredDeepLinkListener?.());
  const subscription = attributionModule.addListener(
    'GoogleAttribution:deferredDeepLink',
    listener,
  );
  return () => {
    subscription.remove();
    void nativeAnswer(() => attributionModule?.stopDeferredDeepLinkListener?.());
  };
}

export async function getInstallReferrer(): Promise<InstallReferrer | null> {
  return (await nativeAnswer(() => attributionModule?.getInstallReferrer())) ?? null;
}
