import { googleIOSClientId, googleWebClientId } from '@/config/buildConfig';
import { googleSignIn } from '@/platform/googleSignIn';
import { authLogger } from '@/platform/logger';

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
    isConfigured = true;
  } catch (error) {
    authLogger.error('Failed to configure Google Sign-In:', error);
    throw error;
  }
}
