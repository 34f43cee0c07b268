export interface DeferredLinkModule {
  fetchDeferredAppLink(): Promise<string | null | undefined>;
}

/** Finds the link of the advertisement that led to the installation. Phones lack the vendor's kit. */
export const facebookDeferredLink: DeferredLinkModule | null = null;
