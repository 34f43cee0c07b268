/*
 * Checks that each change of screen is recorded once and only after a delay, which fake timers put
 * under the test's control. The tracking state belongs to the module, so it is reset before each
 * test.
 */
import { recordClientEvent } from '@/services/clientEvents/recorder';
import { resetScreenViewTracking, trackScreenView } from './screenViews';

jest.mock('@/services/clientEvents/recorder', () => ({ recordClientEvent: jest.fn() }));

const views = () => jest.mocked(recordClientEvent).mock.calls.map(([, properties]) => properties);

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(recordClientEvent).mockClear();
  resetScreenViewTracking();
});
afterEach(() => jest.useRealTimers());

test('each change of screen is one view that knows the one before', () => {
  // The repeated 'Message' and the undefined name change nothing, so five calls give three views,
  // and the last 'home' follows 'Message'.
  for (const screen of ['home', 'Message', 'Message', undefined, 'home']) trackScreenView(screen);
  expect(views()).toEqual([]);
  jest.runAllTimers();
  expect(views()).toEqual([
    { screen_name: 'home' },
    { screen_name: 'Message', previous_screen: 'home' },
    { screen_name: 'home', previous_screen: 'Message' },
  ]);
});

test('a sign-out drops what was not recorded yet, and begins anew', () => {
  trackScreenView('home');
  trackScreenView('profile');
  resetScreenViewTracking();
  trackScreenView('Auth');
  jest.runAllTimers();
  expect(views()).toEqual([{ screen_name: 'Auth' }]);
});
