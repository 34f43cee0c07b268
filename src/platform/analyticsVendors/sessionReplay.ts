import { createCallLog } from './callLog';

/** The server's `screen_recording` record. */
export interface ScreenRecordingSettings {
  /** Route names that may be recorded. */
  allowed_screens?: readonly string[];
  [field: string]: unknown;
}

export const sessionReplayCalls = createCallLog();

let allowedScreens: ReadonlySet<string> = new Set();

export async function initializeScreenRecording(
  settings: ScreenRecordingSettings,
  userId?: string,
): Promise<void> {
  const screens = settings.allowed_screens;
  allowedScreens = new Set(Array.isArray(screens) ? screens : []);
  sessionReplayCalls.add('initialize', settings, userId);
}

export const screenRecording = {
  isScreenAllowed: (screenName: string): boolean => allowedScreens.has(screenName),
  async resumeRecording(): Promise<void> {
    sessionReplayCalls.add('resume');
  },
  async pauseRecording(): Promise<void> {
    sessionReplayCalls.add('pause');
  },
};
