/*
 * Drives the player host through its store and its buttons in jsdom, then reads the outcome from
 * the `video` element and the store. Playback is faked: `play` and `pause` only flip a shared
 * flag, and media events are fired by hand. Each test starts from a reset store and a freshly
 * rendered host.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { pressBack } from '@/platform/input/backPress.web';
import { FloatingVideoPlayerHost } from './FloatingVideoPlayerHost';
import { useFloatingVideoPlayerStore } from './floatingVideoPlayerStore';

const opening = { url: 'https://videos.test/tutorial.mp4', source: 'home' } as const;
const player = () => useFloatingVideoPlayerStore.getState();
const video = () => document.querySelector('video') as HTMLVideoElement;

/**
 * Whether the last effective call was `play` or `pause`.
 */
let playing: boolean;

beforeEach(() => {
  playing = false;
  // jsdom plays nothing.
  jest.spyOn(HTMLMediaElement.prototype, 'play').mockImplementation(async () => {
    playing = true;
  });
  jest.spyOn(HTMLMediaElement.prototype, 'pause').mockImplementation(() => {
    playing = false;
  });
  // The store outlives a test, so it is reset before the host renders.
  player().reset();
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <FloatingVideoPlayerHost />
    </SafeAreaInsetsContext>,
  );
});

afterEach(() => jest.restoreAllMocks());

test('without a video there is no player', () => {
  // Asking for full screen without a url must not bring up an empty player.
  act(() => player().maximize());
  expect(video()).toBeNull();
});

test('the video plays on between window and full screen, and keeps its pause', () => {
  act(() => player().openFloating(opening));
  const element = video();
  element.currentTime = 4;

  fireEvent.click(screen.getByRole('button', { name: 'Full screen' }));
  expect(playing).toBe(true);
  fireEvent.click(screen.getByRole('button', { name: 'Pause' }));
  // Back in full screen leads to the small window and does not close the video.
  act(() => void pressBack());
  expect(player().mode).toBe('floating');
  // The very same DOM element must survive the change of mode; a new one would lose the position
  // and start loading again.
  expect(video()).toBe(element);
  expect(element.currentTime).toBe(4);
  expect(playing).toBe(false);
});

test('the window’s controls show for as long as the keyboard is on them', () => {
  jest.useFakeTimers();
  act(() => player().openFloating(opening));
  const mute = screen.getByRole('button', { name: 'Mute' });
  const expectControls = (events: string) =>
    expect(screen.getByRole('button', { name: 'Full screen' }).parentElement?.style).toMatchObject({
      pointerEvents: events,
    });
  act(() => mute.focus());
  // Three seconds pass with the focus on a button, and the controls must still take touches. After
  // the blur the same wait hides them.
  act(() => jest.advanceTimersByTime(3000));
  expectControls('auto');
  act(() => mute.blur());
  act(() => jest.advanceTimersByTime(3000));
  expectControls('none');
  jest.useRealTimers();
});

test('it ends in the window and repeats in full screen', () => {
  act(() => player().openFullscreen(opening));
  expect(video().loop).toBe(true);
  fireEvent.click(screen.getByRole('button', { name: 'Small window' }));
  expect(video().loop).toBe(false);
  // The end is reached only in the window, where `loop` is off. It closes the player but leaves
  // the url in the store.
  fireEvent.ended(video());
  expect(player()).toMatchObject({ mode: 'hidden', url: opening.url, isPaused: true });
  expect(playing).toBe(false);
});

test('the same video, opened again, starts again with its sound', () => {
  act(() => player().openFloating(opening));
  // Moves on from the start, so that the later zero shows a real restart.
  video().currentTime = 4;
  fireEvent.click(screen.getByRole('button', { name: 'Mute' }));
  expect(video().muted).toBe(true);
  fireEvent.click(screen.getByRole('button', { name: 'Close video' }));
  act(() => player().openFloating(opening));
  expect(video()).toMatchObject({ currentTime: 0, muted: false });
  expect(playing).toBe(true);
});

// With a length of ten seconds, a position of 1 is dropped and playback begins at 0, while 1.5 is
// restored.
test.each([
  [1, 0],
  [1.5, 1.5],
])('a reload after %s seconds goes on from %s', (reached, expected) => {
  act(() => player().openFloating(opening));
  Object.defineProperty(video(), 'duration', { value: 10 });
  video().currentTime = reached;
  fireEvent.timeUpdate(video());
  // Imitates a reload, which puts the element back to the start before its data arrives.
  video().currentTime = 0;
  fireEvent.loadedData(video());
  expect(video().currentTime).toBe(expected);
});

test('a browser that allows no sound yet plays silently until the first touch', async () => {
  // Only the first `play` is refused and leaves the flag alone. A true flag afterwards therefore
  // proves that a second, muted attempt was made.
  jest
    .spyOn(HTMLMediaElement.prototype, 'play')
    .mockRejectedValueOnce(new DOMException('', 'NotAllowedError'));
  // The async `act` lets the rejected promise settle before the checks.
  await act(async () => player().openFloating(opening));
  expect(video().muted).toBe(true);
  expect(playing).toBe(true);
  fireEvent.click(document.body);
  expect(video().muted).toBe(false);
});

test('another source moves the window; a new video of the same one leaves it', () => {
  act(() => player().openFloating(opening));
  const corner = player().floatingPosition;
  const dragged = { x: 30, y: 60 };
  act(() => player().setFloatingPosition(dragged));
  act(() => player().openFloating({ ...opening, url: 'https://videos.test/other.mp4' }));
  expect(player().floatingPosition).toEqual(dragged);
  act(() => player().openFloating({ ...opening, source: 'chat' }));
  expect(player().floatingPosition).not.toEqual(dragged);
  // Returning to the first source gives its original corner, not the place the window was dragged
  // to.
  act(() => player().openFloating(opening));
  expect(player().floatingPosition).toEqual(corner);
});
