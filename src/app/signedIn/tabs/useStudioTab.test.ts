/*
 * Runs the studio tab's hook through its three outcomes of a press: the introduction, a new story
 * and the drafts menu. Navigation and analytics are mocked, while the menu store is the real one,
 * so the tests read from it whether the menu is open. Fake timers control the time between
 * presses, which the hook's tap guard depends on.
 */
import { act, renderHook } from '@testing-library/react';
import { useStudioActionMenuStore } from '@/screens/studio/entry/studioActionMenuStore';
import { fireOneTimeEvent } from '@/services/analytics/oneTimeEvents';
import type { UserConfig } from '@/services/userConfig/userConfigSchema';
import { useStudioTab } from './useStudioTab';

/**
 * Jest lifts jest.mock above the imports and lets its factory refer to outer variables only when
 * their names start with "mock".
 */
const mockNavigate = jest.fn();
jest.mock('@/navigation/useDebouncedNavigation', () => ({
  useDebouncedNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('@/services/analytics/analytics', () => ({ trackEvent: jest.fn() }));
jest.mock('@/services/analytics/oneTimeEvents', () => ({ fireOneTimeEvent: jest.fn() }));

const popup = { title: 'Write', items: [{ title: 'Begin' }], cta_link: 'app://mirelo/studio/moon' };
const items = [{ id: 'continue_draft', title: 'Drafts (0)' }];
const configWith = (drafts: number, studio_doc: object): UserConfig => ({
  user: { n_draft_bots: drafts },
  studio_doc,
});

const isMenuOpen = () => useStudioActionMenuStore.getState().isOpen;

beforeEach(() => {
  jest.useFakeTimers();
  mockNavigate.mockClear();
});

/**
 * Lets a second pass first by default, so that the guard takes the press for a new tap and not for
 * the second half of a double one.
 */
function press(tab: { current: ReturnType<typeof useStudioTab> }, afterMs = 1000) {
  jest.advanceTimersByTime(afterMs);
  act(() => tab.current.press());
}

test('the first press introduces the studio, the next one opens a new story', () => {
  const config = configWith(0, { studio_popup: popup, items });
  const { result } = renderHook(() => useStudioTab(config));

  press(result);
  expect(result.current.isPopupVisible).toBe(true);
  expect(fireOneTimeEvent).toHaveBeenCalledWith({ eventName: 'first_time_studio_popup_viewed' });
  act(() => result.current.startCreating());
  expect(mockNavigate).toHaveBeenLastCalledWith('StudioCreation', { botId: 'moon' });

  act(() => result.current.closePopup());
  // The popup is offered once per mounted hook, and with 0 drafts there is no menu, so this press
  // falls through to a new story.
  press(result);
  expect(result.current.isPopupVisible).toBe(false);
  expect(mockNavigate).toHaveBeenLastCalledWith('StudioCreation', { botId: undefined });
  expect(isMenuOpen()).toBe(false);
});

test('with drafts it opens and closes the menu, which goes with the last draft', () => {
  const { result, rerender } = renderHook(({ config }) => useStudioTab(config), {
    initialProps: { config: configWith(3, { items }) },
  });
  expect(result.current.menuItems).toMatchObject([{ title: 'Drafts (3)', badgeCount: 3 }]);

  press(result);
  // Only 300 ms after the first press, this one is swallowed by the guard and the menu stays open.
  // The next comes after 1000 ms and closes it.
  press(result, 300);
  expect(isMenuOpen()).toBe(true);
  press(result);
  expect(isMenuOpen()).toBe(false);
  expect(mockNavigate).not.toHaveBeenCalled();

  press(result);
  // Going from 3 drafts to 0 turns hasMenu false, and the cleanup of the effect that was set up
  // while it was true closes the menu.
  rerender({ config: configWith(0, { items }) });
  expect(isMenuOpen()).toBe(false);
  expect(result.current.menuItems).toBeNull();
});
