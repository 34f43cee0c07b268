/*
 * Runs the deletion hook against a mocked API and navigator, but with the real query cache and
 * draft store. Each test presses delete and then looks at what was sent, which cached queries were
 * dropped or marked stale, whether the draft was cleared and where the navigator was sent. The
 * cache and the draft are filled anew before every test, since both are shared by the whole
 * module.
 */
import { act, renderHook } from '@testing-library/react';
import { ApiError } from '@/services/api/ApiError';
import { botKeys } from '@/services/bots/botKeys';
import { creatorKeys } from '@/services/creator/creatorKeys';
import { queryClient } from '@/services/queryClient';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { deleteStory } from '@/services/studio/studioApi';
import { showStudioErrorToast } from '@/services/studio/studioToasts';
import { USER_CONFIG_QUERY_KEY } from '@/services/userConfig/queryKey';
import { useDeleteStory } from './useDeleteStory';

const MAIN = { key: 'main', name: 'Main' };
const mockNavigation = {
  // The wizard is on top of the main screen, as it is when a story is deleted from there.
  getState: () => ({ key: 'root', index: 1, routes: [MAIN, { name: 'StudioCreation' }] }),
  dispatch: jest.fn(),
};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));
jest.mock('@/services/studio/studioApi');
jest.mock('@/services/studio/studioToasts');

const CACHED = [
  botKeys.profile('old'),
  botKeys.profile('other'),
  creatorKeys.detail('me'),
  USER_CONFIG_QUERY_KEY,
];
/**
 * Undefined means that the query is gone from the cache, false that it was left alone and true
 * that it was marked as stale.
 */
const cacheStates = () => CACHED.map((key) => queryClient.getQueryState(key)?.isInvalidated);

beforeEach(() => {
  // Also removes the rejections that a test has set up, so that deleteStory succeeds by default
  // with an undefined answer.
  jest.resetAllMocks();
  for (const key of CACHED) queryClient.setQueryData(key, {});
  useStudioDraftStore.setState({ botId: 'old', slug: 'old' });
});
afterEach(() => queryClient.clear());

test('two presses delete once, forget the story under all its slugs and end on the own profile', async () => {
  const { result } = renderHook(useDeleteStory);
  const press = () => result.current.deleteStory([null, 'new', 'old']);
  // Both presses start before either has finished, so the second must be stopped while the first
  // is still under way.
  await act(() => Promise.all([press(), press()]));

  // The null is passed over and the first usable slug is sent. The rest of the list still matters:
  // the profile cached under "old" is removed and the draft that holds "old" is cleared.
  expect(jest.mocked(deleteStory).mock.calls).toEqual([['new']]);
  expect(cacheStates()).toEqual([undefined, false, true, true]);
  expect(useStudioDraftStore.getState().botId).toBeNull();
  // The wizard is gone and the own profile takes its place, so the index stays 1. The main screen
  // keeps its key and with it its state.
  const routes = [MAIN, { name: 'CreatorProfile', params: { uuid: 'me' } }];
  expect(mockNavigation.dispatch.mock.calls).toEqual([
    [{ type: 'RESET', payload: { key: 'root', index: 1, routes } }],
  ]);
  // Stays true after a success, so that no further deletion can start while the screen is being
  // left.
  expect(result.current.isDeleting).toBe(true);
});

test('a refusal is shown, changes nothing and can be tried again', async () => {
  // Has the same status as the answer for a story that is already gone, but not its INVALID_BOT
  // code, and so counts as a real refusal.
  const refusal = new ApiError('No', 403);
  jest.mocked(deleteStory).mockRejectedValue(refusal);
  const { result } = renderHook(useDeleteStory);
  await act(() => result.current.deleteStory(['old']));
  await act(() => result.current.deleteStory(['old']));

  // Two toasts prove that the first failure released the lock and the second press was sent.
  expect(jest.mocked(showStudioErrorToast).mock.calls).toEqual([[refusal], [refusal]]);
  expect(cacheStates()).toEqual([false, false, false, false]);
  expect(useStudioDraftStore.getState().botId).toBe('old');
  expect(mockNavigation.dispatch).not.toHaveBeenCalled();
  expect(result.current.isDeleting).toBe(false);
});

test('a deletion whose answer was lost succeeds when it is repeated', async () => {
  const gone = new ApiError('Gone', 403, 'INVALID_BOT');
  // The first call fails without an answer, and each later one says that the story no longer
  // exists.
  jest.mocked(deleteStory).mockRejectedValueOnce(new ApiError('Lost', 0)).mockRejectedValue(gone);
  const { result } = renderHook(useDeleteStory);
  await act(() => result.current.deleteStory(['old']));
  await act(() => result.current.deleteStory(['old']));
  // The single toast belongs to the lost answer. The repeat finds the story gone, which counts as
  // deleted, and so resets the stack.
  expect(showStudioErrorToast).toHaveBeenCalledTimes(1);
  expect(mockNavigation.dispatch).toHaveBeenCalledTimes(1);
});

test("without a slug nothing is sent, and another story's draft is left alone", async () => {
  const { result } = renderHook(useDeleteStory);
  await act(() => result.current.deleteStory(['', undefined]));
  expect(deleteStory).not.toHaveBeenCalled();

  // This deletion succeeds, yet the draft holds "old", which is not among the deleted slugs, and
  // so survives.
  await act(() => result.current.deleteStory(['other']));
  expect(useStudioDraftStore.getState().botId).toBe('old');
});
