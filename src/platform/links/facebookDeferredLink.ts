import { requireOptionalNativeModule } from 'expo';

interface DeferredLinkModule {
  fetchDeferredAppLink(): Promise<string | null | undefined>;
}

/** Finds the link of the advertisement that led to the installation. Missing in other shells. */
export const facebookDeferredLink =
  requireOptionalNativeModule<DeferredLinkModule>('FBDeferredDeepLink');
