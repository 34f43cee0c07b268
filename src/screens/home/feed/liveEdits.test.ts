/*
 * Drives the live edits of cached home tabs through the app's events against a bare query client,
 * with no screen rendered. A test seeds tabs with `hold`, sends answers, removals or progress,
 * lets fake time pass or calls `stop`, and reads the cache back through `held`. How often the
 * first tab is written matters as much as what it holds, so `writes` is checked beside the
 * content.
 */
import { QueryClient } from '@tanstack/react-query';
import {
  type ChallengeProgressPayload,
  type ContinueChatPayload,
  emitChallengeProgressUpdatedEvent,
  emitContinueChatRemovedEvent,
  emitContinueChatUpdatedEvent,
} from '@/services/appEvents';
import type { SentHomeSection } from '@/services/home/homeFormat';
import { itemsOf, sectionsOf } from '@/services/home/sentSections';
import { homeTabDataQueryKey, readTabData } from '@/services/home/tabDataQuery';
import { botItem, idsOf, sentSection, tabDataOf } from '@/testing/homeFeed';
import { patchChallengeItem } from './challengeEdits';
import { followChats } from './liveEdits';

let client: QueryClient;
let stop: () => void;
beforeEach(() => {
  jest.useFakeTimers();
  client = new QueryClient();
  stop = followChats(client, ['first', 'second', 'challenges']);
});
// Stopping comes first, so that the quiet timer ends on the same fake clock that started it. Where
// a test has stopped already, the second flush finds nothing waiting and returns.
afterEach(() => {
  stop();
  jest.useRealTimers();
});

const hold = (tab: string, ...sections: SentHomeSection[]) =>
  client.setQueryData(homeTabDataQueryKey(tab), tabDataOf(...sections));
const held = (tab = 'first') => sectionsOf(readTabData(client, tab)?.pages[0] ?? {});
const firstItem = (tab?: string) => itemsOf(held(tab)[0] ?? {})[0];
/**
 * The seed by `hold` is itself a write, so 1 means untouched since then and 2 means one edit.
 */
const writes = () => client.getQueryState(homeTabDataQueryKey('first'))?.dataUpdateCount;
const row = (...ids: number[]) => sentSection('chats', 'continue-chat', ids);
const answer = (id: number, fields: Partial<ContinueChatPayload> = {}) =>
  emitContinueChatUpdatedEvent({
    botId: id,
    botSlug: `bot-${id}`,
    botName: '',
    botAvatar: null,
    lastMessage: 'Hi',
    ...fields,
  });

// The answer at 1500 ms starts the two seconds again, so the edit falls at 3500 ms and not at
// 2000. Bot 1 keeps its 40 percent and its place although its last payload has neither percentage
// nor id. Bot 2 has no name in its payload and is called by its slug.
test('a burst is one edit after its end, which keeps what later payloads do not know', () => {
  hold('first', row(3, 1));
  answer(1, { progressPercentage: 40 });
  answer(2);
  jest.advanceTimersByTime(1500);
  answer(1, { botId: undefined, lastMessage: 'Later' });
  jest.advanceTimersByTime(1999);
  expect(writes()).toBe(1);
  jest.advanceTimersByTime(1);
  expect(writes()).toBe(2);
  expect(held()[0]?.items).toMatchObject([
    { id: 2, name: 'bot-2', progress_percentage: 0 },
    { id: 1, name: 'Bot 1', text: 'Later', progress_percentage: 40 },
    { id: 3 },
  ]);
});

test('a tab without a row gets one after its carousel, topped up with other bots of the second tab', () => {
  const carousel = sentSection('featured', 'horizontal-feature-grid-1-row', [8]);
  hold(
    'first',
    sentSection('banner', 'image-banner', [-1]),
    carousel,
    sentSection('all', 'grid', [9]),
  );
  // Bot 2 is also among the answers and 4 stands here twice, yet both may appear in the row just
  // once.
  hold('second', carousel, sentSection('all', 'grid', [2, 4, 4, 5, 6]));
  answer(1);
  answer(2);
  // Stopping writes what still waits, so no time has to pass here.
  stop();
  expect(held().map(idsOf)).toEqual([[-1], [8], [2, 4, 5], [9]]);
  expect(held()[2]).toMatchObject({ label: 'Continue Chat', type: 'continue-chat-circular' });
});

