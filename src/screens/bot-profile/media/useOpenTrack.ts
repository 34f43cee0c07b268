import { useEffect, useRef } from 'react';
import { useAudioActions, useAudioPlaybackStore } from '@/services/audio/audioPlaybackStore';

/** Plays a track for as long as its player is open. Returns the way to play it after a pause. */
export function useOpenTrack(uri: string, isOpen: boolean): () => void {
  const { play, stop } = useAudioActions();
  // Asked after the download: a closed player withdraws its own start, and nobody else's.
  const wantedRef = useRef('');

  useEffect(() => {
    if (!isOpen || uri === '') return;
    wantedRef.current = uri;
    void play(uri, uri, () => wantedRef.current === uri);
    return () => {
      wantedRef.current = '';
      if (useAudioPlaybackStore.getState().currentlyPlayingId === uri) void stop();
    };
  }, [isOpen, uri, play, stop]);

  return () => void play(uri, uri, () => uri !== '' && wantedRef.current === uri);
}
