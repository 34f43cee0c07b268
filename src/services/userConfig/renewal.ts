import { appState } from '@/platform/lifecycle/appState';
import { queryClient } from '@/services/queryClient';
import { localDateText } from '@/values/localDate';
import { USER_CONFIG_QUERY_KEY } from './queryKey';

/** The local date on which the server was last asked for the configuration, and answered. */
let answeredOn: string | null = null;
/** Something has happened since that only the server's next answer tells. */
let isOwed = false;

export function noteUserConfigAnswer(askedOn = localDateText()): void {
  answeredOn = askedOn;
  isOwed = false;
}

/** What it says of the streak holds for the day on which it was sent. */
export function isUserConfigOfToday(): boolean {
  return answeredOn === localDateText();
}

/** Asks for a new configuration now, and later again if that fails. */
export function renewUserConfig(): void {
  isOwed = true;
  void queryClient.refetchQueries({ queryKey: USER_CONFIG_QUERY_KEY });
}

/**
 * For a screen that comes into view again without being mounted anew. The user may have another
 * device, or another time zone than the server's.
 */
export function renewStaleUserConfig(): void {
  const stale = { queryKey: USER_CONFIG_QUERY_KEY, stale: true };
  void queryClient.refetchQueries(stale, { cancelRefetch: false });
}

/** Asks again if the copy is of another day, or its renewal has failed. */
export function renewOverdueUserConfig(): void {
  if (appState.current !== 'active' || (isUserConfigOfToday() && !isOwed)) return;
  void queryClient.refetchQueries({ queryKey: USER_CONFIG_QUERY_KEY }, { cancelRefetch: false });
}
