/*
 * Follows links from their arrival to one of three ends: opened, kept for later or ignored. One
 * linking object, built on faked notification sources, serves all the tests. Before each test it
 * subscribes again, which hands the tests the listeners that they call to play a link, a push or a
 * notification press. Results show in navigationRef.navigate for links opened by the dispatcher,
 * in open for those that go by path, and in storage for those that wait. The user's stage, set by
 * become, decides between opening and waiting.
 */
import { recordNotificationClicked } from '@/notifications/notificationEvents';
import type { NotificationData } from '@/notifications/notificationLinks';
import { appLinks } from '@/platform/links/appLinks';
import {
  clearPendingDeepLink,
  getPendingDeepLink,
  getPendingDeepLinkSource,
  markAsJsReload,
  pendingDeepLink,
  setPendingDeepLinkSource,
} from '@/platform/storage/storage';
import { trackEvent } from '@/services/analytics/analytics';
import { useAuthStore } from '@/services/session/authStore';
import { getOnboardingCompleted } from '@/services/userConfig/userConfigCache';
import { navigationRef } from '../navigationRef';
import { routeOrStoreDeferredLink } from './deferral';
import { createLinking } from './linkIntake';

jest.mock('@/platform/links/appLinks');
jest.mock('@/services/analytics/analytics');
jest.mock('@/notifications/notificationEvents');
jest.mock('@/services/userConfig/userConfigCache');
jest.mock('../navigationRef', () => ({
  navigationRef: { isReady: jest.fn(() => true), navigate: jest.fn() },
}));

/** Links are decided on first; their clicks are recorded a moment later. */
async function settle(): Promise<void> {
  // Promise callbacks that are already queued run before a timer fires; the second turn catches
  // what the first one set off. The timers are real, as only Date.now is replaced.
  for (let turn = 0; turn < 2; turn += 1) await new Promise((resolve) => setTimeout(resolve, 0));
}

/**
 * Holds a listener that does nothing until the linking subscribes and puts its own in; a test then
 * plays an event by calling it.
 */
const anyone = () => ({ listener: (_data: NotificationData) => {} });

/**
 * The wide return type lets a single test make the same mock resolve to notification data.
 */
const nothing = async (): Promise<NotificationData | null> => null;

const pushes = anyone();
const presses = anyone();
const notifications = {
  getInitialPush: jest.fn(nothing),
  getInitialNotification: jest.fn(nothing),
  onPushOpened: (listener: typeof pushes.listener) => {
    pushes.listener = listener;
    return () => {};
  },
  onNotificationPressed: (listener: typeof presses.listener) => {
    presses.listener = listener;
    return () => {};
  },
  clearMessageCache: jest.fn(),
};
const onQrLogin = jest.fn();
const open = jest.fn();
const linking = createLinking({ notifications, onQrLogin });

type User = 'signed out' | 'new' | 'onboarded';

/**
 * Signing in and onboarding are set apart: 'new' is signed in with onboarding still open, and only
 * 'onboarded' passes both checks.
 */
function become(user: User): void {
  useAuthStore.setState({ isAuthenticated: user !== 'signed out' });
  jest.mocked(getOnboardingCompleted).mockResolvedValue(user === 'onboarded');
}

let receiveLink = (_link: string) => {};
let testNumber = 0;
/** The memory of opened links and the chat guard span the tests. */
let chat = '';

beforeEach(() => {
  // This forgets the calls but keeps what the mocks return, so the readiness and the launch link
  // that a test changed are set again below.
  jest.clearAllMocks();
  clearPendingDeepLink();
  // Each test gets a chat and a time of its own: the third uses moon3 at 300,000 ms. Otherwise its
  // link could pass for a repeat of one that an earlier test opened.
  testNumber += 1;
  chat = `app://mirelo/chat/moon${testNumber}`;
  jest.spyOn(Date, 'now').mockReturnValue(testNumber * 100_000);
  jest.mocked(navigationRef.isReady).mockReturnValue(true);
  jest.mocked(appLinks.getLaunchLink).mockResolvedValue(null);
  jest.mocked(appLinks.onLink).mockImplementation((listener) => {
    receiveLink = listener;
    return () => {};
  });
  // Comes after the onLink mock above, which is what catches the listener for receiveLink.
  linking.subscribe(open);
});

// Lets late click records land before the next test clears the mocks, so that they are not counted
// there.
afterEach(settle);

