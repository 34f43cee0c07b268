/*
 * Drives `AudioPlayback` with a fake player and a bare store under fake timers, so that waits can
 * be stepped through. `player.hold` keeps an operation open until it is released, which lets a
 * second request arrive in the middle of it. Calls on `player.listener` stand for what the player
 * itself reports.
 */
import { createStore } from 'zustand';
import { FakeTrackPlayer } from '@/testing/fakeTrackPlayer';
import { AudioPlayback, IDLE, type PlaybackState } from './AudioPlayback';

/**
 * Even an advance by 0 ms lets settled promises run their continuations.
 */
const pass = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const AT_REST = { ...IDLE, pendingOperation: false };

function setUp() {
  const player = new FakeTrackPlayer();
  const store = createStore<PlaybackState>(() => ({ ...AT_REST, duration: 0 }));
  return { player, state: store.getState, audio: new AudioPlayback(player, store) };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a paused track goes on where it was; as another kind it begins anew', async () => {
  const { audio, player, state } = setUp();
  await audio.play('a', 'a.mp3');
  // A duration of 0 counts as unknown, so the 5000 stored earlier is still there below.
  player.listener?.onProgress(1200, 0);
  await audio.pause();
  expect(player.sounding).toBeNull();
  await audio.play('a', 'a.mp3');
  expect(state()).toMatchObject({ isPlaying: true, currentPosition: 1200, duration: 5000 });
  expect(player.starts).toBe(1);

  await audio.play('a', 'speech.mp3', undefined, 'readAloud');
  // The kind defaults to 'media', which does not match the speech track of the same id, so that
  // one plays on.
  audio.unregisterAudio('a');
  await pass();
  expect([player.sounding, state().currentPosition]).toEqual(['speech.mp3', 0]);
});

test('the first report of a track does not reach the one before', async () => {
  const { audio } = setUp();
  const [ofA, ofB] = [jest.fn(), jest.fn()];
  await audio.play('a', 'a.mp3');
  audio.registerAudio('a', { onProgress: ofA });
  audio.registerAudio('b', { onProgress: ofB });
  await audio.play('b', 'b.mp3');
  // The report (0, 5000) arrives while the state still names a. It is held until the state names b
  // and so reaches `ofB` alone.
  expect([ofA.mock.calls, ofB.mock.calls]).toEqual([[], [[0, 5000]]]);
});

describe.each(['stop', 'unregister'])('a %s leaves silence', (how) => {
  test.each(['start', 'pause', 'resume', 'seek'] as const)('during a %s', async (operation) => {
    const { audio, player, state } = setUp();
    if (operation !== 'start') await audio.play('a', 'a.mp3');
    if (operation === 'resume') await audio.pause();
    const release = player.hold(operation);
    // The 900 is the position for `seek`; the other two take no argument.
    const running = operation === 'start' ? audio.play('a', 'a.mp3') : audio[operation](900);
    await pass();
    // This returns while the operation is still held; the player is silenced only after the
    // release.
    if (how === 'stop') await audio.stop();
    else audio.unregisterAudio('a');
    release();
    await running;
    expect(player.source).toBeNull();
    expect(state()).toMatchObject(AT_REST);
  });
});

test('a start drops other requests, and outlives the row of the track before', async () => {
  const { audio, player } = setUp();
  await audio.play('a', 'a.mp3');
  const release = player.hold('start');
  const starting = audio.play('b', 'b.mp3');
  await audio.play('c', 'c.mp3');
  // The state still names a and goes idle, but the pending operation belongs to b and is not
  // cancelled.
  audio.unregisterAudio('a');
  release();
  await starting;
  expect(player.sounding).toBe('b.mp3');
});

test.each<[string, (player: FakeTrackPlayer) => void]>([
  ['is refused', (player) => player.hold('start')(new Error('NotAllowedError'))],
  ['never begins', (player) => player.hold('start')],
  ['breaks off', (player) => setTimeout(() => player.listener?.onError(new Error('decode')), 50)],
])('a track that %s tells its row and frees the player', async (_name, arrange) => {
  const { audio, player, state } = setUp();
  const onError = jest.fn();
  audio.registerAudio('a', { onError });
  arrange(player);
  void audio.play('a', 'a.mp3');
  // Long enough for the start's timeout, which the case that never begins depends on.
  await pass(15_000);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(state()).toMatchObject(AT_REST);
});

test.each([
  [true, 1],
  [false, 2],
])('a resume that reports progress (%s) makes %d starts in all', async (reports, starts) => {
  const { audio, player, state } = setUp();
  await audio.play('a', 'a.mp3');
  await audio.seek(1200);
  await audio.pause();
  await audio.resume();
  if (reports) player.listener?.onProgress(1200, 5000);
  // Without a report in these 1000 ms the watchdog starts the track anew and seeks back to 1200.
  await pass(1000);
  expect([player.starts, player.position, state().currentPosition]).toEqual([starts, 1200, 1200]);
});

test('a sixth registration spares the playing track, whose end keeps the duration', async () => {
  const { audio, player, state } = setUp();
  const onEnd = jest.fn();
  await audio.play('a', 'a.mp3');
  // The sixth entry, f, exceeds the limit of five: only f itself and the playing a stay, so the
  // later end of b calls nobody.
  for (const id of 'abcdef') audio.registerAudio(id, { onEnd: () => onEnd(id) });
  player.listener?.onEnd();
  expect(state()).toMatchObject({ ...AT_REST, duration: 5000 });
  await audio.play('b', 'b.mp3');
  player.listener?.onEnd();
  expect(onEnd.mock.calls).toEqual([['a']]);
});
