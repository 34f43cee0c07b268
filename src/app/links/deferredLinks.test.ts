/*
 * Runs the Facebook and Google link pickup with fake vendors and fake time, but with the app's
 * storage functions, so the pending link and its source can be read back. Each link must end up
 * pending and be tracked a single time, whether it comes on the second request, through the later
 * subscription or in a repeated start.
 */
import {
  clearPendingDeepLink,
  getPendingDeepLink,
  getPendingInstallSource,
} from '@/platform/storage/storage';
import { trackEvent } from '@/services/analytics/analytics';
import { takeFacebookLink, takeGoogleLink } from './deferredLinks';

const mockFacebook = { fetchDeferredAppLink: jest.fn() };
/**
 * Subscribing replaces report with the code's own listener, so a test can deliver a link at a
 * moment of its choice.
 */
const mockGoogle = { fetch: jest.fn(), report: (_event: { deeplink?: string }) => {} };

jest.mock('@/services/analytics/analytics');
jest.mock('@/platform/links/facebookDeferredLink', () => ({
  // A getter puts off reading mockFacebook until the link is taken; the mock factory can run
  // during the imports, before that constant has a value.
  get facebookDeferredLink() {
    return mockFacebook;
  },
}));
jest.mock('@/platform/links/googleAttribution', () => ({
  isGoogleAttributionAvailable: () => true,
  fetchDeferredAppLink: () => mockGoogle.fetch(),
  subscribeDeferredDeepLink: (listener: typeof mockGoogle.report) => {
    mockGoogle.report = listener;
    return () => {};
  },
}));

/**
 * One second of fake time covers the half-second pause between the two requests.
 */
const settle = () => jest.advanceTimersByTimeAsync(1000);
const waiting = () => [getPendingDeepLink(), getPendingInstallSource()];

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  clearPendingDeepLink();
});
afterEach(() => jest.useRealTimers());

test('the link of a Facebook advertisement is asked for twice, and taken once', async () => {
  mockFacebook.fetchDeferredAppLink
    .mockResolvedValueOnce(null)
    .mockResolvedValue('app://mirelo/chat/f');
  takeFacebookLink();
  await settle();
  expect(waiting()).toEqual(['app://mirelo/chat/f', 'facebook']);

  clearPendingDeepLink();
  takeFacebookLink();
  await settle();
  expect(getPendingDeepLink()).toBeNull();
  expect(trackEvent).toHaveBeenCalledTimes(1);
});

test('the link of a Google advertisement may arrive later, and counts once', async () => {
  mockGoogle.fetch.mockResolvedValue(null);
  takeGoogleLink();
  await settle();
  // A report without a link must be ignored and leave the subscription working for the next one.
  mockGoogle.report({});
  mockGoogle.report({ deeplink: 'app://mirelo/chat/g' });
  await settle();
  expect(waiting()).toEqual(['app://mirelo/chat/g', 'google']);

  clearPendingDeepLink();
  mockGoogle.report({ deeplink: 'app://mirelo/chat/g' });
  await settle();
  expect(getPendingDeepLink()).toBeNull();
  expect(trackEvent).toHaveBeenCalledTimes(1);
});

test('a Google link that arrives after the app has gone is left alone', async () => {
  mockGoogle.fetch.mockResolvedValue('app://mirelo/chat/late');
  // The returned ending runs at once, before the fetch can deliver its link.
  takeGoogleLink()();
  await settle();
  expect(trackEvent).not.toHaveBeenCalled();
});
