import type { PersistStorage, StorageValue } from 'zustand/middleware';
import { storage } from './storage';

/**
 * Keeps the snapshot of a zustand store under the store's name: its JSON text, encoded once more
 * as a JSON string. A damaged snapshot counts as none, and the store starts from its defaults.
 */
export function persistedStorage<S>(): PersistStorage<S> {
  return {
    getItem: (name) => parseSnapshot<S>(storage.getString(name)),
    setItem: (name, snapshot) => storage.set(name, JSON.stringify(JSON.stringify(snapshot))),
    removeItem: (name) => storage.remove(name),
  };
}

function parseSnapshot<S>(stored: string | undefined): StorageValue<S> | null {
  if (!stored) return null;
  try {
    const snapshot = JSON.parse(JSON.parse(stored));
    return snapshot?.state instanceof Object ? snapshot : null;
  } catch {
    return null;
  }
}
