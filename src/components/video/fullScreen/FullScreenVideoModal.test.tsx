/*
 * Renders the modal with a mocked Video and plays the player's part by hand: the tests call the
 * callbacks last passed to the mock, press the controls by their labels and move fake timers past
 * the hiding delay and the fade. What they check is the state that comes back, as times on the
 * screen or as the mock's props.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Video, type VideoProps } from '../Video';
import { FullScreenVideoModal } from './FullScreenVideoModal';

jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, right: 0, bottom: 0, left: 0 }),
}));
jest.mock('../Video', () => ({ Video: jest.fn(() => null) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Read anew at each use, since a render passes new callbacks and a new `isPaused`.
 */
const video = () => jest.mocked(Video).mock.lastCall?.[0] as VideoProps;
const press = (label: string) => fireEvent.click(screen.getByLabelText(label));
const times = () =>
  screen.queryAllByTestId(/^video_(elapsed|remaining)$/).map((time) => time.textContent);

function show() {
  const on = { onClose: jest.fn(), onStartTalking: jest.fn() };
  const modal = (videoUrl: string) => (
    <FullScreenVideoModal visible={videoUrl !== ''} videoUrl={videoUrl} botName="" {...on} />
  );
  const { rerender } = render(modal('/a.mp4'));
  act(() => video().onLoad?.(600));
  return { ...on, setUrl: (url: string) => rerender(modal(url)) };
}

test('the controls hide 2.5 s after their last use', async () => {
  show();
  act(() => video().onProgress?.(65.4));
  press('Show controls');
  await pass(2000);
  press('Pause');
  // This is 4400 ms after the first press but 2400 after Pause, which started the delay again. The
  // next 100 complete it, and 400 more outlast the fade of 280 ms.
  await pass(2400);
  // 65.4 s of 600 leave 534.6, and both show whole seconds only.
  expect(times()).toEqual(['1:05', '8:54']);
  expect(video().isPaused).toBe(true);
  await pass(100);
  await pass(400);
  expect(times()).toEqual([]);
});

test('the controls stay while the keyboard is on them', async () => {
  show();
  press('Show controls');
  act(() => screen.getByLabelText('Pause').focus());
  // The delay runs out at 2500 and at 5000 ms, and starts again both times because the focus is
  // inside the controls.
  await pass(6000);
  expect(document.activeElement).toBe(screen.getByLabelText('Pause'));
  act(() => screen.getByLabelText('Show controls').focus());
  await pass(2500);
  await pass(400);
  expect(times()).toEqual([]);
});

test('it rests on its last picture while it fades, and opens again from the start', async () => {
  const { setUrl, onStartTalking } = show();
  act(() => video().onProgress?.(600));
  act(() => video().onEnd?.());
  expect(onStartTalking).toHaveBeenCalledTimes(1);
  setUrl('');
  expect(video()).toMatchObject({ url: '/a.mp4', isPaused: true });
  await pass(400);

  setUrl('/a.mp4');
  // Address and key are the same as before, so the loader shows that the closed dialog had dropped
  // the old player.
  expect(screen.queryByRole('progressbar')).not.toBeNull();
  act(() => video().onLoad?.(600));
  press('Show controls');
  expect(times()).toEqual(['0:00', '10:00']);
});

test('a video that fails says so and can be tried again', async () => {
  show();
  act(() => video().onError?.(new Error('gone')));
  expect(screen.getByRole('alert').textContent).toBe('This video cannot be played.');
  fireEvent.click(screen.getByText('Tap to retry'));
  expect(video().isPaused).toBe(false);
  act(() => video().onLoad?.(600));
  expect(screen.queryByRole('alert')).toBeNull();
});
