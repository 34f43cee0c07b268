/*
 * Renders the header together with its real search layer and tooltip, and steps through their
 * delays with fake timers.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Header } from './ScreenHeader';

// The pill would bring in the streak count, which these tests do not need.
jest.mock('./DailyStreakHeaderPill', () => ({ DailyStreakHeaderPill: () => null }));
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, right: 0, bottom: 0, left: 0 }),
}));

const searchField = () => screen.queryByPlaceholderText('Search for Characters');

// Done here and not at the end of each test, so that a failing one does not leave fake timers
// behind.
afterEach(() => {
  jest.useRealTimers();
});

test('the search field takes the focus a moment after it opens, unless it closes first', () => {
  jest.useFakeTimers();
  const { rerender } = render(<Header showSearchIcon isSearchActive />);
  expect(screen.queryByLabelText('Search')).toBeNull();
  act(() => jest.advanceTimersByTime(150));
  // Closes at 150 of the 200 ms. The transition keeps the field mounted, so the check after
  // another 500 ms shows that the pending focus was dropped, not merely that the field was gone.
  rerender(<Header showSearchIcon isSearchTransitioning />);
  act(() => jest.advanceTimersByTime(500));
  expect(document.activeElement).not.toBe(searchField());
  expect(screen.queryByLabelText('Search')).not.toBeNull();

  rerender(<Header showSearchIcon isSearchActive />);
  act(() => jest.advanceTimersByTime(200));
  expect(document.activeElement).toBe(searchField());
});

test('the help button opens and closes its tooltip', async () => {
  jest.useFakeTimers();
  render(<Header title="Studio" helpTooltipContent="Describe the character" />);
  fireEvent.click(screen.getByLabelText('Help'));
  // The tooltip opens only after an awaited measurement, so promises have to settle between the
  // timers.
  await act(() => jest.advanceTimersByTimeAsync(100));
  act(() => jest.advanceTimersByTime(500));
  fireEvent.click(screen.getByLabelText('Dismiss help'));
  expect(screen.getByLabelText('Help').getAttribute('aria-expanded')).toBe('false');
});
