import { storage } from '@/platform/storage/storage';
import { useAuthStore } from './authStore';

/** ID tokens live an hour; they count as expired a little earlier. */
export const TOKEN_LIFETIME_MS = 55 * 60_000;
const RENEW_BEFORE_EXPIRY_MS = 5 * 60_000;
const IS_ANDROID_DEVICE_KEY = 'is_android_device';

export interface RefreshResult {
  /** "stale-fallback": no new token; the fields carry the best one at hand, possibly none. */
  status: 'refreshed' | 'stale-fallback';
  token: string | null;
  tokenExpiresAt: number | null;
}

type TokenRefresher = () => Promise<RefreshResult>;

let refresher: TokenRefresher | null = null;

/** The identity provider stands above this layer, so the app hands the refresh down at start. */
export function installTokenRefresher(refresh: TokenRefresher): void {
  refresher = refresh;
}

/**
 * Forces a new ID token into the auth store. Callers of one session share one running refresh.
 * Rejects only with a failure that is not a network failure.
 */
export async function refreshAuthToken(): Promise<RefreshResult> {
  if (!refresher) throw new Error('No token refresher is installed');
  return refresher();
}

/** A token for a signed-in request, renewed first when it is about to expire. */
export async function getValidToken(): Promise<string> {
  const { token, tokenExpiresAt } = useAuthStore.getState();
  if (token && !shouldRefreshToken(tokenExpiresAt)) return token;

  const result = await refreshAuthToken();
  if (hasUsableRefreshToken(result)) return result.token;
  throw new Error('No unexpired authentication token available');
}

export function shouldRefreshToken(expiresAt: number | null): boolean {
  return !expiresAt || Date.now() >= expiresAt - RENEW_BEFORE_EXPIRY_MS;
}

export function hasUsableRefreshToken(
  result: RefreshResult,
  now: number = Date.now(),
): result is RefreshResult & { token: string; tokenExpiresAt: number } {
  return Boolean(result.token) && result.tokenExpiresAt !== null && result.tokenExpiresAt > now;
}

/** Chooses the application identifier that requests carry; undefined until it was first set. */
export function getIsAndroidDevice(): boolean | undefined {
  return storage.getBoolean(IS_ANDROID_DEVICE_KEY);
}

export function setIsAndroidDevice(isAndroid: boolean): void {
  storage.set(IS_ANDROID_DEVICE_KEY, isAndroid);
}
