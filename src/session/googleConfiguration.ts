/*
 * Passes the build's client ids to Google Sign-In and remembers success in a module variable, so
 * that repeated calls cost nothing.
 */
import { googleIOSClientId, googleWebClientId } from '@/config/buildConfig';
import { authLogger } from '@/platform/diagnostics/logger';
import { googleSignIn } from '@/platform/identity/googleSignIn';

let isConfigured = false;

export function isGoogleSignInConfigured(): boolean {
  return isConfigured;
}

export function ensureGoogleSignInConfigured(): void {
  if (isConfigured) return;
  try {
    googleSignIn.configure({
      webClientId: googleWebClientId,
      iosClientId: googleIOSClientId,
      offlineAccess: false,
      forceCodeForRefreshToken: false,
    });
    // Reached only if configure did not throw; a failure leaves the next call free to retry.
    isConfigured = true;
  } catch (error) {
    authLogger.error('Failed to configure Google Sign-In:', error);
    throw error;
  }
}
