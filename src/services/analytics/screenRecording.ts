/*
 * Lets the screen in front decide whether session replay runs, by checking its name against the
 * allowed screens. Losing focus does nothing, so the recorder keeps its state until another screen
 * with the hook applies its own rule.
 */
import { useFocusEffect } from '@react-navigation/native';
import { screenRecording } from '@/platform/analyticsVendors/sessionReplay';
import { analyticsLogger } from '@/platform/diagnostics/logger';

interface ScreenRecordingOptions {
  /** The screen's route name. */
  screenName: string;
  enabled?: boolean;
}

/** Resumes or pauses session replay for the focused screen; a screen without it changes nothing. */
export function useScreenRecording({ screenName, enabled = true }: ScreenRecordingOptions): void {
  useFocusEffect(() => {
    // The promise is not returned, since useFocusEffect takes a returned value for its cleanup
    // function. Rejections are therefore caught in applyRecordingRule, where the vendor is called.
    if (enabled) void applyRecordingRule(screenName);
  });
}

async function applyRecordingRule(screenName: string): Promise<void> {
  if (screenRecording.isScreenAllowed(screenName)) {
    analyticsLogger.log(
      `[ScreenRecording]: Screen ${screenName} is allowed - attempting to resume`,
    );
    await screenRecording.resumeRecording().catch((error) => {
      analyticsLogger.error(`[ScreenRecording]: Error resuming for ${screenName}:`, error);
    });
    return;
  }
  analyticsLogger.log(`[ScreenRecording]: Screen ${screenName} is denied - attempting to pause`);
  await screenRecording.pauseRecording().catch((error) => {
    analyticsLogger.error(`[ScreenRecording]: Error pausing for ${screenName}:`, error);
  });
}
