import * as v from 'valibot';
import { createStore, type StoreApi } from 'zustand';
import { keptWork } from '@/services/keptWork';
import { accountScope } from '@/services/session/accountScope';
import { listOf, orMissing } from '@/values/lenient';

export interface Unposted {
  text: string;
  /** The comment that it replies to. */
  parentId?: string;
}

/**
 * What could not be posted, or was left half written, and waits for a composer, the oldest first. It
 * stays on the device.
 */
export interface UnpostedTexts extends StoreApi<readonly Unposted[]> {
  /** Keeps with them what stands in the composer now. */
  keepWriting(written: Unposted): void;
}

const textsSchema = listOf(v.object({ text: v.string(), parentId: orMissing(v.string()) }));

const keptComments = keptWork<{ texts: readonly Unposted[] }>({
  kind: 'comments',
  keptUntil: 'settled',
  read: ({ texts }) => {
    const { success, output } = v.safeParse(textsSchema, texts);
    return success ? { texts: output } : undefined;
  },
});

export function createUnpostedTexts(slug: string): UnpostedTexts {
  const store = createStore<readonly Unposted[]>(() => keptComments.get(slug)?.texts ?? []);
  // A post can fail when the next user is there already.
  const keep = accountScope().guard((texts: readonly Unposted[]) => {
    if (texts.length > 0) keptComments.keepSoon(slug, { texts });
    else keptComments.settle(slug);
  });
  store.subscribe(keep);
  return {
    ...store,
    keepWriting: (written) =>
      keep(written.text.trim() ? [written, ...store.getState()] : store.getState()),
  };
}
