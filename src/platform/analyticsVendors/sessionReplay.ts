import { createCallLog } from './callLog';

/** The server's `screen_recording` record. */
export interface ScreenRecordingSettings {
  /** Route names that may be recorded. */
  allowed_screens?: readonly string[];
  [field: string]: unknown;
}

export const sessionReplayCalls = createCallLog();

let allowedScreens: ReadonlySet<string> = new Set();
/** The screen that was last asked about. */
let currentScreen = '';

/** A start shows its first screen before the settings arrive, so they judge that screen anew. */
export async function initializeScreenRecording(
  settings: ScreenRecordingSettings,
  userId?: string,
): Promise<void> {
  const wasAllowed = allowedScreens.has(currentScreen);
  const screens = settings.allowed_screens;
  allowedScreens = new Set(Array.isArray(screens) ? screens : []);
  sessionReplayCalls.add('initialize', settings, userId);
  if (allowedScreens.has(currentScreen) === wasAllowed) return;
  await (wasAllowed ? screenRecording.pauseRecording() : screenRecording.resumeRecording());
}

export const screenRecording = {
  isScreenAllowed(screenName: string): boolean {
    currentScreen = screenName;
    return allowedScreens.has(screenName);
  },
  async resumeRecording(): Promise<void> {
    sessionReplayCalls.add('resume');
  },
  async pauseRecording(): Promise<void> {
    sessionReplayCalls.add('pause');
  },
};
