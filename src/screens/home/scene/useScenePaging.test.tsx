/*
 * Runs the paging hook together with the real feed hook and query client, with just the two
 * service calls replaced. A scene is opened on a first page given as initial data, driven by
 * reaching the end, pulling or editing the cache, and then judged by the rows it lists and the
 * pages it asked for. Time is faked, so steps that follow by themselves happen when a test moves
 * the clock.
 */
import { onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { logger } from '@/platform/diagnostics/logger';
import { ApiError } from '@/services/api/ApiError';
import { homeApiService } from '@/services/home/homeApiService';
import type { HomeTabPage, SectionItemsPage } from '@/services/home/homeFormat';
import { editTabData, homeTabDataQueryKey } from '@/services/home/tabDataQuery';
import { botItem, idsOf, sentSection } from '@/testing/homeFeed';
import { applyPendingPayloads, removeContinueChat } from '../feed/continueChatEdits';
import { useTabFlattenedData } from '../feed/useTabFlattenedData';
import { useScenePaging } from './useScenePaging';

/**
 * The spies last for the whole file, so their calls and answers are reset before each test.
 */
const getItems = jest.spyOn(homeApiService, 'getSectionItems');
const getTab = jest.spyOn(homeApiService, 'getTabData');
let client: QueryClient;

beforeEach(() => {
  jest.useFakeTimers();
  // A new client per test keeps cached tabs apart, while scenes opened within one test share it.
  client = new QueryClient();
  getItems.mockReset().mockImplementation(async (_, options) => itemsPage(options?.page ?? 1));
  getTab.mockReset().mockResolvedValue(FIRST_PAGE);
});
afterEach(() => jest.useRealTimers());

/**
 * Three items in two columns make the rows [10, 11] and [12], and the half-filled row shows
 * whether later items close the gap.
 */
const grid = sentSection('grid', 'vertical-bot-grid-2-col', [10, 11, 12], { has_more: true });
const banner = sentSection('banner', 'image-banner', [-1]);
const FIRST_PAGE: HomeTabPage = { sections: [grid, banner], has_more: true };

/**
 * Page 2 brings item 20, page 3 item 30 and page 4 item 40. `has_more` stays true throughout, so
 * it is `total_pages` that ends the grid.
 */
const itemsPage = (page: number): SectionItemsPage => ({
  items: [botItem(page * 10)],
  has_more: true,
  total_pages: 4,
});
const askedPages = () => getItems.mock.calls.map(([, options]) => options?.page);

/**
 * Moves the clock inside `act`, so that promises and short timers settle before the test looks.
 * The action is not awaited, which lets a test leave a request pending without hanging.
 */
const run = (action: () => unknown) =>
  act(async () => {
    action();
    await jest.advanceTimersByTimeAsync(10);
  });

/**
 * The initial data stands in for the first request, so a call of `getTab` in a test is a further
 * page or a refresh.
 */
function openScene(initialData = FIRST_PAGE) {
  const { result, unmount } = renderHook(
    () => {
      const feed = useTabFlattenedData('tab', { initialData });
      return { feed, ...useScenePaging('tab', feed) };
    },
    { wrapper: (props) => <QueryClientProvider client={client} {...props} /> },
  );
  // Reads `result.current` when called, so the helpers below show the latest render.
  const entries = () => result.current.feed.flattenedItems;
  return {
    result,
    unmount,
    reachEnd: () => run(result.current.reachEnd),
    shown: () =>
      entries().map((entry) => (entry._type === 'widget' ? entry.section.slug : idsOf(entry))),
    rows: () => entries().flatMap((entry) => (entry._type === 'grid-row' ? [entry.items] : [])),
  };
}

test('a grid is paged to its end before what follows it is listed and the tab is paged', async () => {
  const scene = openScene();
  expect(scene.shown()).toEqual([[10, 11], [12]]);
  // Kept to prove later that appending leaves a full row the same object; the comparison is by
  // identity.
  const [firstRow] = scene.rows();
  // Two calls in the same tick must ask for page 2 once.
  await run(() => [scene.result.current.reachEnd(), scene.result.current.reachEnd()]);
  await scene.reachEnd();
  await scene.reachEnd();
  expect(askedPages()).toEqual([2, 3, 4]);
  // The new items first fill the gap beside 12. The banner was held back until now, since the grid
  // above it had more to come.
  expect(scene.shown()).toEqual([[10, 11], [12, 20], [30, 40], 'banner']);
  expect(scene.rows()[0]).toBe(firstRow);
  expect(getTab).not.toHaveBeenCalled();

  // This page carries no `has_more`, so the second call below finds the tab at its end and asks
  // for nothing.
  getTab.mockResolvedValue({ items: [sentSection('last', 'image-banner', [-2])] });
  await scene.reachEnd();
  await scene.reachEnd();
  expect(getTab.mock.calls).toEqual([['tab', { page: 2 }]]);
  expect(scene.shown().at(-1)).toBe('last');
});

test('a tab of one grid never asks for its own next page', async () => {
  // The grid is done and the tab claims more, yet `hasFurtherPages` is false, because a lone grid
  // does not count the tab's pages.
  await openScene({ sections: [{ ...grid, has_more: false }], has_more: true }).reachEnd();
  expect(getTab).not.toHaveBeenCalled();
});

test('paging goes on where it was after a deleted chat and in a new scene', async () => {
  const scene = openScene({ sections: [sentSection('chats', 'continue-chat', [1]), grid] });
  await scene.reachEnd();
  // Removing the chat changes the sections above the grid but must not set its page count back:
  // the next page is 3.
  await run(() => editTabData(client, 'tab', (data) => removeContinueChat(data, 'bot-1')));
  await scene.reachEnd();
  scene.unmount();
  // The first scene is gone, but the client is the same, so the grid goes on with page 4.
  await openScene().reachEnd();
  expect(askedPages()).toEqual([2, 3, 4]);
});

test('a section that is put in above leaves the rows the same objects', async () => {
  const scene = openScene();
  const before = scene.rows();
  const chat = { botId: 1, botSlug: 'a', botName: 'A', botAvatar: null, lastMessage: '' };
  await run(() =>
    editTabData(client, 'tab', (data) => applyPendingPayloads(data, [chat], undefined)),
  );
  expect(scene.shown()[0]).toBe('continue-chat');
  // The grid's rows have moved down by one entry and are still identical objects, which spares
  // them a new drawing.
  expect(scene.rows().map((row, index) => row === before[index])).toEqual([true, true]);
});

test('two pages with nothing new end the paging, and a pull starts it again', async () => {
  // Item 10 is already listed, so a page succeeds and adds nothing.
  getItems.mockResolvedValue({ items: [botItem(10)], has_more: true });
  const scene = openScene();
  await scene.reachEnd();
  // Page 3 is asked for without another call of `reachEnd`, and the second fruitless page trips
  // the guard.
  await run(() => jest.advanceTimersByTimeAsync(300));
  expect(scene.result.current.isExhausted).toBe(true);
  await scene.reachEnd();
  expect(askedPages()).toEqual([2, 3]);

  // After the pull there is something new to find. Item 20 arrives without `reachEnd` being
  // called, as the page is still owed.
  getItems.mockResolvedValue(itemsPage(2));
  await run(scene.result.current.refresh);
  await run(() => jest.advanceTimersByTimeAsync(300));
  expect(scene.shown()).toEqual([
    [10, 11],
    [12, 20],
  ]);
  expect(scene.result.current.isExhausted).toBe(false);
});

test('a refetch of its own leaves the reader what was appended, and paging goes on there', async () => {
  const scene = openScene();
  await scene.reachEnd();
  const refetch = (ids: number[]) => {
    getTab.mockResolvedValueOnce({
      ...FIRST_PAGE,
      sections: [{ ...grid, items: ids.map((id) => botItem(id)) }, banner],
    });
    return run(() => client.refetchQueries({ queryKey: homeTabDataQueryKey('tab') }));
  };
  // Item 9 pushes the first page up to four items, which fill two rows; the appended 20 stays and
  // moves to a third.
  await refetch([9, 10, 11, 12]);
  expect(scene.shown()).toEqual([[9, 10], [11, 12], [20]]);
  await scene.reachEnd();
  expect([scene.shown().at(-1), askedPages()]).toEqual([
    [20, 30],
    [2, 3],
  ]);

  // None of the former first page is left in this answer, and the appended 20 and 30 go with it.
  await refetch([1, 2]);
  expect(scene.shown()).toEqual([[1, 2]]);
});

test('a page that arrives after a pull is dropped', async () => {
  const scene = openScene();
  await scene.reachEnd();
  // Replaced as soon as the promise below is built, since its executor runs at once.
  let arrive = (_page: SectionItemsPage) => {};
  getItems.mockReturnValueOnce(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  await scene.reachEnd();
  await run(scene.result.current.refresh);
  // Page 3 belongs to the paging before the pull. Listing it would leave a gap where page 2 should
  // be, so the rows stay those of the first page.
  await run(() => arrive(itemsPage(3)));
  expect(scene.shown()).toEqual([[10, 11], [12]]);
  await scene.reachEnd();
  expect(scene.shown()).toEqual([
    [10, 11],
    [12, 20],
  ]);
});

test('a lost page is asked for again by itself, and the tab keeps what it has', async () => {
  jest.spyOn(logger, 'error').mockImplementation(() => {});
  getItems.mockRejectedValueOnce(new ApiError('Down', 500));
  const scene = openScene();
  const before = scene.shown();
  await scene.reachEnd();
  expect(scene.result.current.feed.failure).toBeNull();
  expect(scene.shown()).toEqual(before);
  // Moving the clock is enough for page 2 to be asked for a second time; the reader does nothing.
  await run(() => jest.advanceTimersByTimeAsync(300));
  expect(askedPages()).toEqual([2, 2]);
  expect(scene.shown()).not.toEqual(before);
});

test('a failed pull takes nothing away, and the network brings the first tab anew only then', async () => {
  const reconnect = () =>
    run(() => [onlineManager.setOnline(false), onlineManager.setOnline(true)]);
  const scene = openScene();
  await reconnect();
  // The initial data has not failed, so coming back online is no reason to load it again.
  expect(getTab).not.toHaveBeenCalled();
  getTab.mockRejectedValueOnce(new ApiError('Gone', 404));
  await run(scene.result.current.refresh);
  expect(scene.result.current.feed.failure).toBeNull();
  expect(scene.shown()).toEqual([[10, 11], [12]]);
  await reconnect();
  // One call is the failed pull, the other comes from the reconnection after it.
  expect(getTab).toHaveBeenCalledTimes(2);
});
