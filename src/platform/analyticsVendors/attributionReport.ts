export interface AttributionListeners {
  onAttribution(attribution: Record<string, unknown>): void;
  onLink(link: { deeplink?: string }): void;
}

/** Phones lack the vendor's kit, and learn nothing. */
export async function reportAttribution(_listeners: AttributionListeners): Promise<void> {}
