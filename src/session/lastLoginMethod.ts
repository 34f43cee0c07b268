/*
 * Keeps the last used sign-in method in storage; a failing store is never passed on to the caller,
 * so signing in does not depend on it.
 */
import { authLogger } from '@/platform/diagnostics/logger';
import { getItem, MMKV_KEYS, removeItem, setItem } from '@/platform/storage/storage';
import type { AuthMethod } from '@/services/session/authStore';

/**
 * The pre-app configuration is filtered by this list too: an option of a type not named here is
 * dropped.
 */
export const LOGIN_METHODS = ['phone', 'google', 'apple', 'truecaller'] as const;

export type LoginMethod = (typeof LOGIN_METHODS)[number];

/** Outlives the sign-out, so that the sign-in screen can put the familiar method first. */
export function setLastLoginMethod(method: AuthMethod | 'apple'): void {
  try {
    // 'otp' is not in LOGIN_METHODS, so stored as it is it would read back as null.
    setItem(MMKV_KEYS.LAST_LOGIN_METHOD, method === 'otp' ? 'phone' : method);
  } catch (error) {
    authLogger.error('[LastLoginMethod] failed to persist', error);
  }
}

export function getLastLoginMethod(): LoginMethod | null {
  try {
    const stored = getItem(MMKV_KEYS.LAST_LOGIN_METHOD);
    return LOGIN_METHODS.find((method) => method === stored) ?? null;
  } catch {
    return null;
  }
}

export function clearLastLoginMethod(): void {
  try {
    removeItem(MMKV_KEYS.LAST_LOGIN_METHOD);
  } catch (error) {
    authLogger.error('[LastLoginMethod] failed to clear', error);
  }
}
