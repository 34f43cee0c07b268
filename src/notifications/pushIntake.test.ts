/*
 * Runs push messages and notification events through the real intake, with the display, the
 * recording and the opening of links mocked. Storage and the tracker of open chats are real, so
 * marks are read back from where the code leaves them. The set of seen messages lives in the
 * module and outlasts each test, which is why every message built here gets its own id.
 */
import { appLinks } from '@/platform/links/appLinks';
import type { PushMessage } from '@/platform/notifications/pushMessaging';
import { getItem, storage } from '@/platform/storage/storage';
import { activeChatTracker } from '@/services/chat/activeChats';
import { displayMessagingStyleNotification, displaySimpleNotification } from './chatNotification';
import { recordNotificationReceived } from './notificationEvents';
import {
  handleBackgroundNotification,
  handleNotificationEvent,
  onMessageReceived,
} from './pushIntake';

// open has to return a promise, because the code under test calls catch on its result.
jest.mock('@/platform/links/appLinks', () => ({ appLinks: { open: jest.fn(async () => {}) } }));
jest.mock('./chatNotification', () => ({
  displayMessagingStyleNotification: jest.fn(),
  displaySimpleNotification: jest.fn(),
}));
jest.mock('./notificationEvents', () => ({ recordNotificationReceived: jest.fn() }));

const displayChat = jest.mocked(displayMessagingStyleNotification);
const displayPlain = jest.mocked(displaySimpleNotification);
const record = jest.mocked(recordNotificationReceived);

beforeEach(() => {
  jest.clearAllMocks();
  storage.clearAll();
});

let sent = 0;
/**
 * The counter is not reset between tests: a reused id would be dropped as a repeat. A message can
 * still bring its own id, as the spread comes last.
 */
const push = (message: PushMessage = {}): PushMessage => {
  sent += 1;
  return { messageId: `push-${sent}`, sentTime: 1, ...message };
};
/**
 * A complete chat message; data replaces or adds single fields.
 */
const chatPush = (data = {}) =>
  push({
    data: {
      notification_type: 'chat',
      sender_identifier: 'kabir',
      message_text: 'Hi',
      uri: 'app://mirelo/chat/kabir',
      ...data,
    },
  });

test('a message that is delivered twice counts once', async () => {
  const message = chatPush();
  await onMessageReceived(message, 'active');
  await onMessageReceived(message, 'active');
  expect(displayChat).toHaveBeenCalledTimes(1);
  expect(record).toHaveBeenCalledTimes(1);
});

test('of very many messages the last fifty are surely remembered', async () => {
  // Alone, the 101st key exceeds the limit of 100 and indexes 51 to 100 stay. With one key left
  // from the test above, the cut comes a message earlier, keeps 50 to 99 and then adds 100. Index
  // 51 is remembered either way, index 0 in neither.
  const messages = Array.from({ length: 101 }, () => push());
  for (const message of messages) await onMessageReceived(message, 'active');
  record.mockClear();
  await onMessageReceived(messages[51] ?? {}, 'active');
  expect(record).not.toHaveBeenCalled();
  await onMessageReceived(messages[0] ?? {}, 'active');
  expect(record).toHaveBeenCalledTimes(1);
});

test('what the user sees already is not shown again, and is received all the same', async () => {
  activeChatTracker.register('kabir');
  await onMessageReceived(chatPush(), 'active');
  // Closed before the next message, so that only the app's state holds that one back.
  activeChatTracker.unregister('kabir');
  await onMessageReceived(chatPush(), 'inactive');
  expect(displayChat).not.toHaveBeenCalled();
  expect(record).toHaveBeenCalledTimes(2);

  // Neither reason applies now, which shows that the two above were held back for them.
  await onMessageReceived(chatPush(), 'active');
  expect(displayChat).toHaveBeenCalledTimes(1);
});

test('a failed display is passed on, after the message was recorded', async () => {
  displayChat.mockRejectedValueOnce(new Error('no room'));
  await expect(handleBackgroundNotification(chatPush())).rejects.toThrow('no room');
  // Recording sits in a finally block, so it happens before the rejection reaches the caller.
  expect(record).toHaveBeenCalledWith(expect.anything(), expect.any(Number), 'background');
});

test('the system shows plain messages in the background, and the app those in the foreground', async () => {
  // The type alone makes no chat message: without sender and text it counts as plain.
  const plain = push({ data: { notification_type: 'chat' }, notification: { title: 'News' } });
  await handleBackgroundNotification(plain);
  expect(displayPlain).not.toHaveBeenCalled();
  // The same message can be used again, since the background path does not check for repeats.
  await onMessageReceived(plain, 'active');
  expect(displayPlain).toHaveBeenCalledWith(plain);
});

/**
 * Differs from the timestamps below, so a fallback to the current time cannot pass for one that
 * was sent.
 */
const NOW = Date.UTC(2026, 0, 5);

// Seconds become milliseconds, 1767225600 to 1767225600000, while a value in milliseconds stays.
// An empty or damaged list gives way to the single text field, an empty text to the body, and an
// unreadable or absent time to now.
test.each([
  ['a list as text', { messages: '[{"text":"A","timestamp":1767225600}]' }, 'A', 1767225600000],
  ['another field name', { messages: [{ message_text: 'B' }] }, 'B', NOW],
  [
    'an empty list',
    { messages: '[]', message_text: 'C', timestamp: '1767225600000' },
    'C',
    1767225600000,
  ],
  ['a damaged list', { messages: '[{', message_text: 'D', timestamp: 'soon' }, 'D', NOW],
  ['nothing but a body', { message_text: '' }, 'Body', NOW],
])('the chat message in %s', async (_, data, text, timestamp) => {
  jest.useFakeTimers({ now: NOW });
  await handleBackgroundNotification({ ...chatPush(data), notification: { body: 'Body' } });
  jest.useRealTimers();
  expect(displayChat.mock.lastCall?.[0].messages).toEqual([{ text, timestamp }]);
});

describe('a notification', () => {
  const link = 'app://mirelo/chat/kabir';

  test('that is pressed opens its link, and its chat starts a new history', async () => {
    // Fixes the time written to the mark and holds back the timeout that opens the link.
    jest.useFakeTimers({ now: NOW });
    await handleNotificationEvent({
      type: 'press',
      notification: { data: { sender_identifier: 'kabir', uri: link } },
    });
    // The link opens on the next turn, so nothing has happened until the timers run.
    expect(appLinks.open).not.toHaveBeenCalled();
    jest.runAllTimers();
    jest.useRealTimers();
    expect(appLinks.open).toHaveBeenCalledWith(`${link}?source=notification`);
    expect(getItem('notification_cleared_kabir')).toBe(String(NOW));
  });

  test('that is dismissed marks its chat and opens nothing', async () => {
    // Without tag or sender, the chat comes from the id: chat_kabir gives kabir.
    await handleNotificationEvent({
      type: 'dismissed',
      notification: { id: 'chat_kabir', data: { uri: link } },
    });
    expect(storage.getBoolean('notification_dismissed_kabir')).toBe(true);
    expect(appLinks.open).not.toHaveBeenCalled();
  });
});
