/*
 * Starts a store update when the signed-in app is enabled for it and asks for a restart once a
 * flexible one has been downloaded. The effect listens for install states and then checks for an
 * update, and chooseUpdateType picks the flow. The download is reported to onInstallState, which
 * leads through the alert to installUpdate.
 */
import { useEffect } from 'react';
import { type InstallState, inAppUpdates } from '@/platform/appStore/inAppUpdates';
import { logger } from '@/platform/diagnostics/logger';
import { showSystemAlert } from '@/platform/feedback/systemAlert';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { chooseUpdateType } from './updateChoice';

/** Offers a newer release of the app through the store that it came from. */
export function useInAppUpdates(isEnabled: boolean, preferredType?: string | null): void {
  useEffect(() => {
    if (!isEnabled) return;
    // Listening comes before the check, so that no state reported by the flow is missed.
    const stopListening = inAppUpdates.onInstallState(onInstallState);
    startUpdate(preferredType).catch((error) =>
      logger.log('[useInAppUpdates] bootstrap error', error),
    );
    // The cleanup ends only the listening; a check or a flow that has begun runs on.
    return stopListening;
  }, [isEnabled, preferredType]);
}

async function startUpdate(preferredType?: string | null): Promise<void> {
  const update = await inAppUpdates.checkForUpdate();
  // An immediate update that was begun earlier is taken up again, without a new choice and without
  // counting it as triggered once more.
  if (update.updateAvailability === 'DEVELOPER_TRIGGERED_UPDATE_IN_PROGRESS') {
    await inAppUpdates.startImmediateUpdate();
    return;
  }
  if (update.updateAvailability !== 'UPDATE_AVAILABLE') return;

  // The choice is null when the store does not allow a fitting flow, and then nothing is started
  // or counted.
  const type = chooseUpdateType(update, preferredType);
  if (type === 'immediate') {
    trackEvent(ANALYTICS_EVENTS.IMMEDIATE_IN_APP_UPDATE_TRIGGERED);
    await inAppUpdates.startImmediateUpdate();
  } else if (type === 'flexible') {
    trackEvent(ANALYTICS_EVENTS.IN_APP_UPDATE_TRIGGERED);
    await inAppUpdates.startFlexibleUpdate();
  }
}

function onInstallState(state: InstallState): void {
  if (state.activityResult === 'RESULT_IN_APP_UPDATE_FAILED') {
    logger.log('[useInAppUpdates] Update flow failed', state);
  }
  // A failed flow is only logged above; the question about a restart waits for a finished
  // download.
  if (state.installStatus !== 'DOWNLOADED') return;
  showSystemAlert('Update ready', 'A new update was downloaded. Restart now?', [
    { text: 'Later', style: 'cancel' },
    { text: 'Restart', onPress: installUpdate },
  ]);
}

function installUpdate(): void {
  inAppUpdates
    .completeFlexibleUpdate()
    .catch((error) => logger.log('[useInAppUpdates] Update flow failed', error));
}
