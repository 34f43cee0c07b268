import { createMMKV } from 'react-native-mmkv';

export type StoredValue = string | number | boolean;

/** A synchronous store, encrypted at rest. A value is read as the type that was written. */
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
  return createMMKV({ id, encryptionKey, encryptionType: 'AES-256' });
}
