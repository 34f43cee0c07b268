import { createStore, type StoreApi } from 'zustand';

export interface Unposted {
  text: string;
  /** The comment that it replies to. */
  parentId?: string;
}

/** What could not be posted and waits for a composer, the oldest first. */
export type UnpostedTexts = StoreApi<readonly Unposted[]>;

export const createUnpostedTexts = (): UnpostedTexts => createStore(() => []);
