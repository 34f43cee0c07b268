/*
 * Runs the overlay's open and close logic with a mocked fetch of the word timings and a hand-made
 * overlay handle. The two tests cover the two ways in, by route and by tile, which decide what the
 * menu button does, and the two reasons to close by itself: no narration on the page, and words
 * that fail to load.
 */
import { act, renderHook } from '@testing-library/react';
import { useKaraoke } from './useKaraoke';
import { fetchWordTimings } from './wordTimings';

jest.mock('./wordTimings');

const AUDIO = {
  audioUrl: 'https://media.test/tale.m4a',
  audioSrtUrl: 'https://media.test/tale.json',
  audioDuration: 9,
  audioDescription: '',
  audioSkippable: true,
};

const WORDS = [{ word: 'Once', start: 0, end: 1 }];

type Inputs = Parameters<typeof useKaraoke>[0];

function open(given: Partial<Inputs>) {
  const overlay = { requestExit: jest.fn(), stopAudio: jest.fn() };
  const inputs: Inputs = {
    opensAtOnce: false,
    audio: AUDIO,
    isLoading: false,
    setShowMenu: jest.fn(),
    ...given,
  };
  const hook = renderHook(useKaraoke, { initialProps: inputs });
  // No overlay is rendered to fill the ref, so it is set by hand, after the effects of the first
  // render have run.
  hook.result.current.overlayRef.current = overlay;
  return { ...hook, overlay, inputs };
}

beforeEach(() => jest.mocked(fetchWordTimings).mockReset().mockResolvedValue(WORDS));

test('opened by the route, its button is the menu’s, and a page without narration closes it', () => {
  const { result, rerender, overlay, inputs } = open({
    opensAtOnce: true,
    audio: null,
    isLoading: true,
  });
  result.current.onMenuPress();
  expect(inputs.setShowMenu).toHaveBeenCalledWith(true);

  // Without audio the overlay waits only as long as the page loads, so this change alone closes
  // it.
  rerender({ ...inputs, isLoading: false });
  expect(result.current.showKaraoke).toBe(false);
  expect(overlay.stopAudio).toHaveBeenCalled();
});

test('words that fail close it; the tile opens it again, and its button then leaves', async () => {
  // Fails once only; the second launch falls back to the words set before each test.
  jest.mocked(fetchWordTimings).mockRejectedValueOnce(new Error('Offline'));
  const { result, overlay } = open({});
  // While the overlay is closed the loader gets no address.
  expect(fetchWordTimings).not.toHaveBeenCalled();
  await act(async () => result.current.launch());
  expect(result.current.showKaraoke).toBe(false);

  await act(async () => result.current.launch());
  expect(result.current.showKaraoke).toBe(true);
  result.current.onMenuPress();
  expect(overlay.requestExit).toHaveBeenCalled();
});
