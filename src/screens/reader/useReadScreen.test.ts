/*
 * Drives useReadScreen through a faked getNovelRead whose answers the tests release by hand. The
 * open helper records each request as "slug page" and keeps its resolver, so a test can hold a
 * page back, fail it or answer it, then compare the requests made with the state shown. The cases
 * cover paging, retries, merging with the opener's data and a changed slug.
 */
import { act, renderHook } from '@testing-library/react';
import { logger } from '@/platform/diagnostics/logger';
import { chatApi } from '@/services/chat/chatApi';
import { useReadScreen } from './useReadScreen';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));

afterEach(() => jest.restoreAllMocks());

const rows = (first: number, count: number) =>
  Array.from({ length: count }, (_, index) => ({ message_id: first + index, sender_type: 'bot' }));

/** Every request waits until the test answers it. */
function open(routeBot: object = {}) {
  const asked: string[] = [];
  const waiting = new Map<string, (answer: unknown) => void>();
  jest.spyOn(logger, 'error').mockImplementation(() => {});
  jest.spyOn(chatApi, 'getNovelRead').mockImplementation((slug, page) => {
    asked.push(`${slug} ${page}`);
    return new Promise((resolve, reject) => {
      // A repeated request replaces the resolver under the same key, so answer reaches the latest
      // one. An Error as the body rejects the promise.
      waiting.set(`${slug} ${page}`, (body) => (body instanceof Error ? reject : resolve)(body));
    });
  });
  const { result } = renderHook(() => useReadScreen({ slug: 'tale', ...routeBot }));
  return {
    result,
    asked,
    answer: (request: string, body: unknown) => act(async () => waiting.get(request)?.(body)),
    loadMore: () => act(() => result.current.handleLoadMore()),
  };
}

test('pages are appended without repeats, and one that failed is asked for again', async () => {
  const { result, asked, answer, loadMore } = open();
  await answer('tale 1', { messages: rows(1, 8), has_more: true });
  loadMore();
  // Page 2 is still on its way, so this second call asks for nothing.
  loadMore();
  await answer('tale 2', new Error('offline'));
  loadMore();
  // Message 8 comes again and must appear once; has_more then stops the last loadMore.
  await answer('tale 2', { messages: rows(8, 2), has_more: false });
  loadMore();
  expect(asked).toEqual(['tale 1', 'tale 2', 'tale 2']);
  expect(result.current.messages.map(({ id }) => id).join('')).toBe('123456789');
});

// Seven rows are one short of the eight needed to go on, and text reads as an empty page with no
// more to come.
test.each([
  ['a first page of seven rows', { messages: rows(1, 7), has_more: true }],
  ['an answer that is no page', 'text'],
])('nothing follows %s', async (_, body) => {
  const { result, asked, answer, loadMore } = open();
  expect(result.current.isLoading).toBe(true);
  await answer('tale 1', body);
  loadMore();
  expect(result.current.isLoading).toBe(false);
  expect(asked).toEqual(['tale 1']);
});

test('a first page that was lost comes by itself', async () => {
  const { result, asked, answer } = open();
  await answer('tale 1', new Error('offline'));
  expect([result.current.hasFailed, asked]).toEqual([true, ['tale 1', 'tale 1']]);
  await answer('tale 1', { messages: rows(1, 8), has_more: true });
  expect([result.current.hasFailed, result.current.messages.length]).toEqual([false, 8]);
});

test('a novel keeps the opener’s picture, link and label, but not its creator and counts', async () => {
  const known = { avatar: 'a.png', bot_link: 'app://mirelo/chat/a' };
  const { result, answer } = open({ ...known, creator: {}, views_count: 5, cta_label: 'Go' });
  expect(result.current.novelMeta?.views_count).toBe(5);
  await answer('tale 1', { novel: { id: 4, name: 'Tale', slug: 'tale', avatar: null } });
  expect(result.current.bot).toMatchObject({ ...known, id: 4, name: 'Tale' });
  // toEqual passes over undefined fields, so this holds because the creator and count that the
  // page left out are now undefined.
  expect(result.current.novelMeta).toEqual({ cta_label: 'Go' });
});

test('a new slug loads the first page once more, under the rows that are held', async () => {
  const { result, asked, answer, loadMore } = open();
  const first = { messages: rows(1, 8), has_more: true, novel: { slug: 'new' } };
  await answer('tale 1', first);
  expect(result.current.isLoading).toBe(false);
  // The page named a new slug, so page 1 is asked for under it before page 2 follows.
  await answer('new 1', first);
  loadMore();
  expect(asked).toEqual(['tale 1', 'new 1', 'new 2']);
});
