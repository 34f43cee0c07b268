/*
 * Calls the two vendor callbacks directly, without starting the SDK. An attribution must be sent
 * as an event, stored, and reduced to text properties of the user; a link must reach the router
 * only if it has content. Routing and analytics are mocked, whereas storage is read back through
 * its own getter.
 */
import { routeOrStoreDeferredLink } from '@/navigation/links/deferral';
import { getItem, MMKV_KEYS } from '@/platform/storage/storage';
import { setUserProperties, trackEvent } from '@/services/analytics/analytics';
import { handleSingularAttribution, handleSingularLink } from './attribution';

jest.mock('@/navigation/links/deferral', () => ({
  routeOrStoreDeferredLink: jest.fn(async () => 'stored'),
}));
jest.mock('@/services/analytics/analytics');

beforeEach(() => jest.clearAllMocks());

test('what is known of the campaign describes the user', () => {
  // The null network and the unlisted cost stay out of the user properties but remain in the
  // event; the number 42 becomes '42'.
  const found = { campaign: 'spring', campaign_id: 42, network: null, cost: 3 };
  handleSingularAttribution(found);
  expect(trackEvent).toHaveBeenCalledWith('singular_attribution_received', found);
  expect(setUserProperties).toHaveBeenCalledWith({ campaign: 'spring', campaign_id: '42' });
  expect(getItem(MMKV_KEYS.SINGULAR_ATTRIBUTION)).toContain('spring');
});

test('an installation without a campaign is counted, and describes nobody', () => {
  // An object counts as an attribution even if its only field is null, while a bare null returns
  // before the event: two calls, one event.
  handleSingularAttribution({ network: null });
  handleSingularAttribution(null);
  expect(trackEvent).toHaveBeenCalledTimes(1);
  expect(setUserProperties).not.toHaveBeenCalled();
});

test('only a link is followed', () => {
  handleSingularLink({});
  handleSingularLink({ deeplink: '' });
  expect(routeOrStoreDeferredLink).not.toHaveBeenCalled();
  handleSingularLink({ deeplink: 'app://mirelo/chat/moon' });
  expect(routeOrStoreDeferredLink).toHaveBeenCalledWith(
    'app://mirelo/chat/moon',
    'deeplink',
    'singular',
  );
});
