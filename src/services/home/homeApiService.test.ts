/** @jest-environment node */

import { storage } from '@/platform/storage/storage';
import * as permission from '@/services/notificationPermission/permissionState';
import { useAuthStore } from '@/services/session/authStore';
import { type RecordingServer, replyWith, startRecordingServer } from '@/testing/recordingServer';
import { homeApiService } from './homeApiService';

const permissionState = jest.spyOn(permission, 'checkNotificationPermissionState');

let server: RecordingServer;
beforeAll(async () => {
  server = await startRecordingServer();
  // Valid for an hour from now, so it cannot run out during the tests.
  useAuthStore.setState({ token: 'token', tokenExpiresAt: Date.now() + 3_600_000 });
});
afterAll(() => server.close());
beforeEach(() => {
  storage.clearAll();
  // Starts an empty record of requests, since the tests below compare the whole list of addresses.
  server.begin();
  permissionState.mockResolvedValue('granted');
});

const trending = { id: 1, slug: 'trending' };

// In turn: sections win over items; items count where there are tabs; without tabs they are
// dropped; values of a wrong type are left out; well-typed paging fields, even `false`, are kept.
test.each([
  [
    { tabs: [trending], sections: [1], items: [2] },
    { tabs: [trending], sections: [1] },
  ],
  [
    { tabs: [trending], items: [2] },
    { tabs: [trending], items: [2] },
  ],
  [{ items: [trending] }, { tabs: [] }],
  [{ tabs: {}, has_more: 'true', page: '1' }, { tabs: [] }],
  [
    { tabs: [trending], has_more: false, page: 1, page_size: 30 },
    { tabs: [trending], has_more: false, page: 1, page_size: 30 },
  ],
])('the reply %j is read as %j', async (reply, document) => {
  server.begin(replyWith(200, reply));
  expect(await homeApiService.getHomeTabs()).toEqual(document);
});

test('only who has refused notifications is offered a card about them', async () => {
  await homeApiService.getHomeTabs();
  permissionState.mockResolvedValue('denied_permanent');
  await homeApiService.getHomeTabs();
  // The ampersand must arrive as %26, or it would end the tab's name and begin another parameter.
  await homeApiService.getTabData('a&b', { page: 2 });
  // A failed permission check costs only the card: the tab is still requested, without the
  // parameter.
  permissionState.mockRejectedValue(new Error('no answer'));
  await homeApiService.getTabData('stories');
  expect(server.requests.map(({ url }) => url)).toEqual([
    '/v1.2/home/',
    '/v1.2/home/?show_notification_nudge=true',
    '/v1.2/home/?tab=a%26b&page=2&show_notification_nudge=true',
    '/v1.2/home/?tab=stories',
  ]);
});

test('a section is asked for under its slug as one segment, and its items are records', async () => {
  // The null entry is no record and must vanish from the items, while `has_more` passes through.
  server.begin(replyWith(200, { items: [null, trending], has_more: true }));
  // An encoded slash keeps '../a b' inside its own segment, so the slug cannot lead to another
  // path.
  expect(await homeApiService.getSectionItems('../a b')).toEqual({
    items: [trending],
    has_more: true,
  });
  await homeApiService.getSectionItems('top', { page: 2, pageSize: 10 });
  // Page 1 and size 10 are the defaults, and they are sent even though the caller names neither.
  await homeApiService.searchWithQuery('a&b');
  expect(server.requests.map(({ url }) => url)).toEqual([
    '/v1/home/..%2Fa%20b/items/',
    '/v1/home/top/items/?page=2&page_size=10',
    '/v1/bots/search/?q=a%26b&page=1&page_size=10',
  ]);
});
