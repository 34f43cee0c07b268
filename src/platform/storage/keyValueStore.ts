import { createMMKV } from 'react-native-mmkv';
import { storageLogger } from '@/platform/diagnostics/logger';

export type StoredValue = string | number | boolean;

/**
 * A synchronous store, encrypted at rest. A value is read as the type that was written. Writing
 * never fails: a value that finds no room is logged.
 */
export interface KeyValueStore {
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  getBoolean(key: string): boolean | undefined;
  set(key: string, value: StoredValue): void;
  remove(key: string): void;
  getAllKeys(): string[];
  clearAll(): void;
}

export interface KeyValueStoreOptions {
  id: string;
  /** At most 32 bytes. */
  encryptionKey: string;
}

export function openKeyValueStore({ id, encryptionKey }: KeyValueStoreOptions): KeyValueStore {
  if (!encryptionKey) throw new Error('EXPO_PUBLIC_STORAGE_KEY is not set.');
  const store = createMMKV({ id, encryptionKey, encryptionType: 'AES-256' });
  return {
    getString: (key) => store.getString(key),
    getNumber: (key) => store.getNumber(key),
    getBoolean: (key) => store.getBoolean(key),
    set(key, value) {
      try {
        store.set(key, value);
      } catch (error) {
        storageLogger.error(`"${key}" could not be stored:`, error);
      }
    },
    remove: (key) => {
      store.remove(key);
    },
    getAllKeys: () => store.getAllKeys(),
    clearAll: () => store.clearAll(),
  };
}
