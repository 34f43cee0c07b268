/*
 * Plays a whole showing against a fake player and fake timers, from loading to the end of the
 * exit. The helper `show` renders the hook and catches the listener that it hands to the player,
 * so that a test can report events as the player would. Time moves only through `pass`, which also
 * runs the frames, the polling and the exit animation.
 */
import { act, renderHook } from '@testing-library/react';
import { makeMutable } from 'react-native-reanimated';
import { createNarrationPlayer } from '@/platform/audio/narrationPlayer';
import type { NarrationListener } from '@/platform/audio/narrationPlayerTypes';
import { useKaraokeShowing } from './useKaraokeShowing';
import type { KaraokeWord } from './wordTimings';

jest.mock('@/platform/audio/narrationPlayer', () => ({ createNarrationPlayer: jest.fn() }));

const WORDS = [{ word: 'Once', start: 0, end: 60 }];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

function show(words: readonly KaraokeWord[] = WORDS) {
  const player = {
    play: jest.fn(),
    pause: jest.fn(),
    setMuted: jest.fn(),
    rewind: jest.fn(),
    position: jest.fn(() => 0),
    release: jest.fn(),
  };
  let listener: NarrationListener;
  jest.mocked(createNarrationPlayer).mockImplementation((_, given) => {
    listener = given;
    return player;
  });
  // Starts at 1, as a finished exit leaves it, so that the first test can see it put back to 0.
  const owner = { exitProgress: makeMutable(1), onComplete: jest.fn(), onError: jest.fn() };
  const hook = renderHook((props) => useKaraokeShowing({ audioUrl: '/a', ...owner, ...props }), {
    initialProps: { words },
  });
  const report = (event: keyof NarrationListener) => act(() => listener[event]());
  return { ...hook, ...owner, player, report };
}

test('starts once, when audio and words are both there', async () => {
  const { player, report, rerender, exitProgress, unmount } = show([]);
  expect(exitProgress.get()).toBe(0);
  report('onLoad');
  await pass(100);
  expect(player.play).not.toHaveBeenCalled();

  rerender({ words: WORDS });
  await pass(100);
  // A new array with the same words leaves the showing ready as before, so nothing starts again.
  rerender({ words: [...WORDS] });
  await pass(100);
  expect(player.play).toHaveBeenCalledTimes(1);
  unmount();
  expect(player.release).toHaveBeenCalled();
});

test('the clock stays with a player that stalls', async () => {
  const { player, report, result } = show();
  report('onLoad');
  await pass(20);
  // The player stays at 3 s while two seconds pass. Its position is asked for every 50 ms, so the
  // clock runs ahead by little more than that, on top of the sync offset of 0.12 s.
  player.position.mockReturnValue(3);
  await pass(2000);
  const time = result.current.playback.syncedCurrentTime.get();
  expect(time).toBeGreaterThanOrEqual(3.12);
  expect(time).toBeLessThan(3.2);
});

test('a skip at the end of the audio makes one exit', async () => {
  const { report, result, onComplete } = show();
  report('onLoad');
  await pass(100);
  report('onEnd');
  await pass(600);
  // Comes 600 ms into an exit of 800 ms. Had it restarted the animation, the exit would not be
  // complete 300 ms later.
  act(() => result.current.requestExit());
  expect(onComplete).not.toHaveBeenCalled();
  await pass(300);
  expect(onComplete).toHaveBeenCalledTimes(1);
  await pass(1000);
  expect(onComplete).toHaveBeenCalledTimes(1);
});

test('audio that loads during the exit stays silent', async () => {
  const { player, report, result } = show();
  // The phase is now the exit, so the start that loading brings about finds it no longer waiting
  // and does nothing.
  act(() => result.current.requestExit());
  report('onLoad');
  await pass(1000);
  expect(player.play).not.toHaveBeenCalled();
});
