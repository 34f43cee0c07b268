/*
 * Keeps the app's mode and the chat's departures from it in two persisted stores. The chat's mode
 * is not stored but worked out on reading, from both stores, by effectiveChatMode. The hook and
 * the chat's toggle share that function, so a toggle flips the mode that is on screen.
 */
import { create } from 'zustand';
import { persist } from 'zustand/middleware';
import { useShallow } from 'zustand/react/shallow';
import { persistedStorage } from '@/platform/storage/persistedStore';
import type { ThemeMode } from './theme';

interface ThemeState {
  mode: ThemeMode;
  setMode(mode: ThemeMode): void;
  toggle(): void;
}

export const useThemeStore = create<ThemeState>()(
  persist(
    (set) => ({
      mode: 'dark',
      setMode: (mode) => set({ mode }),
      toggle: () => set(({ mode }) => ({ mode: opposite(mode) })),
    }),
    {
      name: 'theme-storage',
      storage: persistedStorage<Pick<ThemeState, 'mode'>>(),
      partialize: ({ mode }) => ({ mode }),
    },
  ),
);

/** The app's mode and its setters. A view draws by `useTheme().mode`, which in a chat is the chat's. */
export const useThemeMode = () =>
  useThemeStore(useShallow(({ mode, setMode, toggle }) => ({ mode, setMode, toggle })));

export const useIsDarkMode = () => useThemeStore((state) => state.mode === 'dark');

interface ChatThemeState {
  /** What the user chose in the chat header; it outlives sign-out and server defaults. */
  override: ThemeMode | null;
  /** The server's default for this user, known after the first user-configuration fetch. */
  defaultChatTheme: ThemeMode | null;
  toggle(): void;
  reset(): void;
  setDefaultChatTheme(mode: ThemeMode | null): void;
}

export const useChatThemeStore = create<ChatThemeState>()(
  persist(
    (set) => ({
      override: null,
      defaultChatTheme: null,
      // Starts from the effective mode, as the override may be null: with no override, no default
      // and a dark app, the override becomes light. From then on the chat no longer follows the
      // app.
      toggle: () =>
        set((state) => ({
          override: opposite(effectiveChatMode(state, useThemeStore.getState().mode)),
        })),
      // The server's default stays, so the chat falls back to that before the app's mode.
      reset: () => set({ override: null }),
      setDefaultChatTheme: (defaultChatTheme) => set({ defaultChatTheme }),
    }),
    {
      name: 'chat-theme-storage',
      storage: persistedStorage<Pick<ChatThemeState, 'override'>>(),
      // The server's default is left out, so it is null after a restart until it is set again.
      partialize: ({ override }) => ({ override }),
    },
  ),
);

export const useChatThemeOverride = () => useChatThemeStore((state) => state.override);

/**
 * Subscribes to both stores, since a chat without an override or a default has to follow the app.
 */
export function useEffectiveChatThemeMode(): ThemeMode {
  const appMode = useThemeStore((state) => state.mode);
  return useChatThemeStore((state) => effectiveChatMode(state, appMode));
}

function effectiveChatMode(
  { override, defaultChatTheme }: Pick<ChatThemeState, 'override' | 'defaultChatTheme'>,
  appMode: ThemeMode,
): ThemeMode {
  return override ?? defaultChatTheme ?? appMode;
}

function opposite(mode: ThemeMode): ThemeMode {
  return mode === 'dark' ? 'light' : 'dark';
}
