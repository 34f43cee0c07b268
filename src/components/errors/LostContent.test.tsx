/*
 * Checks which notice `LostContent` picks for four failures, by reading the heading it draws.
 */
import { render, screen } from '@testing-library/react';
import { ask } from '@/platform/network/ask';
import { ApiError, timeoutError } from '@/services/api/ApiError';
import { LostContent } from './LostContent';

const OFFLINE = "You're Offline";
const GENERAL = 'Something Went Wrong';

test('it speaks of the network only where nothing gets through', async () => {
  const beforeAnswer = Date.now();
  globalThis.fetch = jest.fn().mockResolvedValue({});
  await ask('/', {});

  // Unmounts after each reading, so that `getByRole` finds a single heading.
  const titleFor = (error: unknown) => {
    const { unmount } = render(<LostContent error={error} onRetry={jest.fn()} />);
    const title = screen.getByRole('heading').textContent;
    unmount();
    return title;
  };
  // One millisecond ahead puts the time given to this timeout after the last answer, so nothing
  // has got through since; the next one lies before it.
  expect(titleFor(timeoutError(Date.now() + 1))).toBe(OFFLINE);
  expect(titleFor(timeoutError(beforeAnswer))).toBe(GENERAL);
  expect(titleFor(new Error('No unexpired authentication token available'))).toBe(OFFLINE);
  expect(titleFor(new ApiError('Request failed', 500))).toBe(GENERAL);
});
