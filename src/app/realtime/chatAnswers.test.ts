/*
 * Feeds raw frames to the handler and checks where each answer shows up: in the chat list and its
 * unread count, in the event for continued chats, as a banner or as a system notification. The
 * stores are real and reset before each test, while the app state and the navigation state are set
 * by spies. Together the cases cover which screen is open, whether the app is active, and
 * malformed fields.
 */
import { navigationRef } from '@/navigation/navigationRef';
import { useNotificationBannerStore } from '@/notifications/bannerStore';
import { displayMessagingStyleNotification } from '@/notifications/chatNotification';
import { appState } from '@/platform/lifecycle/appState';
import { AppEvents, appEventEmitter } from '@/services/appEvents';
import { activeChatTracker } from '@/services/chat/activeChats';
import { useChatListStore } from '@/services/chat/chatListStore';
import { handleGlobalResponse } from './chatAnswers';

jest.mock('@/notifications/chatNotification', () => ({
  displayMessagingStyleNotification: jest.fn(async () => {}),
}));
jest.mock('@/notifications/notificationSound', () => ({ playNotificationSound: jest.fn() }));

const emit = jest.spyOn(appEventEmitter, 'emit');
/**
 * Spying on the getter lets each test decide whether the app is active.
 */
const currentState = jest.spyOn(appState, 'current', 'get');

/**
 * Carries two different names on purpose: the chat list must take bot_name and the banner name.
 * The picture comes under only one of its two keys.
 */
const answer = {
  slug: 'meera',
  bot_id: 7,
  bot_name: 'Meera',
  name: 'Meera the Stargazer',
  avatar: 'https://pictures.test/meera.webp',
  messages: [
    { content: 'Look up!', assets: [{ type: 'image' }], timestamp: '2026-01-02T10:00:00Z' },
    { content: 'Do you see it?' },
  ],
};

/**
 * Makes the given screen the only root route, and so the top one. The detail adds its tab state or
 * its parameters.
 */
function lookAt(name: string, detail: object = {}) {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest
    .spyOn(navigationRef, 'getRootState')
    .mockReturnValue({ index: 0, routes: [{ key: name, name, ...detail }] } as never);
}

const unread = () => useChatListStore.getState().unreadCounts.meera;
const banners = () => useNotificationBannerStore.getState().items;

beforeEach(() => {
  jest.clearAllMocks();
  currentState.mockReturnValue('active');
  useChatListStore.getState().reset();
  useNotificationBannerStore.getState().clear();
  // The home tab is selected by default, a place where a banner is allowed.
  lookAt('Main', { state: { index: 0, routes: [{ name: 'home' }, { name: 'chats' }] } });
});

test('an answer for a chat that is not open reaches the lists and shows a banner', () => {
  handleGlobalResponse({ success: true, data: answer });
  // Both messages count as unread, but only the first supplies the preview, where its image wins
  // over its text.
  expect(useChatListStore.getState().chatList).toMatchObject([
    { id: 7, slug: 'meera', name: 'Meera', last_message: '📷 Image', unreadCount: 2 },
  ]);
  expect(emit).toHaveBeenCalledWith(
    AppEvents.ContinueChatUpdated,
    expect.objectContaining({ botId: 7, botName: 'Meera', lastMessage: '📷 Image' }),
  );
  expect(banners()).toMatchObject([{ slug: 'meera', botId: 7, botName: 'Meera the Stargazer' }]);
  expect(displayMessagingStyleNotification).not.toHaveBeenCalled();
});

test('what is no text is taken as one or dropped', () => {
  // The null message falls back to an empty one and still counts, hence two unread. The object as
  // content and the asset without a type leave the preview empty.
  const messages = [{ content: { a: 1 }, assets: [null], timestamp: {} }, null];
  const data = { slug: 'meera', name: 42, avatar: { uri: 'x' }, language: 'hi', messages };
  handleGlobalResponse({ success: true, data });
  // A slug that is no text is treated as missing, so this second frame is dropped and the count
  // stays at two.
  handleGlobalResponse({ success: true, data: { ...data, slug: {} } });
  expect(banners()).toMatchObject([{ botName: '42', botAvatar: '', lastMessage: '' }]);
  expect(useChatListStore.getState().chatList).toMatchObject([
    { name: '42', avatar: undefined, last_message: '', language: [], unreadCount: 2 },
  ]);
});

test('the banner is spared where the answer is in sight, the count is not', () => {
  // First the chats tab is selected, then the character's own chat is on top. Both frames add
  // their two messages, which makes four, and neither shows a banner.
  lookAt('Main', { state: { index: 1, routes: [{ name: 'home' }, { name: 'chats' }] } });
  handleGlobalResponse({ success: true, data: answer });
  lookAt('Message', { params: { bot: { slug: 'meera' } } });
  handleGlobalResponse({ success: true, data: answer });
  expect(unread()).toBe(4);
  expect(banners()).toEqual([]);

  // On a profile the answer is not in sight, so the banner appears.
  lookAt('BotProfile');
  handleGlobalResponse({ success: true, data: answer });
  expect(banners()).toHaveLength(1);
});

test('the open chat shows the answer itself, unless the app is in the background', () => {
  activeChatTracker.register('meera');
  handleGlobalResponse({ success: true, data: answer });
  // Undefined rather than zero: the handler returned before it touched the count.
  expect(unread()).toBeUndefined();

  currentState.mockReturnValue('background');
  // The chat is still registered as open, but in the background that no longer holds the answer
  // back. Without a bot ID the slug serves as the ID of the list entry.
  handleGlobalResponse({ success: true, data: { ...answer, bot_id: null } });
  // Undone before the checks, because beforeEach does not reset the tracker and a failed check
  // would leave the chat open for later tests.
  activeChatTracker.unregister('meera');
  expect(unread()).toBe(2);
  expect(useChatListStore.getState().chatList[0]?.id).toBe('meera');
  expect(banners()).toEqual([]);
  // The ISO time arrives as milliseconds; the second message has no time and gets the current one,
  // so only its type can be checked.
  const [chat, data] = jest.mocked(displayMessagingStyleNotification).mock.calls[0] ?? [];
  expect(chat).toMatchObject({
    sender_name: 'Meera',
    sender_identifier: 'meera',
    messages: [
      { text: 'Look up!', timestamp: Date.parse('2026-01-02T10:00:00Z') },
      { text: 'Do you see it?', timestamp: expect.any(Number) },
    ],
  });
  expect(data).toEqual({ uri: 'app://mirelo/chat/meera', sender_identifier: 'meera' });
});

// The text in place of the message list fails the schema; an empty slug and an empty list pass it
// and are stopped by the handler's own test.
test.each([
  null,
  { success: false, data: answer },
  { success: true, data: { ...answer, slug: '' } },
  { success: true, data: { ...answer, messages: [] } },
  { success: true, data: { ...answer, messages: 'Hi' } },
])('a frame without an answer changes nothing: %j', (payload) => {
  handleGlobalResponse(payload);
  expect(useChatListStore.getState().chatList).toEqual([]);
  expect(banners()).toEqual([]);
});
