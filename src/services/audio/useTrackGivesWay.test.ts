/*
 * Plays a track through the real store and a fake player while the hook holds tracks back, and
 * again after it lets go.
 */
import { renderHook } from '@testing-library/react';
import { trackPlayer } from '@/testing/fakeTrackPlayer';
import { useAudioPlaybackStore } from './audioPlaybackStore';
import { useTrackGivesWay } from './useTrackGivesWay';

jest.mock('@/platform/audio/trackPlayer', () => require('@/testing/fakeTrackPlayer'));

test('a track that comes late does not start, until the other sound is over', async () => {
  const { play } = useAudioPlaybackStore.getState();
  const { rerender } = renderHook(useTrackGivesWay, { initialProps: true });
  await play('late', 'late.mp3');
  expect(trackPlayer.starts).toBe(0);

  // The changed value makes React run the effect's cleanup, which ends the subscription that
  // stopped the track.
  rerender(false);
  await play('late', 'late.mp3');
  expect(trackPlayer.sounding).toBe('late.mp3');
});
