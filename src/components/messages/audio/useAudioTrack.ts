/*
 * Joins one audio row to the player that all rows share. While the row's track is current,
 * position and duration come from the store; otherwise they come from local state, which the
 * registered callbacks keep up to date. That local copy lets a row resume where it stopped after
 * another track has played.
 */
import { useEffect, useState } from 'react';
import { logger } from '@/platform/diagnostics/logger';
import {
  useAudioActions,
  useAudioPlaybackStore,
  useIsAudioPlaying,
} from '@/services/audio/audioPlaybackStore';

const log = logger.withPrefix('AudioMessage');

export type AudioTrack = ReturnType<typeof useAudioTrack>;

/** One row's view of the app's player. It keeps its place while other tracks play. */
export function useAudioTrack(id: string, url: string, givenDuration = 0) {
  const { pause, registerAudio, unregisterAudio } = useAudioActions();
  const [isBusy, setIsBusy] = useState(false);
  const [savedPosition, setSavedPosition] = useState(0);
  // Read on the first render only; later values come from the player. An infinite, NaN or negative
  // duration starts as 0.
  const [knownDuration, setKnownDuration] = useState(
    Number.isFinite(givenDuration) ? Math.max(0, givenDuration) : 0,
  );

  const isPlaying = useIsAudioPlaying(id);
  // Null means that another track or none is current, which differs from a current track at
  // position 0.
  const livePosition = useAudioPlaybackStore((state) =>
    state.currentlyPlayingId === id ? state.currentPosition : null,
  );
  const liveDuration = useAudioPlaybackStore((state) =>
    state.currentlyPlayingId === id ? state.duration : 0,
  );

  // Runs again when the id changes: the old id is unregistered before the new one is registered.
  useEffect(() => {
    log.log('Registering audio:', id);
    registerAudio(id, {
      onProgress(position, duration) {
        setSavedPosition(position);
        if (duration > 0) setKnownDuration(duration);
      },
      onEnd: () => setSavedPosition(0),
      onError(error) {
        log.error('Playback error:', error);
        setIsBusy(false);
      },
    });
    return () => {
      log.log('Unregistering audio:', id);
      unregisterAudio(id);
    };
  }, [id, registerAudio, unregisterAudio]);

  const handlePlayPause = async () => {
    if (isPlaying) return pause();
    // The saved place is needed only when the track is no longer current; a track paused in place
    // is played without a seek.
    const resumeAt = livePosition === null ? savedPosition : 0;
    // The spinner is shown only for a start without a seek.
    setIsBusy(resumeAt === 0);
    await playFrom(id, url, resumeAt);
    // The start has reported the track's beginning.
    if (resumeAt > 0) setSavedPosition(resumeAt);
    setIsBusy(false);
  };

  return {
    isPlaying,
    isBusy,
    position: livePosition ?? savedPosition,
    duration: liveDuration || knownDuration,
    handlePlayPause,
  };
}

/**
 * Catches its own errors, so the caller goes on to clear the busy state after a failure too.
 */
async function playFrom(id: string, url: string, position: number): Promise<void> {
  // Kept as a function because the state must be read afresh after the wait, when another track
  // may have become current.
  const audio = useAudioPlaybackStore.getState;
  try {
    await audio().play(id, url);
    // After a start that was dropped, the seek would move somebody else's track.
    if (position === 0 || audio().currentlyPlayingId !== id) return;
    log.log('Resuming from position:', position);
    await audio().seek(position);
  } catch (error) {
    log.error('Error toggling playback:', error);
  }
}
