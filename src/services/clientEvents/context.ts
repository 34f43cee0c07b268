import { deviceInfo } from '@/platform/device/deviceInfo';
import { appState } from '@/platform/lifecycle/appState';
import { getItem } from '@/platform/storage/storage';
import { getSessionId } from './session';

interface StaticContext {
  app_version: string;
  platform: 'android';
  os_version: string;
  device_model?: string;
}

export interface ClientEventContext extends StaticContext {
  session_id: string;
  app_state: 'foreground' | 'background';
}

let staticContext: StaticContext | null = null;

/** The circumstances of an event that is recorded now. */
export function buildContext(state?: string): ClientEventContext {
  staticContext ??= readStaticContext();
  return { ...staticContext, session_id: getSessionId(), app_state: normalizeAppState(state) };
}

export function resetContextCache(): void {
  staticContext = null;
}

/** Takes the app's current state where none is given; a state not known yet is the foreground. */
export function normalizeAppState(state?: string): 'foreground' | 'background' {
  const isForeground = ['active', 'foreground', 'unknown'].includes(state || appState.current);
  return isForeground ? 'foreground' : 'background';
}

function readStaticContext(): StaticContext {
  const { buildNumber, systemVersion, model } = deviceInfo;
  return {
    app_version: getItem('appVersion') || buildNumber,
    // The backend knows every build of the app under this name.
    platform: 'android',
    os_version: systemVersion,
    ...(model && { device_model: model }),
  };
}
