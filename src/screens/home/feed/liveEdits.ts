/*
 * Listens to the app's chat events and writes them into the cached tabs. Answers gather in
 * `waiting` until `flush` puts them into the first tab as one edit, while removals and challenge
 * progress are written at once. The returned function unsubscribes and then writes what is left.
 */
import type { QueryClient } from '@tanstack/react-query';
import { Timer } from '@/platform/lifecycle/Timer';
import { AppEvents, appEventEmitter, type ContinueChatPayload } from '@/services/appEvents';
import { editTabData, readTabData } from '@/services/home/tabDataQuery';
import { patchChallengeItemInTabCache } from './challengeEdits';
import { applyPendingPayloads, removeContinueChat } from './continueChatEdits';
import { mergeContinueChatPayload } from './continueChatItems';

/** An answer of several messages makes one edit, this long after its last. */
const QUIET_MS = 2000;

const CHALLENGES_TAB = 'challenges';

/** Lets the cached tabs follow what happens in chats, until the returned function is called. */
export function followChats(queryClient: QueryClient, tabKeys: readonly string[]): () => void {
  const [firstTab, secondTab] = tabKeys;
  if (firstTab === undefined) return () => {};
  const challengeTabs = tabKeys.includes(CHALLENGES_TAB) ? [CHALLENGES_TAB] : tabKeys;
  const waiting = new Map<string, ContinueChatPayload>();
  const timer = new Timer();

  const flush = () => {
    timer.stop();
    if (waiting.size === 0) return;
    // Copied out before the map is emptied, since the edit below still needs them.
    const payloads = [...waiting.values()];
    waiting.clear();
    // Read at the time of the edit, so a second tab that loaded after the subscription counts too.
    const fillFrom = secondTab === undefined ? undefined : readTabData(queryClient, secondTab);
    editTabData(queryClient, firstTab, (data) => applyPendingPayloads(data, payloads, fillFrom));
  };

  const subscriptions = [
    appEventEmitter.addListener(AppEvents.ContinueChatUpdated, (payload) => {
      const older = waiting.get(payload.botSlug);
      // Merging keeps fields that a later payload lacks, such as a percentage sent earlier in the
      // burst.
      waiting.set(payload.botSlug, older ? mergeContinueChatPayload(older, payload) : payload);
      timer.start(QUIET_MS, flush);
    }),
    appEventEmitter.addListener(AppEvents.ContinueChatRemoved, ({ botSlug }) => {
      // A waiting answer would otherwise put the deleted chat back at the next flush.
      waiting.delete(botSlug);
      editTabData(queryClient, firstTab, (data) => removeContinueChat(data, botSlug));
    }),
    appEventEmitter.addListener(AppEvents.ChallengeProgressUpdated, (payload) => {
      for (const tabKey of challengeTabs)
        patchChallengeItemInTabCache(queryClient, tabKey, payload);
    }),
  ];

  return () => {
    // Listeners go first, so that no event can start the timer again after the last flush.
    for (const subscription of subscriptions) subscription.remove();
    flush();
  };
}
