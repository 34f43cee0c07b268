import { useEffect } from 'react';
import { useAudioPlaybackStore } from './audioPlaybackStore';

/** Keeps voice messages and speech silent while something with a player of its own sounds. */
export function useTrackGivesWay(isSounding: boolean): void {
  useEffect(() => {
    if (!isSounding) return;
    const { stop } = useAudioPlaybackStore.getState();
    void stop();
    // Speech that was asked for earlier starts by itself when the server has made it.
    return useAudioPlaybackStore.subscribe((now, before) => {
      if (now.pendingOperation && !before.pendingOperation) void stop();
    });
  }, [isSounding]);
}
