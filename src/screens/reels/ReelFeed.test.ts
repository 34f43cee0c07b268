/*
 * Drives a real `ReelFeed` against a mocked service and checks which pages it requests, which
 * items it keeps and which events it tracks.
 */
import { trackEvent } from '@/services/analytics/analytics';
import { apiService } from '@/services/api/apiService';
import { ReelFeed } from './ReelFeed';

jest.mock('@/services/analytics/analytics');
jest.mock('@/services/api/apiService', () => ({ apiService: { getReelFeed: jest.fn() } }));
jest.mock('@/platform/diagnostics/logger');

const getReelFeed = jest.mocked(apiService.getReelFeed);
const pageOf = (ids: number[], has_more: boolean) => ({
  items: ids.map((id) => ({ id })),
  has_more,
});

// Resetting also drops replies still queued, which merely clearing the calls would leave to the
// next test.
beforeEach(() => jest.resetAllMocks());

test('pages come one at a time, a failed one again, and none after the last', async () => {
  // The empty reply leaves the feed empty, so page 1 is asked for again despite `has_more` being
  // false. Page 2 fails once and is repeated; the fifth round asks for nothing.
  getReelFeed
    .mockResolvedValueOnce(pageOf([], false))
    .mockResolvedValueOnce(pageOf([1, 2], true))
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValueOnce(pageOf([2, 3], false));
  const feed = new ReelFeed();
  for (let round = 0; round < 5; round += 1) await Promise.all([feed.loadMore(), feed.loadMore()]);

  expect(getReelFeed.mock.calls.flat()).toEqual([1, 1, 2, 2]);
  expect(feed.store.getState().items.map(({ id }) => id)).toEqual([1, 2, 2, 3]);
  expect(jest.mocked(trackEvent).mock.calls).toEqual([
    ['scene_feed_screen_viewed', { scene_id: 1 }],
  ]);
});

test('only a move to another page that exists counts as a swipe', async () => {
  getReelFeed.mockResolvedValue(pageOf([7, 8], false));
  const feed = new ReelFeed();
  await feed.loadMore();
  for (const index of [0, 1, 1, 2, 0]) feed.show(index);

  // The first event is the screen view. Index 0 is already active, the second 1 changes nothing
  // and 2 has no item, which leaves two swipes.
  expect(jest.mocked(trackEvent).mock.calls.slice(1)).toEqual([
    ['scene_feed_swiped', { swipe_direction: 'down', scene_id: 8 }],
    ['scene_feed_swiped', { swipe_direction: 'up', scene_id: 7 }],
  ]);
});
