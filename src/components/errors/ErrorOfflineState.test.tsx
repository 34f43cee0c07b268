/*
 * Checks the whole text that `ErrorOfflineState` draws for a set of props, and whether the logo is
 * there.
 */
import { render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ErrorOfflineState } from './ErrorOfflineState';

/**
 * Title and message run together, since `textContent` puts nothing between elements.
 */
const OFFLINE =
  "You're OfflineNo internet connection. Please check your network settings and try again.";
const GENERAL = 'Something Went WrongSomething went wrong. Please try again later.';

test.each([
  [{ isOffline: true, errorMessage: 'Not shown' }, OFFLINE, true],
  [{ errorMessage: '' }, GENERAL, true],
  [{ errorMessage: 'No tabs', headerTitle: 'Home' }, 'HomeSomething Went WrongNo tabs', false],
  [{ showHeader: false, headerTitle: 'Home' }, GENERAL, false],
])('%j', (props, text, hasLogo) => {
  const { container } = render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <ErrorOfflineState {...props} />
    </SafeAreaInsetsContext>,
  );
  expect(container.textContent).toBe(text);
  // The drawing is there in all four rows, so only the logo can count as an `img`.
  expect(container.querySelector('img') !== null).toBe(hasLogo);
  // No row passes `onRetry`, so no link may appear.
  expect(screen.queryByRole('button')).toBeNull();
});
