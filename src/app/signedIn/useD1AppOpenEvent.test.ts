/*
 * Checks the next-day event against the real storage module, with analytics and the sync request
 * mocked. What is due comes from the stored list; the events passed to the hook only make its
 * effect run.
 */
import { renderHook } from '@testing-library/react';
import { getItem, MMKV_KEYS, setItem } from '@/platform/storage/storage';
import { trackEvent } from '@/services/analytics/analytics';
import { apiService } from '@/services/api/apiService';
import { useD1AppOpenEvent } from './useD1AppOpenEvent';

jest.mock('@/services/analytics/analytics', () => ({ trackEvent: jest.fn() }));
const syncEvents = jest.spyOn(apiService, 'syncEvents').mockResolvedValue({});

const open = () =>
  renderHook(({ events }) => useD1AppOpenEvent({ events }), { initialProps: { events: ['any'] } });

test('is sent once while the tabs are there, and leaves the other events alone', () => {
  setItem(MMKV_KEYS.events, '["tutorial","d1_app_open"]');
  const { rerender } = open();
  expect(trackEvent).toHaveBeenCalledWith('d1_app_open');
  expect(syncEvents).toHaveBeenCalledWith(['d1_app_open']);
  expect(getItem(MMKV_KEYS.events)).toBe('["tutorial"]');

  // The event is due in storage again and the new array reruns the effect, but the hook remembers
  // that it has sent and stops there.
  setItem(MMKV_KEYS.events, '["d1_app_open"]');
  rerender({ events: ['refreshed'] });
  expect(trackEvent).toHaveBeenCalledTimes(1);
});

test('unreadable events are left as they are', () => {
  jest.mocked(trackEvent).mockClear();
  // The missing bracket makes JSON.parse throw, which counts as no pending events, so nothing is
  // written back.
  setItem(MMKV_KEYS.events, '["d1_app_open"');
  open();
  expect(trackEvent).not.toHaveBeenCalled();
  expect(getItem(MMKV_KEYS.events)).toBe('["d1_app_open"');
});
