import { appIdentifier } from '@/config/buildConfig';
import { deviceInfo } from '@/platform/device/deviceInfo';
import { apiLogger } from '@/platform/diagnostics/logger';
import { getItem, setItem } from '@/platform/storage/storage';
import { getIsAndroidDevice, getValidToken, setIsAndroidDevice } from '@/services/session/tokens';

const APP_VERSION_KEY = 'appVersion';
const FALLBACK_APP_VERSION = '33';

/** Headers of a signed-in request. Rejects when no valid token can be had. */
export async function getAuthHeaders(): Promise<Record<string, string>> {
  const token = await getValidToken();
  return {
    'app-identifier': getAppIdentifier(),
    Authorization: `Bearer ${token}`,
    'app-version': getAppVersion(),
    'Content-Type': 'application/json',
  };
}

export function getUnauthenticatedHeaders(): Record<string, string> {
  return { 'app-identifier': getAppIdentifier(), 'app-version': getAppVersion() };
}

/** The build number that the backend knows this app by. */
export function getAppVersion(): string {
  try {
    return getItem(APP_VERSION_KEY) || initializeAppVersion();
  } catch (error) {
    apiLogger.log('Error getting app version, using fallback:', error);
    return FALLBACK_APP_VERSION;
  }
}

/** Reads the build number afresh: an update of the app changes it. */
export function initializeAppVersion(): string {
  const { buildNumber } = deviceInfo;
  if (!buildNumber) return FALLBACK_APP_VERSION;
  setItem(APP_VERSION_KEY, buildNumber);
  return buildNumber;
}

/** The backend serves every device as an Android one unless the stored flag says otherwise. */
export function isAndroidDevice(): boolean {
  const stored = getIsAndroidDevice();
  if (stored !== undefined) return stored;
  setIsAndroidDevice(true);
  return true;
}

function getAppIdentifier(): string {
  return isAndroidDevice() ? appIdentifier.android : appIdentifier.ios;
}
