/*
 * Renders the real bar with the real nudge store and event emitter, while analytics and the rating
 * request are mocked. Before each test, fake timers are set, the bar is rendered and a nudge with
 * the event 'end' is triggered, so both tests begin with the bar on screen. Time moves only when a
 * test advances it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { TabBarVisibilityProvider } from '@/navigation/tabBarVisibility';
import { getItem, MMKV_KEYS } from '@/platform/storage/storage';
import { trackEvent } from '@/services/analytics/analytics';
import { apiService } from '@/services/api/apiService';
import { AppEvents, appEventEmitter } from '@/services/appEvents';
import { useRatingNudgeStore } from '@/services/rating/ratingNudgeStore';
import { RatingNudgeBar } from './RatingNudgeBar';

jest.mock('@/services/analytics/analytics', () => ({ trackEvent: jest.fn() }));
/**
 * Resolving lets the bar's follow-up run, which stores the submitted flag read further down.
 */
const submit = jest.spyOn(apiService, 'submitAppRating').mockResolvedValue({});
const emit = jest.spyOn(appEventEmitter, 'emit');

const star = (count: number) => screen.getByTestId(`rating_nudge_star_${count}`);

beforeEach(() => {
  jest.useFakeTimers();
  // Clears recorded calls but keeps the implementations, so the resolved value above holds for
  // both tests.
  jest.clearAllMocks();
  render(
    <TabBarVisibilityProvider>
      <RatingNudgeBar bottomOffset={0} collapseDistance={60} />
    </TabBarVisibilityProvider>,
  );
  act(() => useRatingNudgeStore.getState().triggerDynamic({ title: 'Enjoying it?', event: 'end' }));
});
afterEach(() => jest.useRealTimers());

test('takes one rating, says thanks and goes', async () => {
  fireEvent.click(star(3));
  // The second press must be ignored, so that only the 3 is sent.
  fireEvent.click(star(5));
  await act(() => jest.advanceTimersByTimeAsync(2400));
  expect(submit.mock.calls).toEqual([[3, 'end']]);
  expect(getItem(MMKV_KEYS.APP_RATING_NUDGE_SUBMITTED)).toBe('1');
  expect(screen.getByText('Enjoying it?')).toBeTruthy();

  // The close is due 2500 ms after the rating: 2400 have passed, and these 100 complete it.
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(screen.queryByText('Enjoying it?')).toBeNull();
  expect(emit).toHaveBeenCalledTimes(1);
  expect(emit).toHaveBeenCalledWith(AppEvents.ToastShow, {
    message: 'Thank you for the feedback!',
    durationMs: 2000,
  });

  // A new showing has to accept a rating again, although the last one was already used.
  act(() => useRatingNudgeStore.getState().triggerDynamic({ event: 'again' }));
  fireEvent.click(star(4));
  expect(submit).toHaveBeenLastCalledWith(4, 'again');
});

test('can be closed without a rating', () => {
  fireEvent.click(screen.getByTestId('rating_nudge_close'));
  expect(trackEvent).toHaveBeenLastCalledWith('rating_nudge_dismissed', { event: 'end' });
  expect(screen.queryByText('Enjoying it?')).toBeNull();
  expect(submit).not.toHaveBeenCalled();
});
