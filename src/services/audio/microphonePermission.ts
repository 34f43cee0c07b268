/*
 * Turns the platform's microphone access into one yes or no, and tells analytics what the user
 * answered.
 */
import { microphoneAccess } from '@/platform/audio/microphoneAccess';
import { logger } from '@/platform/diagnostics/logger';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';

/** Whether the app may record; asks the user where it must. Never rejects. */
export async function requestMicrophonePermission(): Promise<boolean> {
  try {
    if (!(await microphoneAccess.needsAsking())) return true;
    // If asking throws, the event below is passed over, so a request that broke down is not
    // counted as denied.
    const isGranted = await microphoneAccess.ask();
    trackEvent(ANALYTICS_EVENTS.AUDIO_INPUT_PERMISSION_CHANGE, {
      action: isGranted ? 'granted' : 'denied',
    });
    return isGranted;
  } catch (error) {
    logger.error('Error requesting microphone permission:', error);
    return false;
  }
}
