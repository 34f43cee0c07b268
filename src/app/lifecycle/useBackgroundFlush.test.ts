import { renderHook } from '@testing-library/react';
import { flushStandardEvents } from '@/platform/analyticsVendors/appEvents';
import { type AppStateName, appState } from '@/platform/lifecycle/appState';
import { flushAnalytics } from '@/services/analytics/analytics';
import { useBackgroundFlush } from './useBackgroundFlush';

jest.mock('@/platform/analyticsVendors/appEvents');
jest.mock('@/services/analytics/analytics', () => ({
  flushAnalytics: jest.fn(async () => {
    throw new Error('offline');
  }),
}));

test('analytics are sent when the app goes to the background, and only then', () => {
  let become = (_state: AppStateName) => {};
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    become = listener;
    return () => {};
  });
  renderHook(useBackgroundFlush);
  become('inactive');
  become('active');
  expect(flushAnalytics).not.toHaveBeenCalled();
  become('background');
  expect(flushAnalytics).toHaveBeenCalledTimes(1);
  expect(flushStandardEvents).toHaveBeenCalledTimes(1);
});