// The removal takes the waiting answer of bot 1 out too; otherwise the flush after two seconds
// would bring the chat back. The second removal is checked without moving the clock, since
// removals do not wait.
test('a deleted chat stays out although its answer was waiting, and the row goes with the last', () => {
  hold('first', row(1, 2));
  answer(1);
  emitContinueChatRemovedEvent({ botSlug: 'bot-1' });
  jest.advanceTimersByTime(2000);
  expect(held().map(idsOf)).toEqual([[2]]);
  emitContinueChatRemovedEvent({ botSlug: 'bot-2' });
  expect(held()).toEqual([]);
});

test('what changes nothing writes nothing, and no entry is made for a cleared cache', () => {
  hold('first', row(1));
  // Bot 2 is not in the row, and without an id no item can be made for it.
  answer(2, { botId: undefined });
  emitContinueChatRemovedEvent({ botSlug: 'bot-9' });
  jest.advanceTimersByTime(2000);
  expect(writes()).toBe(1);
  answer(1);
  // The answer is still waiting when its tab disappears; the flush in `stop` must not create the
  // query again.
  client.clear();
  stop();
  expect(client.getQueryCache().getAll()).toEqual([]);
});

describe('challenge progress', () => {
  const card = botItem(1, {
    bot_type: 'challenger',
    max_score: 4,
    current_score: 0,
    challenge_message_threshold: 10,
    progress_percentage: 20,
    button: { label: 'PLAY', bg_color: 'red' },
  });
  const progress = (fields: Partial<ChallengeProgressPayload>) => ({
    botId: 1,
    botSlug: 'bot-1',
    ...fields,
  });

  // With a threshold of 10, 3 messages make 30 percent and 12 stay at 100. At the threshold the
  // score decides: 4 of 4 completes, 2 of 4 fails. Falling to `min_score` fails before that, with
  // the percentage sent. A status in the payload outweighs even a full score, and the card's own
  // 20 percent stays when neither count nor percentage comes.
  test.each<[Partial<ChallengeProgressPayload>, string, string, number]>([
    [{ challenge_message_count: 3 }, 'active', 'CONTINUE', 30],
    [{ challenge_message_count: 10, current_score: 4 }, 'completed', 'Play Again', 100],
    [{ challenge_message_count: 12, current_score: 2 }, 'failed', 'Try Again', 100],
    [{ current_score: -3, min_score: -3, progress_percentage: 55 }, 'failed', 'Try Again', 55],
    [{ challenge_status: 'failed', current_score: 4 }, 'failed', 'Try Again', 20],
  ])('%j makes a card %s', (fields, status, label, percentage) => {
    expect(patchChallengeItem(card, progress(fields))).toMatchObject({
      challenge_status: status,
      progress_percentage: percentage,
      button: { label, bg_color: status === 'active' ? undefined : '#1A1A1A' },
    });
  });

  test('reaches only challengers, and only their own tab where there is one', () => {
    // Both items have the same bot id, so it is the bot type that tells them apart.
    const section = sentSection('all', 'grid', [], { items: [card, botItem(1)] });
    hold('first', section);
    hold('challenges', section);
    emitChallengeProgressUpdatedEvent(progress({}));
    expect(itemsOf(held('challenges')[0] ?? {}).map((item) => item.challenge_status)).toEqual([
      'active',
      undefined,
    ]);
    // The very same object, not an equal copy: the first tab was left alone.
    expect(firstItem()).toBe(card);

    stop();
    // Assigned to `stop` again, so that `afterEach` ends this subscription and not the old one.
    stop = followChats(client, ['first']);
    emitChallengeProgressUpdatedEvent(progress({}));
    emitChallengeProgressUpdatedEvent(progress({}));
    expect(firstItem()?.challenge_status).toBe('active');
    // One write for the seed and one for the first event; the repeated event changes nothing and
    // is not written.
    expect(writes()).toBe(2);
  });
});
