/*
 * Presses the buttons of two audio rows and reads back their labels, times and the state of a fake
 * player that replaces the real one. The fake reports progress and the end only when a test tells
 * it to, and can hold a start or a pause unfinished, so the tests decide the order of events.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { trackPlayer as player } from '@/testing/fakeTrackPlayer';
import { ChatThemeProvider } from '@/theme/ChatThemeProvider';
import { AudioMessage } from './AudioMessage';
import { generateWaveformPattern } from './waveformPattern';

jest.mock('@/platform/audio/trackPlayer', () => require('@/testing/fakeTrackPlayer'));

/**
 * Both rows have the same name but different ids and urls. The first lasts 65,432 ms and reads
 * 1:05; the second has no duration and reads 0:00 until the player reports one.
 */
function showRows(first: Partial<ComponentProps<typeof AudioMessage>> = {}) {
  return render(
    <ChatThemeProvider>
      <AudioMessage
        name="Hello"
        messageId="a"
        audioUrl="/a.mp3"
        duration={65_432}
        fromBot
        {...first}
      />
      <AudioMessage name="Hello" messageId="b" audioUrl="/b.mp3" fromBot />
    </ChatThemeProvider>,
  );
}

const row = (index: number) => screen.getAllByTestId('audio_message')[index] as HTMLElement;
const buttonOf = (index: number) => within(row(index)).getByRole('button');
const lookOf = (index: number) =>
  `${buttonOf(index).getAttribute('aria-label')}, ${row(index).textContent}`;
/**
 * The async act also waits for the promises that the click sets going, so the row has settled when
 * press resolves.
 */
const press = (index: number) => act(async () => void fireEvent.click(buttonOf(index)));
const report = (position: number) => act(() => player.listener?.onProgress(position, 20_000));

test('a waveform depends on its seed alone', () => {
  const firstOf = (seed: string) => generateWaveformPattern(seed, 3).map((db) => db.toFixed(4));
  // The seed 'abc' hashes to 96,354, the first step makes that 209,371, and -40 + 209,371 /
  // 233,280 * 30 gives -13.0747. A change to the formula would redraw the waveforms of existing
  // messages.
  expect(firstOf('abc')).toEqual(['-13.0747', '-11.6039', '-11.6223']);
  expect(generateWaveformPattern('')[0]).toBeCloseTo(-33.66);
});

// A failed upload outranks one under way: the fourth row has both flags and still offers a retry.
// With a retry count of 3 the button is disabled, so the press does nothing.
test.each([
  [{}, 'Play audio, Hello, 1:05', 0],
  [{ duration: Number.POSITIVE_INFINITY }, 'Play audio, Hello, 0:00', 0],
  [{ isUploading: true }, 'Sending audio, Hello, 1:05', 0],
  [{ isUploading: true, uploadError: true, retryCount: 2 }, 'Retry sending audio, Hello, Retry', 1],
  [{ uploadError: true, retryCount: 3 }, 'Audio could not be sent, Hello, Failed', 0],
])('%j looks like "%s"', async (props, look, retries) => {
  const onRetry = jest.fn();
  showRows({ ...props, onRetry });
  expect(lookOf(0)).toBe(look);
  await press(0);
  expect(onRetry).toHaveBeenCalledTimes(retries);
  expect(player.sounding !== null).toBe(look.startsWith('Play'));
});

// At 12,000 of 20,000 ms the playing row shows the 0:08 left, and the full 0:20 once the other row
// takes over. The report of 21,000 lies past the end and is held at 0:00.
test('it counts down, keeps its place while another plays, and forgets it at its end', async () => {
  showRows();
  await press(0);
  report(12_000);
  expect(lookOf(0)).toBe('Pause audio, Hello, 0:08');
  await press(1);
  expect(lookOf(0)).toBe('Play audio, Hello, 0:20');

  await press(0);
  expect(player).toMatchObject({ sounding: '/a.mp3', position: 12_000 });
  report(21_000);
  expect(lookOf(0)).toBe('Pause audio, Hello, 0:00');
  act(() => player.listener?.onEnd());
  await press(0);
  expect(player).toMatchObject({ sounding: '/a.mp3', position: 0 });
});

test('a press that the busy player drops moves no other track', async () => {
  showRows();
  await press(0);
  report(12_000);
  const finishStart = player.hold('start');
  await press(1);
  expect(lookOf(1)).toBe('Loading audio, Hello, 0:00');
  await act(async () => finishStart());

  // While the pause is held, the press on the first row is dropped. Position 0 proves that its
  // saved 12,000 was not sought in the second row's track.
  const finishPause = player.hold('pause');
  await press(1);
  await act(async () => {
    fireEvent.click(buttonOf(0));
    finishPause();
  });
  expect(player).toMatchObject({ source: '/b.mp3', position: 0 });
});
