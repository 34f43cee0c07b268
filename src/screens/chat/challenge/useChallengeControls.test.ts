/*
 * Tests the challenge controls against a real `ChallengeMode`, with analytics and app events
 * mocked. `open` wires the store into the hook, and its helpers play the server's part: an answer
 * with a new score, or a reloaded page.
 */
import { act, renderHook } from '@testing-library/react';
import { useStore } from 'zustand';
import { trackEvent } from '@/services/analytics/analytics';
import { emitChallengeProgressUpdatedEvent } from '@/services/appEvents';
import { ChallengeMode } from './ChallengeMode';
import { useChallengeControls } from './useChallengeControls';

jest.mock('@/services/analytics/analytics');
jest.mock('@/services/appEvents');

/**
 * Has neither score nor status, so the record starts active at 0 points.
 */
const FRESH = { bot_type: 'challenger', max_score: 30, challenge_message_threshold: 12 };
/**
 * Flattens the arguments of all calls into one list, so the expectations also fix how many events
 * were sent.
 */
const progress = () => jest.mocked(emitChallengeProgressUpdatedEvent).mock.calls.flat();

function open(id = 7) {
  const mode = new ChallengeMode();
  mode.initFromHistory(FRESH);
  const clearChat = jest.fn();
  // Spreading the mode works because its handlers are arrow function fields on the instance;
  // prototype methods would be lost.
  const { result } = renderHook(() =>
    useChallengeControls({
      bot: { id, slug: 'fox' },
      challenge: { ...mode, ...useStore(mode.store) },
      clearChat,
      onRestart() {},
      goHome() {},
    }),
  );
  const score = (current_score: number) =>
    act(() => void mode.updateFromResponse({ current_score, challenge_message_count: 2 }));
  const reload = () => act(() => mode.initFromHistory(FRESH));
  return { result, mode, score, reload, clearChat };
}

// The mocks are shared by the whole module, and calls left from one test would count in the next.
beforeEach(() => jest.clearAllMocks());

test('playing again begins with a score that has not fallen', () => {
  const { result, mode, score, reload, clearChat } = open();
  score(20);
  score(30);
  // The limit of 12 messages less the 2 reported leaves 10.
  expect(result.current).toMatchObject({ previousPoints: 20, messagesLeft: 10 });

  act(() => result.current.onPlayAgain());
  expect(mode.store.getState().shouldShowWin).toBe(false);
  expect(clearChat).toHaveBeenCalledTimes(1);
  reload();
  expect(result.current.previousPoints).toBe(0);
  // A single event is expected, carrying the reloaded score of 0 and not the winning 30.
  expect(progress()).toMatchObject([{ botId: 7, challenge_status: 'active', current_score: 0 }]);
});

test('so does the menu’s replay, which is told after the reload', () => {
  const { result, score, reload } = open();
  score(20);
  reload();
  act(() => result.current.onReplay());
  expect(result.current.previousPoints).toBe(0);
  expect(progress()).toMatchObject([{ challenge_status: 'active', max_score: 30 }]);
});

// The store says "given_up", but the event reports "failed". With id 0 no event is sent, though
// the analytics call is still made.
test.each([
  [7, [{ challenge_status: 'failed', current_score: 10, challenge_message_count: 2 }]],
  [0, []],
])('giving up on the bot with id %i is tracked, and tells home %j', (id, told) => {
  const { result, mode, score } = open(id);
  score(10);
  act(() => result.current.requestGiveUp());
  act(() => result.current.confirmGiveUp());
  expect(result.current.showGiveUpConfirmation).toBe(false);
  expect(mode.store.getState().challengeStatus).toBe('given_up');
  expect(progress()).toMatchObject(told);
  expect(trackEvent).toHaveBeenCalledWith('challenge_give_up', {
    bot_id: id,
    score: 10,
    max_score: 30,
  });
});
