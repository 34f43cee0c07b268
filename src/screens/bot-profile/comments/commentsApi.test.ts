/** @jest-environment node */
import { ValidationError } from '@/services/api/ValidationError';
import { type RecordingServer, replyWith, startRecordingServer } from '@/testing/recordingServer';
import { createComment, deleteComment, fetchCommentsPage } from './commentsApi';

// The requests go out with no auth headers, so the tests need no session.
jest.mock('@/services/api/requestHeaders', () => ({ getAuthHeaders: async () => ({}) }));
jest.mock('@/platform/diagnostics/logger', () => ({
  logger: { withPrefix: () => ({ error: jest.fn() }) },
}));

let server: RecordingServer;
beforeAll(async () => {
  server = await startRecordingServer();
});
afterAll(() => server.close());

const COUNTS = { like_count: 0, reply_count: 0, liked: false };
/**
 * The field pinned is in no schema. It must still come back, since loose objects keep unknown
 * fields.
 */
const COMMENT = { id: '1', text: 'Hi', user: null, created_on: '', ...COUNTS, pinned: true };

// Three calls are made, yet just two requests are expected: the id '..' has to be refused before
// anything is sent.
test('slug and id stay one segment each, and an empty parent is not sent', async () => {
  server.begin(replyWith(200, { comment: COMMENT, message: '' }));
  await deleteComment('a/b c', '../x');
  await expect(deleteComment('a', '..')).rejects.toThrow();
  await expect(createComment('a', { text: 'Hi', parentId: '' })).resolves.toEqual(COMMENT);

  expect(server.requests.map(({ url, body }) => url + body)).toEqual([
    '/v1/bots/a%2Fb%20c/comments/..%2Fx/',
    '/v1/bots/a/comments/{"text":"Hi"}',
  ]);
});

test('one comment without its user fails the page', async () => {
  // The first item has a null user, which the schema allows. JSON leaves out an undefined one, and
  // that missing key must fail the whole page, the valid item included.
  const items = [COMMENT, { ...COMMENT, user: undefined }];
  server.begin(replyWith(200, { items, has_more: false, current_page: 2, total_pages: 2 }));
  await expect(fetchCommentsPage('a', 2)).rejects.toBeInstanceOf(ValidationError);
  expect(server.requests[0]?.url).toBe('/v1/bots/a/comments/?page=2&page_size=10');
});
