/*
 * Holds whether the account has finished onboarding, and keeps that answer with its time on the
 * device. A change goes into memory first, then into storage, and is then handed to the service
 * without waiting for it. Views read single fields through the selector hooks at the end.
 */
import { create } from 'zustand';
import { persist } from 'zustand/middleware';
import { logger } from '@/platform/diagnostics/logger';
import { persistedStorage } from '@/platform/storage/persistedStore';
import { onboardingService } from './onboardingService';

interface PersistedOnboarding {
  /** Whether the signed-in account has created its profile; null while there is no answer. */
  isOnboardingComplete: boolean | null;
  lastSyncedAt: number | null;
}

export interface OnboardingState extends PersistedOnboarding {
  isLoading: boolean;
  isInitialized: boolean;
  setOnboardingComplete(isComplete: boolean): void;
  reset(): void;
}

export const INITIAL_STATE = {
  isOnboardingComplete: null,
  lastSyncedAt: null,
  isLoading: false,
  isInitialized: false,
} satisfies Partial<OnboardingState>;

/**
 * Made once, so that the `setItem` below can wrap it while the other storage methods pass through
 * unchanged.
 */
const snapshots = persistedStorage<PersistedOnboarding>();

export const useOnboardingStore = create<OnboardingState>()(
  persist(
    (set): OnboardingState => ({
      ...INITIAL_STATE,
      setOnboardingComplete: (isComplete) => {
        // The time is that of this local call, not of an answer from the server.
        set({ isOnboardingComplete: isComplete, lastSyncedAt: Date.now() });
        logger.log('[OnboardingStore] Onboarding status updated', isComplete);
        // Not awaited: a rejection is logged and the new state stays.
        onboardingService.updateOnboardingStatus(isComplete).catch((error: unknown) => {
          logger.error('[OnboardingStore] Failed to sync status to API', error);
        });
      },
      reset: () => {
        // `set` merges, so the actions survive; the stored copy is overwritten with nulls too.
        set(INITIAL_STATE);
        logger.log('[OnboardingStore] Store reset - cleared all state');
      },
    }),
    {
      name: 'onboarding-storage',
      version: 0,
      storage: {
        ...snapshots,
        // A full disk costs the next start its answer, not this one.
        setItem: (name, snapshot) => {
          // `persist` writes from inside `set`, after memory has changed. An error thrown on here
          // would reach the caller of `setOnboardingComplete` before the service was called.
          try {
            snapshots.setItem(name, snapshot);
          } catch (error) {
            logger.error('[OnboardingStore] Failed to store the onboarding status', error);
          }
        },
      },
      // The two flags are left out, so they start as false after each restart.
      partialize: (state): PersistedOnboarding => ({
        isOnboardingComplete: state.isOnboardingComplete,
        lastSyncedAt: state.lastSyncedAt,
      }),
    },
  ),
);

// For any view that needs one field.

export const useIsOnboardingComplete = () =>
  useOnboardingStore((state) => state.isOnboardingComplete);
export const useOnboardingLoading = () => useOnboardingStore((state) => state.isLoading);
export const useOnboardingInitialized = () => useOnboardingStore((state) => state.isInitialized);
