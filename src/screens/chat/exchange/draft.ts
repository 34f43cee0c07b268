import { createStore, useStore } from 'zustand';

/** What stands in the composer. It has a store to itself, so that typing redraws nothing else. */
export type Draft = ReturnType<typeof createDraft>;

export function createDraft() {
  return createStore(() => ({ text: '' }));
}

export function useDraftText(draft: Draft): string {
  return useStore(draft, ({ text }) => text);
}
