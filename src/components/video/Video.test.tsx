/*
 * Tests `Video` on a browser's video element, together with the helpers that recognise a stream
 * and choose its variant. The media methods and hls.js are mocks, so loading, progress and failure
 * happen only when a test fires the event or calls the handler itself.
 */
import { fireEvent, render, waitFor } from '@testing-library/react';
import { bestVariant, isStream } from './streams';
import { Video } from './Video';

/**
 * Every player made in a test is this one object, so their calls add up here. The name has to
 * begin with `mock`: jest lifts `jest.mock` above the imports and lets its factory use only such
 * outer variables.
 */
const mockStream = {
  on: jest.fn(),
  loadSource: jest.fn(),
  attachMedia: jest.fn(),
  destroy: jest.fn(),
};
jest.mock('hls.js', () => ({
  __esModule: true,
  default: Object.assign(
    jest.fn(() => mockStream),
    { isSupported: () => true, Events: { ERROR: 'error' }, ErrorTypes: { MEDIA_ERROR: 'media' } },
  ),
}));

const FILE = 'https://videos.test/a.mp4';
const STREAM = 'https://videos.test/a.m3u8?token=1';
const video = () => document.querySelector('video') as HTMLVideoElement;
const poster = () => document.querySelector('img');

// jsdom plays nothing.
const media = HTMLMediaElement.prototype;
const play = jest.spyOn(media, 'play');
jest.spyOn(media, 'pause').mockImplementation();
jest.spyOn(media, 'load').mockImplementation();

beforeEach(() => {
  // Forgets the calls but keeps the implementations, so the stubs for `pause` and `load` last
  // through all tests.
  jest.clearAllMocks();
  play.mockResolvedValue();
});

test('the poster stays until the first picture of each address, and after a failure', () => {
  const onError = jest.fn();
  const shared = { poster: 'https://videos.test/a.jpg', onError };
  const { rerender } = render(<Video url={FILE} {...shared} />);
  expect(poster()).not.toBeNull();
  fireEvent.loadedData(video());
  expect(poster()).toBeNull();

  // The new address gets a new element; the old one is held here to see that it has let go of its
  // source.
  const first = video();
  rerender(<Video url="https://videos.test/gone.mp4" {...shared} />);
  expect(first.hasAttribute('src')).toBe(false);
  fireEvent.error(video());
  expect(onError.mock.calls).toEqual([[expect.any(Error)]]);
  expect(poster()).not.toBeNull();
});

test('a lost video is loaded again, and goes on where it was', async () => {
  const onFirstFrame = jest.fn();
  render(<Video url={FILE} onFirstFrame={onFirstFrame} />);
  fireEvent.loadedData(video());
  video().currentTime = 8;
  // The position to return to is learned from this event, not read from the element when it fails.
  fireEvent.timeUpdate(video());

  const first = video();
  fireEvent.error(first);
  // The new attempt comes after a delay and on a new element, hence the long timeout.
  await waitFor(() => expect(video()).not.toBe(first), { timeout: 3000 });
  // jsdom has no duration, which would count as 0 and pull the resume point down to 0. With 20 it
  // is min(8, 20) = 8.
  Object.defineProperty(video(), 'duration', { value: 20 });
  fireEvent.loadedData(video());
  expect(video().currentTime).toBe(8);
  expect(onFirstFrame).toHaveBeenCalledTimes(2);
});

test('a still neither plays nor asks for the whole file', () => {
  render(<Video url={FILE} isStill />);
  // For a playing video this event is a cue to call `play`, so it is the one to try on a still.
  fireEvent.loadedMetadata(video());
  expect(video()).toMatchObject({ preload: 'metadata', muted: true });
  expect(play).not.toHaveBeenCalled();
});

test('refused its sound, it plays silently until the page is touched', async () => {
  // Only the first call is refused; the muted second one gets the default answer of `beforeEach`.
  play.mockRejectedValueOnce(new DOMException('', 'NotAllowedError'));
  render(<Video url={FILE} />);
  await waitFor(() => expect(play).toHaveBeenCalledTimes(2));
  expect(video().muted).toBe(true);
  fireEvent.click(document.body);
  expect(video().muted).toBe(false);
});

test('a stream gets a player, which hands on only fatal errors and goes with the view', async () => {
  const onError = jest.fn();
  // Gone at once, this view must never load its stream: the expectation below lists the second
  // address alone.
  render(<Video url="https://videos.test/left-at-once.m3u8" />).unmount();
  const { unmount } = render(<Video url={STREAM} onError={onError} />);
  await waitFor(() => expect(mockStream.loadSource.mock.calls).toEqual([[STREAM]]));

  // Takes the handler that the component registered, so that errors can be reported by hand.
  const [, report] = mockStream.on.mock.calls.find(([event]) => event === 'error');
  const error = new Error('gone');
  report('error', { fatal: false, type: 'network', error: new Error('slow') });
  report('error', { fatal: true, type: 'network', error });
  expect(onError.mock.calls).toEqual([[error]]);
  unmount();
  expect(mockStream.destroy).toHaveBeenCalledTimes(1);
});

test('a stream is known by its path', () => {
  // The last address has the ending of a stream only in its query, so it is a file.
  expect([STREAM, FILE, `${FILE}?from=a.m3u8`].map(isStream)).toEqual([true, false, false]);
});

// Without limits the highest variant plays. A bit rate equal to the limit still fits, and a limit
// that no variant meets falls back to the lowest.
test.each([
  [{}, 2],
  [{ maxBitRate: 2_000_000 }, 1],
  [{ maxResolution: 480 }, 0],
  [{ maxBitRate: 1 }, 0],
])('within %j an upright stream plays variant %i', (limits, index) => {
  const variants = [
    { bitrate: 900_000, width: 480, height: 854 },
    { bitrate: 2_000_000, width: 720, height: 1280 },
    { bitrate: 4_000_000, width: 1080, height: 1920 },
  ];
  expect(bestVariant(variants, limits)).toBe(index);
});
