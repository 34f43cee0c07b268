import type { DeferredLinkEvent, GoogleAttributionModule } from './googleAttributionModule';
import { readInstallOrigin } from './installOrigin';

const listeners = new Set<(event: DeferredLinkEvent) => void>();

/** A start without a network learns the link when the network is back. */
export const attributionModule: GoogleAttributionModule | null = {
  getInstallReferrer: readInstallOrigin,
  fetchDeferredAppLink: async () => (await readInstallOrigin()).googleLink,
  startDeferredDeepLinkListener: () => addEventListener('online', reportLink),
  stopDeferredDeepLinkListener: () => removeEventListener('online', reportLink),
  addListener(_event, listener) {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  },
};

async function reportLink(): Promise<void> {
  const { googleLink } = await readInstallOrigin();
  for (const listener of listeners) listener({ deeplink: googleLink });
}
