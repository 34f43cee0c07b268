import { createStore, useStore } from 'zustand';
import { keepText, keptText } from '@/services/keptText';
import { accountScope } from '@/services/session/accountScope';

/**
 * What stands in the composer. It has a store to itself, so that typing redraws nothing else. What
 * is only half written is there again when the chat is next opened.
 */
export type Draft = ReturnType<typeof createDraft>;

export function createDraft(slug: string) {
  const subject = `chat ${slug}`;
  const draft = createStore(() => ({ text: keptText(subject) }));
  draft.subscribe(accountScope().guard(({ text }) => keepText(subject, text)));
  return draft;
}

export function useDraftText(draft: Draft): string {
  return useStore(draft, ({ text }) => text);
}
