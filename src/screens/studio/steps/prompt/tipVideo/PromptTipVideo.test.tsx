import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import type { VideoProps } from '@/components/video/Video';
import { persistDeviceTier } from '@/services/deviceTier';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { PromptTipVideo, type PromptTipVideoProps } from './PromptTipVideo';
import { usePromptTipScrub } from './usePromptTipScrub';

/**
 * The `mock` prefix is needed: Jest lifts `jest.mock` above the other code and lets its factory
 * use only outer variables named so.
 */
let mockPlayer: VideoProps;
jest.mock('@/components/video/Video', () => ({
  Video: (props: VideoProps) => {
    mockPlayer = props;
    return null;
  },
}));
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const TIP = {
  url: 'a.mp4',
  thumbnailUrl: null,
  duration: 65,
  active: true,
  autoplay: true,
  muted: true,
};
const tip = (change: Partial<PromptTipVideoProps> = {}) => <PromptTipVideo {...TIP} {...change} />;
const show = (change?: Partial<PromptTipVideoProps>) =>
  render(tip(change), { wrapper: ThemeProvider });
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const button = (name: string) => screen.getByRole('button', { name: `${name} tip video` });
const pauseButton = () => screen.queryByRole('button', { name: 'Pause tip video' });
/**
 * Index 1 is the prompt step, the only one on which the video may play; 2 stands for having left
 * it.
 */
const goToStep = (stepIndex: number) => act(() => useStudioDraftStore.setState({ stepIndex }));

beforeEach(() => {
  jest.useFakeTimers();
  goToStep(1);
});
afterEach(() => jest.useRealTimers());

// Both waits of 399 ms together exceed 400, yet the video stays paused, because losing permission
// starts the delay anew.
test('plays 400 ms after it may, and stops the moment it may not', async () => {
  const { rerender } = show();
  await wait(399);
  rerender(tip({ active: false }));
  await wait(1000);
  rerender(tip());
  await wait(399);
  expect(mockPlayer.isPaused).toBe(true);
  await wait(1);
  expect(mockPlayer.isPaused).toBe(false);

  goToStep(2);
  expect(mockPlayer.isPaused).toBe(true);
});

test('a press starts it at once, and the author’s pause outlasts an absence', async () => {
  show({ autoplay: false });
  fireEvent.click(button('Play'));
  expect(mockPlayer.isPaused).toBe(false);

  fireEvent.click(button('Pause'));
  goToStep(2);
  goToStep(1);
  await wait(5000);
  expect(mockPlayer.isPaused).toBe(true);
});

// Playback begins at 400 ms and the press comes 1500 ms later. The button is still there 3499 ms
// after the start, so the press restarted the two seconds. The extra 300 ms let the fade of 180 ms
// finish before the button unmounts.
test('the pause button hides two seconds after the last press on the video', async () => {
  show();
  await wait(400);
  await wait(1500);
  fireEvent.click(screen.getByTestId('prompt_tip_video_surface'));
  await wait(1999);
  expect(pauseButton()).not.toBeNull();
  await wait(1);
  await wait(300);
  expect(pauseButton()).toBeNull();
  button('Unmute');
});

test('the badge tells the server’s duration until the player knows better', async () => {
  show();
  screen.getByText('0:00 / 1:05');
  // 3725 seconds are 62 minutes and 5 seconds, and 59.9 is rounded down to 59.
  mockPlayer.onLoad?.(3725);
  mockPlayer.onProgress?.(59.9);
  await wait(300);
  screen.getByText('0:59 / 62:05');
});

test('a small device holds less ready, by the tier that it had when the video appeared', () => {
  persistDeviceTier('base');
  const { rerender } = show();
  // The settings are fixed at mount, so neither the new tier nor the next render may change them.
  persistDeviceTier('high');
  rerender(tip({ active: false }));
  expect(mockPlayer).toMatchObject({
    maxBitRate: 1_200_000,
    buffering: { minBufferMs: 3000, maxBufferMs: 8000, cacheSizeMB: 100 },
  });
});

test('reports neither undo a seek nor sweep back when the loop begins again', async () => {
  // No bar is mounted here, so it counts as out of sight and `progress` jumps at once instead of
  // gliding, which lets the test read exact values.
  const { videoRef, scrub } = renderHook(usePromptTipScrub).result.current;
  const seekTo = jest.fn();
  videoRef.current = { seekTo };
  scrub.commitScrub(5);
  expect(seekTo).not.toHaveBeenCalled();

  scrub.handleLoad(10);
  scrub.commitScrub(9);
  expect(seekTo.mock.calls).toEqual([[9, 0]]);
  // One millisecond before the hold of 600 ms ends, a late report of 2 seconds must leave the
  // playhead at 0.9.
  await wait(599);
  scrub.handleProgress(2);
  expect(scrub.progress.get()).toBe(0.9);

  await wait(1);
  // The fall from 0.9 to 0.1 is more than 0.5, so it counts as a new loop.
  scrub.handleProgress(1);
  expect(scrub.progress.get()).toBe(0.1);
});
