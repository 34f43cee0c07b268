/*
 * Passes the origin of a web install to the listeners, and skips it when it equals the origin
 * stored at the last report or when there is none.
 */
import { readInstallOrigin } from '@/platform/links/installOrigin';
import { getItem, setItem } from '@/platform/storage/storage';
import type { AttributionListeners } from './attributionReport';

const REPORTED_KEY = 'attribution_stand_in_reported';

/** Each click on an advertisement is reported once, not at every start. */
export async function reportAttribution({
  onAttribution,
  onLink,
}: AttributionListeners): Promise<void> {
  const { attribution, attributionLink } = await readInstallOrigin();
  const click = JSON.stringify([attribution, attributionLink]);
  if (!(attribution || attributionLink) || getItem(REPORTED_KEY) === click) return;
  // Stored before the listeners run, so one that throws is not called again for the same click.
  setItem(REPORTED_KEY, click);
  if (attribution) onAttribution(attribution);
  if (attributionLink) onLink({ deeplink: attributionLink });
}
