/*
 * Checks what reaches the system when pushes, sign-outs, dismissals and slow pictures interleave.
 * The message cache and the auth store are real, whereas the display calls and the avatar cache
 * are mocked and the clock is fake. A helper sends messages for one chat, and another reduces the
 * display calls, in their order, to texts and icon.
 */
import { showConversationNotification } from '@/platform/notifications/conversationShortcuts';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { storage } from '@/platform/storage/storage';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { useAuthStore } from '@/services/session/authStore';
import { fetchAndCacheAvatar, getCachedAvatarPath } from './avatarCache';
import { displayMessagingStyleNotification, displaySimpleNotification } from './chatNotification';
import { clearMessageCache, setDismissedState } from './messageCache';

jest.mock('@/platform/notifications/localNotifications', () => ({
  localNotifications: { display: jest.fn() },
}));
// Null makes the code go on to the ordinary notification. The rest of the module stays real.
jest.mock('@/platform/notifications/conversationShortcuts', () => ({
  ...jest.requireActual('@/platform/notifications/conversationShortcuts'),
  showConversationNotification: jest.fn(async () => null),
}));
jest.mock('./avatarCache', () => ({
  getCachedAvatarPath: jest.fn(),
  fetchAndCacheAvatar: jest.fn(),
}));

const display = jest.mocked(localNotifications.display);
const download = jest.mocked(fetchAndCacheAvatar);

beforeEach(() => {
  jest.useFakeTimers({ now: Date.UTC(2026, 0, 5) });
  jest.clearAllMocks();
  storage.clearAll();
  useAuthStore.setState({ isAuthenticated: true });
  // clearAllMocks forgets the calls but keeps implementations, so the defaults are set again
  // before each test. The group for fetched pictures replaces the next one with null in its own
  // beforeEach, which runs later.
  display.mockResolvedValue();
  jest.mocked(getCachedAvatarPath).mockResolvedValue('file:///kabir.jpg');
});
afterEach(() => jest.useRealTimers());

const receive = (...texts: string[]) =>
  displayMessagingStyleNotification(
    {
      sender_identifier: 'kabir',
      sender_name: 'Kabir',
      sender_avatar: 'https://a.example/kabir.webp',
      messages: texts.map((text) => ({ text, timestamp: Date.now() })),
    },
    { uri: 'app://mirelo/chat/kabir', intent_id: 'push 1' },
  );

const shown = () =>
  display.mock.calls.map(([{ conversation }]) => ({
    texts: conversation?.messages.map(({ text }) => text),
    icon: conversation?.icon,
  }));

test('messages that arrive together grow into one notification', async () => {
  // Both are started before either has finished. The second display has to hold both texts, so
  // neither push may overwrite what the other has added.
  await Promise.all([receive('one'), receive('two')]);
  expect(shown().map(({ texts }) => texts)).toEqual([['one'], ['one', 'two']]);
  expect(display).toHaveBeenLastCalledWith(
    expect.objectContaining({
      id: 'chat_kabir',
      data: { uri: 'app://mirelo/chat/kabir?intent_id=push%201', intent_id: 'push 1' },
    }),
  );
});

// The first function runs before the push is handed over, the second while it is still being
// handled. Signing in again and sending hello shows whether private was kept: it would then stand
// before hello.
test.each([
  ['after a sign-out', () => useAuthStore.setState({ isAuthenticated: false }), () => {}],
  ['just before a sign-out', () => {}, invalidateAuthSessionEpoch],
])('a message that comes %s is not shown, now or to the next account', async (_, before, after) => {
  before();
  const received = receive('private');
  after();
  await received;
  useAuthStore.setState({ isAuthenticated: true });
  await receive('hello');
  expect(shown().map(({ texts }) => texts)).toEqual([['hello']]);
});

test('a sign-out ends the wait for a picture unseen', async () => {
  jest.mocked(getCachedAvatarPath).mockResolvedValue(null);
  // The session ends while the download is running, and the picture arrives all the same. Neither
  // a display with it nor one without may follow.
  download.mockImplementationOnce(async () => {
    invalidateAuthSessionEpoch();
    return 'file:///kabir.jpg';
  });
  await receive('private');
  expect(display).not.toHaveBeenCalled();
});

