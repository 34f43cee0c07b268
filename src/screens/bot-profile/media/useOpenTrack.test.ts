/*
 * Runs useOpenTrack against the real playback store and a fake player, to check that a track
 * sounds only while its player is open. The cases cover closing during the load, reopening before
 * it ends, and closing after another track has taken over.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { useAudioPlaybackStore } from '@/services/audio/audioPlaybackStore';
import { trackPlayer } from '@/testing/fakeTrackPlayer';
import { useOpenTrack } from './useOpenTrack';

jest.mock('@/platform/audio/trackPlayer', () => require('@/testing/fakeTrackPlayer'));

/**
 * Called anew for each look, since the state it returns is a snapshot.
 */
const audio = useAudioPlaybackStore.getState;
const settled = () => waitFor(() => expect(audio().pendingOperation).toBe(false));
const openPlayer = () =>
  renderHook((isOpen) => useOpenTrack('poem.mp3', isOpen), { initialProps: true });

// The store outlives a test, so a pending operation must end and the sound stop before the next
// one starts.
afterEach(async () => {
  await settled();
  await audio().stop();
});

test.each([
  ['closed', [false], null],
  ['closed and opened again', [false, true], 'poem.mp3'],
])('a player that is %s while its track loads', async (_, states, sounding) => {
  // Holds the start back until loaded() is called, so the rerenders below fall within the load.
  const loaded = trackPlayer.hold('start');
  const { rerender } = openPlayer();
  for (const isOpen of states) rerender(isOpen);
  loaded();
  await settled();
  expect(trackPlayer.sounding).toBe(sounding);
});

test('closing stops the own track, and no other that has taken the player', async () => {
  const first = openPlayer();
  await settled();
  first.unmount();
  await settled();
  expect(trackPlayer.sounding).toBeNull();

  const second = openPlayer();
  await settled();
  // This play runs under the id 'message', so the hook's cleanup does not find its own 'poem.mp3'
  // as the current id and leaves the sound alone.
  await audio().play('message', 'speech.mp3');
  second.unmount();
  await settled();
  expect(trackPlayer.sounding).toBe('speech.mp3');
});