const waiting = () => [getPendingDeepLink(), getPendingDeepLinkSource()];
const opened = () => jest.mocked(navigationRef.navigate).mock.calls.length;

describe('a start', () => {
  test.each<[User, boolean]>([
    ['signed out', false],
    ['new', false],
    ['onboarded', true],
  ])('through a link, %s', async (user, isOpened) => {
    become(user);
    // An older link waits from the beginning, to show whether the launch link overwrites it: it
    // does when it has to wait itself, and does not when it opens.
    pendingDeepLink('app://mirelo/read/older');
    jest.mocked(appLinks.getLaunchLink).mockResolvedValue(`${chat}?source=notification&a=b`);

    // The source is taken out of the query and put back at its end, so ?source=notification&a=b
    // opens as ?a=b&source=notification. The kept link has only ?a=b, as its source is stored
    // separately.
    expect(await linking.getInitialURL()).toBe(isOpened ? `${chat}?a=b&source=notification` : null);
    expect(getPendingDeepLink()).toBe(isOpened ? 'app://mirelo/read/older' : `${chat}?a=b`);
    expect(trackEvent).toHaveBeenCalledTimes(1);
    expect(notifications.clearMessageCache).not.toHaveBeenCalled();
  });

  test('through a push that names a link comes before a notification and a link that waited', async () => {
    become('onboarded');
    pendingDeepLink('app://mirelo/read/older');
    // The push has no link in it, so the search goes on to the notification, which still comes
    // before the older link.
    notifications.getInitialPush.mockResolvedValueOnce({ title: 'no link' });
    notifications.getInitialNotification.mockResolvedValueOnce({ uri: chat });
    expect(await linking.getInitialURL()).toBe(`${chat}?source=notification`);
    expect(notifications.clearMessageCache).toHaveBeenCalledWith(`moon${testNumber}`);
  });

  test.each<[User, boolean]>([
    ['signed out', false],
    ['new', false],
    ['onboarded', true],
  ])('with a link that waited, %s', async (user, isOpened) => {
    // The link arrives while nobody is signed in and is kept; only then does the user reach the
    // stage under test, as after a sign-in.
    become('signed out');
    receiveLink(`${chat}?source=notification`);
    become(user);
    expect(await linking.getInitialURL()).toBe(isOpened ? `${chat}?source=notification` : null);
    await settle();
    // Opening a waiting link at the start does not remove it from storage, so it is found here in
    // all three cases.
    expect(getPendingDeepLink()).toBe(chat);
    expect(trackEvent).toHaveBeenCalledTimes(1);
    // The arrival counts as one click, and opening at the start adds the second.
    expect(recordNotificationClicked).toHaveBeenCalledTimes(isOpened ? 2 : 1);
  });

  test('with a link that waited since an earlier run tells where it came from', async () => {
    become('onboarded');
    pendingDeepLink(chat);
    setPendingDeepLinkSource('notification');
    expect(await linking.getInitialURL()).toBe(`${chat}?source=notification`);
    // The stored source is used up by the start that read it.
    expect(getPendingDeepLinkSource()).toBeNull();
  });

  test('that the app itself asked for ignores the link of the start before, once', async () => {
    become('onboarded');
    markAsJsReload();
    jest.mocked(appLinks.getLaunchLink).mockResolvedValue(chat);
    expect(await linking.getInitialURL()).toBeNull();
    // The reload mark was used up by the call before, so the same launch link counts again.
    expect(await linking.getInitialURL()).toBe(`${chat}?source=deeplink`);
  });

  test('through a link that only the running app can open keeps it for the first screen', async () => {
    become('onboarded');
    jest.mocked(appLinks.getLaunchLink).mockResolvedValue('app://mirelo/studio');
    // Even an onboarded user gets no first address from this link; it goes to the waiting place
    // instead.
    expect(await linking.getInitialURL()).toBeNull();
    expect(waiting()).toEqual(['app://mirelo/studio', 'deeplink']);
  });
});

