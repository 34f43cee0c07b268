/*
 * Runs useRatingPrompt on fake timers to check when the sheet appears and that a visit answers one
 * prompt only. The tests put a bot id into the real chat list store and then move time to just
 * before a limit and onto it. The first ones treat the chat as always at rest; the last one gets
 * that from useIsAtRest and a draft.
 */
import { act, renderHook } from '@testing-library/react';
import { keyboard } from '@/platform/input/keyboard';
import { trackEvent } from '@/services/analytics/analytics';
import { useChatListStore } from '@/services/chat/chatListStore';
import { createDraft } from '../exchange/draft';
import { useIsAtRest } from './useIsAtRest';
import { useRatingPrompt } from './useRatingPrompt';

jest.mock('@/services/analytics/analytics');

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const prompt = (ratingPromptBotId: number | null) =>
  act(() => useChatListStore.setState({ ratingPromptBotId }));
const open = (botId: number, isAvailable = true) =>
  renderHook((id) => useRatingPrompt(id, isAvailable, true), { initialProps: botId });

beforeEach(() => {
  jest.useFakeTimers();
  jest.restoreAllMocks();
  jest.clearAllMocks();
  // The store outlives a test, so a prompt left by the last one would raise the sheet in the next.
  prompt(null);
});

test('asks once in a visit, also when the id comes late and the keyboard fails', async () => {
  jest.spyOn(keyboard, 'dismiss').mockRejectedValue(new Error('No keyboard'));
  prompt(7);
  // The id 0 stands for a bot not known yet and must match no prompt.
  const { result, rerender } = open(0);
  rerender(7);
  await pass(99);
  expect(result.current.showRatingModal).toBe(false);
  await pass(1);
  expect(result.current.showRatingModal).toBe(true);
  expect(useChatListStore.getState().ratingPromptBotId).toBeNull();

  act(() => result.current.setShowRatingModal(false));
  // The same bot is prompted again within the same mount, and the sheet must stay down.
  prompt(7);
  await pass(100);
  expect(result.current.showRatingModal).toBe(false);
  expect(jest.mocked(trackEvent).mock.calls).toEqual([['rating_popup_viewed', { bot_id: 7 }]]);
});

test.each([
  ['another bot', 8, true],
  ['an unavailable bot', 7, false],
])('does not ask in the chat of %s', async (_name, botId, isAvailable) => {
  const { result } = open(botId, isAvailable);
  prompt(7);
  await pass(100);
  expect(result.current.showRatingModal).toBe(false);
  // The prompt is left in the store, so the chat it belongs to can still answer it.
  expect(useChatListStore.getState().ratingPromptBotId).toBe(7);
});

test('waits for the answer, and for whoever is writing the next line', async () => {
  const draft = createDraft('pip');
  const { result, rerender } = renderHook(
    (isResponseGenerating) =>
      useRatingPrompt(7, true, useIsAtRest({ draft, isResponseGenerating })).showRatingModal,
    { initialProps: true },
  );
  prompt(7);
  await pass(10_000);
  expect(result.current).toBe(false);

  rerender(false);
  // Rest is reached at 2000 ms and starts the 100 ms delay. Writing begins 50 ms into it, which
  // must cancel the sheet.
  await pass(2000);
  await pass(50);
  act(() => draft.setState({ text: 'An' }));
  await pass(10_000);
  expect(result.current).toBe(false);
  act(() => draft.setState({ text: '' }));
  // Emptying the field starts the rest anew: 1999 ms is too short, one more completes it, and 100
  // more raise the sheet.
  await pass(1999);
  expect(result.current).toBe(false);
  await pass(1);
  // A step of its own, since the delay starts only after the finished rest has been rendered.
  await pass(100);
  expect(result.current).toBe(true);
});
