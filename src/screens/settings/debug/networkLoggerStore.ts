/*
 * Keeps one persisted switch, on by default, and tells apart from it whether the build is in dev
 * mode; neither looks at the other.
 */
import { create } from 'zustand';
import { persist } from 'zustand/middleware';
import { devMode } from '@/config/buildConfig';
import { persistedStorage } from '@/platform/storage/persistedStore';

interface NetworkLoggerState {
  /** Whether the developer tools offer the list of requests. */
  visible: boolean;
  setVisible(visible: boolean): void;
  toggle(): void;
}

export const useNetworkLoggerStore = create<NetworkLoggerState>()(
  persist(
    (set): NetworkLoggerState => ({
      visible: true,
      setVisible: (visible) => set({ visible }),
      toggle: () => set(({ visible }) => ({ visible: !visible })),
    }),
    {
      name: 'network-logger-storage',
      version: 0,
      storage: persistedStorage<Pick<NetworkLoggerState, 'visible'>>(),
      // Only the flag is stored. The two functions cannot be serialized, and come from the
      // initializer again at each start.
      partialize: ({ visible }) => ({ visible }),
    },
  ),
);

export function isNetworkLoggerEligible(): boolean {
  return devMode;
}
