/*
 * Follows a pending link through decideStart, using the real stores and link storage. The cases
 * cover a start that ignores the link, one that opens it as the first screen, one that leaves it
 * for later, and one where navigation already has it as its first state.
 */
import { useHomeTabDeepLinkStore } from '@/navigation/links/pendingHomeTab';
import { announceFirstState, keepPendingLink } from '@/navigation/links/pendingLink';
import { clearPendingDeepLink, getPendingDeepLink } from '@/platform/storage/storage';
import { invalidateAuthSessionEpoch } from '@/services/session/authEpoch';
import { useOnboardingStore } from '@/services/session/onboardingStore';
import { decideStart } from './firstRoute';

const CHAT = 'app://mirelo/chat/moon';

// Onboarding has to be complete here, because decideStart otherwise returns before it looks at any
// link.
beforeEach(() => {
  clearPendingDeepLink();
  useOnboardingStore.setState({ isOnboardingComplete: true });
});

test.each([
  [false, false, 'Onboarding'],
  [false, true, 'Main'],
  [null, false, 'Main'],
])('with onboarding complete %s and offline %s the start is %s', (isComplete, isOffline, route) => {
  useOnboardingStore.setState({ isOnboardingComplete: isComplete });
  keepPendingLink(CHAT, 'deeplink');
  expect(decideStart(isOffline)).toEqual({ start: { initialRoute: route } });
  // The link survives a start that could not use it, so a later one still can.
  expect(getPendingDeepLink()).toBe(CHAT);
});

test('a chat that waited comes first, with the source that was remembered for it', () => {
  keepPendingLink(CHAT, 'notification');
  // The remembered source is merged into the link's query parameters before the route is built,
  // and so reaches both the bot and the entry point.
  expect(decideStart(false)).toEqual({
    start: {
      initialRoute: 'Message',
      initialParams: {
        bot: { id: 0, name: '', avatar: '', slug: 'moon', source: 'notification', deeplink: CHAT },
        entry_point: 'notification',
      },
    },
  });
  // Opening the link removes it from storage; otherwise the next start would open the same chat
  // again.
  expect(getPendingDeepLink()).toBeNull();
});

test('a tab of the home screen is asked for before the screens come', () => {
  keepPendingLink('app://mirelo/tab/anime', 'deeplink');
  // The tab's slug is not part of the returned start: it is split off and put in the store checked
  // below.
  expect(decideStart(false)).toEqual({
    start: { initialRoute: 'Main', forcedMainTabInitialRoute: 'home' },
  });
  expect(useHomeTabDeepLinkStore.getState().pendingTabSlug).toBe('anime');
});

test('a link that cannot come first is left to be opened on top', () => {
  // No first route exists for this link, so it comes back as leftLink, which useFirstRoute opens
  // once the screens are mounted.
  keepPendingLink('app://mirelo/streaks', 'deeplink');
  expect(decideStart(false)).toEqual({
    start: { initialRoute: 'Main' },
    leftLink: 'app://mirelo/streaks',
  });
});

describe('when a link gives the navigator its first state', () => {
  test.each([
    ['it no longer waits', CHAT, null],
    ['another link waits on', 'app://mirelo/read/sun', 'app://mirelo/read/sun'],
  ])('%s', (_name, waiting, left) => {
    // Both rows start on Main because a link is already opening. Only a waiting link equal to the
    // announced one is dropped.
    keepPendingLink(waiting, 'deeplink');
    announceFirstState(CHAT);
    expect(decideStart(false)).toEqual({ start: { initialRoute: 'Main' } });
    expect(getPendingDeepLink()).toBe(left);
  });

  test('it does so for the session that it was meant for, and once', () => {
    announceFirstState(CHAT);
    invalidateAuthSessionEpoch();
    // Stored after the epoch has moved on, this link belongs to the new session while the
    // announcement belongs to the old one, so the chat is opened after all.
    keepPendingLink(CHAT, 'deeplink');
    expect(decideStart(false).start.initialRoute).toBe('Message');
  });
});
