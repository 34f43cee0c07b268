/*
 * Checks the queue, the replay and the failure rules of FirebaseAnalytics against a mocked vendor.
 * Each test builds an instance of its own, whose constructor already starts initialization, so
 * calls made before the first await land in the queue. Awaiting initialize joins that same run and
 * returns after the replay.
 */
import { type EventAnalytics, getEventAnalytics } from '@/platform/analyticsVendors/eventAnalytics';
import { getPlayServices } from '@/platform/analyticsVendors/playServices';
import { logError } from '@/services/crashReporting';
import { FirebaseAnalytics } from './firebaseAnalytics';

jest.mock('@/platform/analyticsVendors/eventAnalytics');
jest.mock('@/platform/analyticsVendors/playServices');
jest.mock('@/services/crashReporting', () => ({ logError: jest.fn() }));

const vendor = {
  logEvent: jest.fn(async () => undefined),
  logScreenView: jest.fn(async () => undefined),
  setUserId: jest.fn(async () => undefined),
  setUserProperty: jest.fn(async () => undefined),
  setDefaultEventParameters: jest.fn(async () => undefined),
} satisfies EventAnalytics;

const unavailable = { isAvailable: false, statusCode: 1, statusMessage: 'SERVICE_MISSING' };

beforeEach(() => {
  // This clears recorded calls but keeps implementations, so the vendor is set again below; a null
  // from another test would otherwise carry over.
  jest.clearAllMocks();
  jest.mocked(getEventAnalytics).mockReturnValue(vendor);
  jest.mocked(getPlayServices).mockReturnValue({ checkAvailability: async () => unavailable });
});

test('what is logged too early is replayed in order, the latest hundred calls of it', async () => {
  const analytics = new FirebaseAnalytics();
  // These hundred calls fill the queue. The screen view is the 101st and pushes out event_0, which
  // leaves event_1 to event_99 and the screen view.
  for (let index = 0; index < 100; index += 1) void analytics.logEvent(`event_${index}`, {});
  void analytics.logScreenView('home', 'HomeScreen');
  expect(vendor.logEvent).not.toHaveBeenCalled();

  await analytics.initialize();
  expect(vendor.logEvent).toHaveBeenCalledTimes(99);
  expect(vendor.logEvent).toHaveBeenNthCalledWith(1, 'event_1', {});
  expect(vendor.logScreenView).toHaveBeenCalledWith({
    screen_name: 'home',
    screen_class: 'HomeScreen',
  });
  expect(logError).toHaveBeenCalledWith(
    new Error('Google Play Services unavailable'),
    expect.objectContaining({ statusCode: 1, platform: 'android' }),
  );
});

test('a failing replay does not stop the rest', async () => {
  // Only the first replayed call is refused. logEvent rethrows the error, and the replay loop
  // catches it and goes on to 'second'.
  vendor.logEvent.mockRejectedValueOnce(new Error('refused'));
  const analytics = new FirebaseAnalytics();
  void analytics.logEvent('first', {});
  void analytics.logEvent('second', {});
  await analytics.initialize();
  expect(vendor.logEvent).toHaveBeenLastCalledWith('second', {});
});

test('without the vendor later events fail one by one, and identification never does', async () => {
  jest.mocked(getEventAnalytics).mockReturnValue(null);
  const analytics = new FirebaseAnalytics();
  await analytics.initialize();
  // A failed initialization still ends the queueing, so this call reaches the check for the vendor
  // and rejects. setUserId meets the same error but keeps it to itself.
  await expect(analytics.logEvent('event', {})).rejects.toThrow('Analytics instance is null');
  await expect(analytics.setUserId('uid', 857)).resolves.toBeUndefined();
  expect(logError).toHaveBeenCalledWith(
    expect.any(Error),
    expect.objectContaining({ context: 'FirebaseAnalytics.initialize' }),
  );
});
