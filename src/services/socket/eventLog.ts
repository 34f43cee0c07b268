/*
 * Keeps a log of socket events in a store for the developer tools. captureSocketEvent is the way
 * in and does nothing outside developer mode; the store numbers and dates each entry and puts it
 * in front. The entries live in memory, while the visibility setting is persisted.
 */
import { create } from 'zustand';
import { persist } from 'zustand/middleware';
import { devMode } from '@/config/buildConfig';
import { persistedStorage } from '@/platform/storage/persistedStore';

export type SocketEventDirection = 'in' | 'out';

export interface SocketEventLogEntry {
  id: string;
  direction: SocketEventDirection;
  event: string;
  payload: unknown;
  /** Milliseconds since the epoch. */
  timestamp: number;
}

interface SocketLoggerState {
  /** Whether the developer tools offer the log. */
  visible: boolean;
  /** Newest first. */
  events: SocketEventLogEntry[];
  setVisible(visible: boolean): void;
  toggle(): void;
  addEvent(event: Pick<SocketEventLogEntry, 'direction' | 'event' | 'payload'>): void;
  clear(): void;
}

export const MAX_SOCKET_EVENTS = 500;

/**
 * Kept outside the store, so clearing the log does not reset it and an id is not used twice in one
 * run.
 */
let lastEventId = 0;

export const useSocketLoggerStore = create<SocketLoggerState>()(
  persist(
    (set): SocketLoggerState => ({
      visible: true,
      events: [],
      setVisible: (visible) => set({ visible }),
      toggle: () => set(({ visible }) => ({ visible: !visible })),
      addEvent: ({ direction, event, payload }) => {
        lastEventId += 1;
        const entry = { direction, event, payload, id: String(lastEventId), timestamp: Date.now() };
        // With 500 entries held, a new one pushes out the oldest.
        set(({ events }) => ({ events: [entry, ...events].slice(0, MAX_SOCKET_EVENTS) }));
      },
      clear: () => set({ events: [] }),
    }),
    {
      name: 'socket-logger-storage',
      version: 0,
      storage: persistedStorage<Pick<SocketLoggerState, 'visible'>>(),
      // Leaves the events out of storage, so payloads are not written to the device and the log
      // starts empty after a restart.
      partialize: ({ visible }) => ({ visible }),
    },
  ),
);

export function isSocketLoggerEligible(): boolean {
  return devMode;
}

export function captureSocketEvent(
  direction: SocketEventDirection,
  event: string,
  payload: unknown,
): void {
  if (!isSocketLoggerEligible()) return;
  try {
    useSocketLoggerStore.getState().addEvent({ direction, event, payload });
  } catch {
    // The log is an aid for developers; the socket goes on without it.
  }
}

export function safeStringifyPayload(payload: unknown): string {
  try {
    // JSON.stringify returns undefined for undefined or a function, and then String supplies the
    // text.
    return JSON.stringify(payload, null, 2) ?? String(payload);
  } catch {
    // Reached when JSON.stringify throws, as it does for a cycle or a BigInt.
    return String(payload);
  }
}
