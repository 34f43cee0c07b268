import { create } from 'zustand';
import { persist } from 'zustand/middleware';
import { persistedStorage } from '@/platform/storage/persistedStore';

export const AUTH_ERROR_CODES = {
  AUTH_FAILED: 'AUTH_FAILED',
  REFRESH_CONSECUTIVE_FAILURES: 'REFRESH_CONSECUTIVE_FAILURES',
  SESSION_REPAIR_FAILED: 'SESSION_REPAIR_FAILED',
  UNAUTHORIZED: 'UNAUTHORIZED',
  REFRESH_FAILED: 'REFRESH_FAILED',
  UNKNOWN_ERROR: 'UNKNOWN_ERROR',
} as const;

export type AuthMethod = 'google' | 'otp' | 'truecaller';

export interface AuthUser {
  uid: string;
  name: string;
  email: string;
  photo?: string;
  phoneNumber?: string;
  /** When the identity provider created the account, in milliseconds since the epoch. */
  createdAt: number;
  /** When this record was written. */
  lastActiveAt: number;
}

export interface AuthError {
  /** One of `AUTH_ERROR_CODES`, or the code that a failed sign-in's own error carried. */
  code: string;
  message: string;
  timestamp: number;
}

interface PersistedAuth {
  user: AuthUser | null;
  /** The identity provider's ID token: the bearer token of signed-in requests and of the socket. */
  token: string | null;
  /** Always null; stored records have the member. */
  refreshToken: string | null;
  tokenExpiresAt: number | null;
  isAuthenticated: boolean;
  authMethod: AuthMethod | null;
  lastLoginAt: number | null;
}

export interface AuthState extends PersistedAuth {
  isSigningOut: boolean;
  /** A sign-in or the sign-out runs; no sign-in starts meanwhile. */
  isLoading: boolean;
  /** The stored session has been reconciled with the identity provider. */
  isInitialized: boolean;
  error: AuthError | null;
  clearError(): void;
}

export const SIGNED_OUT_STATE = {
  user: null,
  token: null,
  refreshToken: null,
  tokenExpiresAt: null,
  isAuthenticated: false,
  isSigningOut: false,
  isLoading: false,
  error: null,
  authMethod: null,
  lastLoginAt: null,
} satisfies Partial<AuthState>;

export const useAuthStore = create<AuthState>()(
  persist(
    (set): AuthState => ({
      ...SIGNED_OUT_STATE,
      isInitialized: false,
      clearError: () => set({ error: null }),
    }),
    {
      name: 'auth-storage',
      version: 0,
      storage: persistedStorage<PersistedAuth>(),
      partialize: (state): PersistedAuth => ({
        user: state.user,
        token: state.token,
        refreshToken: state.refreshToken,
        tokenExpiresAt: state.tokenExpiresAt,
        isAuthenticated: state.isAuthenticated,
        authMethod: state.authMethod,
        lastLoginAt: state.lastLoginAt,
      }),
    },
  ),
);

export function authError(code: string, message: string): AuthError {
  return { code, message, timestamp: Date.now() };
}

// For any view that needs one field.

export const useIsAuthenticated = () => useAuthStore((state) => state.isAuthenticated);
export const useCurrentUser = () => useAuthStore((state) => state.user);
export const useAuthLoading = () => useAuthStore((state) => state.isLoading);
export const useAuthError = () => useAuthStore((state) => state.error);
