import { useEffect } from 'react';
import { useAudioActions } from './audioPlaybackStore';

/** Stops a voice message or speech when something with a player of its own begins to sound. */
export function useTrackGivesWay(isSounding: boolean): void {
  const { stop } = useAudioActions();
  useEffect(() => {
    if (isSounding) void stop();
  }, [isSounding, stop]);
}
