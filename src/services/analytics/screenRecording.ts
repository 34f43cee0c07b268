import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { screenRecording } from '@/platform/analyticsVendors/sessionReplay';
import { analyticsLogger } from '@/platform/logger';

interface ScreenRecordingOptions {
  /** The screen's route name. */
  screenName: string;
  enabled?: boolean;
}

/** Resumes or pauses session replay for the focused screen; a screen without it changes nothing. */
export function useScreenRecording({ screenName, enabled = true }: ScreenRecordingOptions): void {
  const isFocused = useIsFocused();

  useEffect(() => {
    if (isFocused && enabled) void applyRecordingRule(screenName);
  }, [isFocused, enabled, screenName]);
}

async function applyRecordingRule(screenName: string): Promise<void> {
  const isAllowed = screenRecording.isScreenAllowed(screenName);
  const [verdict, action, doing] = isAllowed
    ? ['allowed', 'resume', 'resuming']
    : ['denied', 'pause', 'pausing'];
  analyticsLogger.log(
    `[ScreenRecording]: Screen ${screenName} is ${verdict} - attempting to ${action}`,
  );
  try {
    await (isAllowed ? screenRecording.resumeRecording() : screenRecording.pauseRecording());
  } catch (error) {
    analyticsLogger.error(`[ScreenRecording]: Error ${doing} for ${screenName}:`, error);
  }
}