describe('in the running app', () => {
  test('a tap that arrives by two roads opens its chat once', async () => {
    become('onboarded');
    const uri = `${chat}?source=notification`;
    presses.listener({ uri });
    receiveLink(uri);
    await settle();
    // Both roads report their click below, but only the first to arrive navigates.
    expect(opened()).toBe(1);
    expect(open).not.toHaveBeenCalled();
    expect(recordNotificationClicked).toHaveBeenCalledWith(chat, 'local-press');
    expect(recordNotificationClicked).toHaveBeenCalledWith(chat, 'linking');
  });

  test('a push from the background and a link without a screen of the dispatcher go by path', async () => {
    become('onboarded');
    pushes.listener({ uri: chat });
    receiveLink('https://mirelo.com/scenes/moon');
    await settle();
    // The push names a chat, yet it goes by path like the scenes link, so the dispatcher stays
    // unused.
    expect(opened()).toBe(0);
    expect(open.mock.calls.flat()).toEqual([
      `${chat}?source=notification`,
      'https://mirelo.com/scenes/moon?source=deeplink',
    ]);
  });

  // The links are functions because this table is built before beforeEach has given chat its
  // value.
  test.each([
    ['by the dispatcher', () => chat],
    ['by its path', () => `https://mirelo.com/scenes/moon${testNumber}`],
  ])('a link that waited and is opened %s waits no more, another one does', async (_road, link) => {
    become('onboarded');
    pendingDeepLink('app://mirelo/read/older');
    receiveLink(link());
    await settle();
    expect(getPendingDeepLink()).toBe('app://mirelo/read/older');

    // Moves the clock on by 50 seconds, or the same link would be taken for a repeat of the one
    // just opened. That stays short of the next test's time, which is 100 seconds after this
    // one's.
    jest.mocked(Date.now).mockReturnValue(testNumber * 100_000 + 50_000);
    pendingDeepLink(link());
    receiveLink(link());
    await settle();
    expect(getPendingDeepLink()).toBeNull();
  });

  test('a link waits until there are screens', async () => {
    become('onboarded');
    jest.mocked(navigationRef.isReady).mockReturnValue(false);
    receiveLink(chat);
    await settle();
    expect(waiting()).toEqual([chat, 'deeplink']);
    expect(open).not.toHaveBeenCalled();
  });

  test('the link in a wrapper is what counts', async () => {
    become('signed out');
    receiveLink(`https://mirelo.sng.link/a?_dl=${encodeURIComponent(chat)}&_smtype=3&c=d`);
    // The inner link is decoded from _dl, the wrapper's own _smtype is dropped, and c=d moves over
    // to the inner link.
    expect(waiting()).toEqual([`${chat}?c=d`, 'deeplink']);
  });

  test.each(['https://wa.me/123', 'app://mirelo/nonsense/a', 'https://mirelo.com/login/a%20b'])(
    '%s is neither followed nor kept',
    async (link) => {
      become('signed out');
      receiveLink(link);
      // The same link also comes in as a notification press, so both ways in have to turn it down.
      presses.listener({ uri: link });
      expect(getPendingDeepLink()).toBeNull();
      expect(trackEvent).not.toHaveBeenCalled();
      expect(onQrLogin).not.toHaveBeenCalled();
    },
  );

  test('a link that signs in a browser is handed over, also while signed out', () => {
    become('signed out');
    receiveLink('https://mirelo.com/login/token-1');
    expect(onQrLogin.mock.calls).toEqual([['token-1']]);
    expect(getPendingDeepLink()).toBeNull();
  });
});

describe('a link that came with the installation', () => {
  test('opens at once, and then nothing waits any more', async () => {
    become('onboarded');
    pendingDeepLink('app://mirelo/read/older');
    expect(await routeOrStoreDeferredLink(chat)).toBe('navigated');
    // The older link is gone although it was not the one that opened.
    expect(getPendingDeepLink()).toBeNull();
  });

  test('leaves the place to another one that waits', async () => {
    become('signed out');
    expect(await routeOrStoreDeferredLink(chat, 'deeplink', 'google')).toBe('stored');
    // The answer is 'stored' here too, but the place is taken and this link is dropped.
    expect(await routeOrStoreDeferredLink('app://mirelo/read/later')).toBe('stored');
    expect(waiting()).toEqual([chat, 'deeplink']);
  });

  test('is kept when its chat cannot open just now', async () => {
    become('onboarded');
    // Opens a first chat at the same frozen time, so the guard refuses the next one and its link
    // has to wait.
    await routeOrStoreDeferredLink('app://mirelo/chat/other');
    expect(await routeOrStoreDeferredLink(chat)).toBe('stored');
    expect(getPendingDeepLink()).toBe(chat);
  });
});