test('a phone with conversations of its own shows them in place of a notification', async () => {
  jest.mocked(showConversationNotification).mockResolvedValueOnce('shown');
  await receive('one');
  // The link carries source=notification here, which the link in the ordinary notification's data
  // does not.
  expect(showConversationNotification).toHaveBeenCalledWith(
    'kabir',
    'Kabir',
    'file:///kabir.jpg',
    'app://mirelo/chat/kabir?source=notification&intent_id=push%201',
    [{ text: 'one', timestamp: Date.now() }],
  );
  expect(display).not.toHaveBeenCalled();
});

test('after a dismissal the next message begins anew', async () => {
  await receive('one');
  setDismissedState('kabir');
  await receive('two');
  await receive('three');
  // The third entry shows that the dismissal is used up by the message after it: two and three
  // gather again.
  expect(shown().map(({ texts }) => texts)).toEqual([['one'], ['two'], ['two', 'three']]);
});

test('messages from before the chat was opened show nothing', async () => {
  const written = receive('read already');
  await written;
  jest.advanceTimersByTime(5000);
  clearMessageCache('kabir');
  display.mockClear();
  // The message dates from 1000 ms after the start and the chat was opened at 5000, so it counts
  // as read although it arrives later.
  await displayMessagingStyleNotification(
    {
      sender_identifier: 'kabir',
      sender_name: 'Kabir',
      sender_avatar: '',
      messages: [{ text: 'read already', timestamp: Date.now() - 4000 }],
    },
    {},
  );
  expect(display).not.toHaveBeenCalled();
});

describe('a picture that has to be fetched', () => {
  beforeEach(() => jest.mocked(getCachedAvatarPath).mockResolvedValue(null));

  const arrivesAfter = (ms: number) =>
    download.mockImplementation(
      () => new Promise((resolve) => setTimeout(resolve, ms, 'file:///new.jpg')),
    );

  // At 500 ms the picture is waited for and there is one display. At 1500 the text goes out first
  // and a second display adds the picture. At 9000 it is given up: the call has to settle within
  // the 3000 ms that the test lets pass.
  test.each([
    ['in time', 500, ['file:///new.jpg']],
    ['late', 1500, [undefined, 'file:///new.jpg']],
    ['too late', 9000, [undefined]],
  ])('%s', async (_, ms, icons) => {
    arrivesAfter(ms);
    const done = receive('one');
    // The async variant lets promises settle between timers, so timers that are set after an await
    // are reached too.
    await jest.advanceTimersByTimeAsync(3000);
    await done;
    expect(shown().map(({ icon }) => icon)).toEqual(icons);
  });

  test('does not bring back what was opened meanwhile', async () => {
    arrivesAfter(1500);
    const done = receive('one');
    await jest.advanceTimersByTimeAsync(1000);
    // The chat is opened at 1000 ms and the picture comes at 1500, so the second display that a
    // late picture brings must not happen.
    clearMessageCache('kabir');
    await jest.advanceTimersByTimeAsync(2000);
    await done;
    expect(display).toHaveBeenCalledTimes(1);
  });

  test('shows what has been added meanwhile', async () => {
    arrivesAfter(1500);
    const done = Promise.all([receive('one'), receive('two')]);
    // The display with the late picture has to carry both texts, whichever of the two pushes
    // waited for it.
    await jest.advanceTimersByTimeAsync(6000);
    await done;
    expect(shown().at(-1)).toEqual({ texts: ['one', 'two'], icon: 'file:///new.jpg' });
  });
});

test('a plain notification whose picture cannot be shown is shown without it', async () => {
  // Just the first call fails, so the second attempt, without the picture, goes through.
  display.mockRejectedValueOnce(new Error('no such picture'));
  await displaySimpleNotification({
    data: { image: 'https://a.example/sale.png' },
    notification: { title: 'New', body: 'Look' },
  });
  const [first, second] = display.mock.calls.map(([notification]) => notification);
  expect(first).toMatchObject({ title: 'New', picture: 'https://a.example/sale.png' });
  expect(second).not.toHaveProperty('picture');
});
