import { loadUnreadCounts, saveUnreadCounts } from '@/services/userConfig/localDocuments';
import type { ChatListItem } from './chatListItems';
import { useChatListStore } from './chatListStore';

const store = () => useChatListStore.getState();
const chat = (slug: string, rest: Partial<ChatListItem> = {}): ChatListItem => ({
  id: slug,
  slug,
  name: slug,
  ...rest,
});

beforeEach(() => {
  store().reset();
});

test('what the last start left joins what arrived meanwhile', async () => {
  await saveUnreadCounts({ meera: 2, rook: 7, pip: 1 });
  store().incrementUnreadCount('meera', 5);
  store().incrementUnreadCount('rook', 5);
  await store().hydrate();
  expect(store().unreadCounts).toEqual({ meera: 5, rook: 7, pip: 1 });
});

test('what is read while the user signs out does not reach the next one', async () => {
  // The counts are read once a run, so this takes a run of its own.
  await jest.isolateModulesAsync(async () => {
    const documents = await import('@/services/userConfig/localDocuments');
    const { invalidateAuthSessionEpoch } = await import('@/services/session/authEpoch');
    const { useChatListStore: freshStore } = await import('./chatListStore');
    await documents.saveUnreadCounts({ meera: 2 });

    const reading = freshStore.getState().hydrate();
    invalidateAuthSessionEpoch();
    await reading;
    expect(freshStore.getState().unreadCounts).toEqual({});
  });
});

test('a new message moves its chat to the front and keeps what it does not tell', () => {
  const avatar = 'https://pictures.test/meera.webp';
  store().updateChatList(chat('meera', { avatar, last_updated: '2026-01-02T10:00:00Z' }));
  store().updateChatList(chat('rook'));
  store().incrementUnreadCount('meera', 2);
  store().updateChatList(
    chat('meera', { name: 'Other', last_message: 'Hi', last_updated: '2026-01-01T10:00:00Z' }),
  );
  expect(store().chatList).toEqual([
    chat('meera', {
      avatar,
      last_message: 'Hi',
      last_updated: '2026-01-02T10:00:00Z',
      unreadCount: 2,
    }),
    chat('rook', { unreadCount: 0 }),
  ]);
});

test('a burst of messages is saved once, and never for a user who has left', async () => {
  jest.useFakeTimers();
  for (let count = 0; count < 10; count += 1) store().incrementUnreadCount('meera', 1);
  await jest.advanceTimersByTimeAsync(500);
  expect(await loadUnreadCounts()).toEqual({ meera: 10 });

  store().incrementUnreadCount('meera', 1);
  store().reset();
  await jest.advanceTimersByTimeAsync(1000);
  expect(await loadUnreadCounts()).toEqual({});
  jest.useRealTimers();
});
