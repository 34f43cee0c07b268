/*
 * Plays a screen whose first two loads bring data it cannot draw, and presses the button until the
 * third one works.
 */
import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { queryClient } from '@/services/queryClient';
import { ErrorBoundary } from './ErrorBoundary';
import { FailedScreen } from './FailedScreen';

jest.mock('@/services/crashReporting');

/**
 * Each load takes the next one: 1 and 2 make `Content` throw, and 'Sound' is drawn.
 */
const answers = [1, 2, 'Sound'];

function Content() {
  const queryFn = async () => answers.shift();
  // Never stale, so mounting again alone would reuse the failing answer; a new one has to come
  // from `FailedScreen` asking.
  const { data } = useQuery({ queryKey: ['content'], queryFn, staleTime: Infinity });
  if (typeof data === 'number') throw new Error('No text');
  return data;
}

test('another try draws newly loaded data, as often as it takes', async () => {
  render(
    <QueryClientProvider client={queryClient}>
      <ErrorBoundary name="Screen" fallback={(retry) => <FailedScreen onRetry={retry} />}>
        <Content />
      </ErrorBoundary>
    </QueryClientProvider>,
  );
  while (answers.length > 0) {
    const left = answers.length;
    fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
    await waitFor(() => expect(answers.length).toBeLessThan(left));
  }
  await screen.findByText('Sound');
});
