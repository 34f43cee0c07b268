/*
 * Plays one narration from an address and turns the library's status updates into the listener's
 * load, end and error calls. Creating a player switches background play on and releasing it
 * switches that off, so the owner has to release it.
 */
import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { logger } from '@/platform/diagnostics/logger';
import type { CreateNarrationPlayer } from './narrationPlayerTypes';

export const createNarrationPlayer: CreateNarrationPlayer = (url, listener) => {
  playInBackground(true);
  const player = createAudioPlayer({ uri: url });
  let isLoaded = false;
  const subscription = player.addListener('playbackStatusUpdate', (status) => {
    if (status.error) return listener.onError();
    if (status.didJustFinish) return listener.onEnd();
    // Updates keep coming during play, so the flag lets onLoad through only once.
    if (isLoaded || !status.isLoaded) return;
    isLoaded = true;
    listener.onLoad();
  });

  return {
    play: () => player.play(),
    pause: () => player.pause(),
    setMuted(isMuted) {
      player.muted = isMuted;
    },
    rewind: () => void player.seekTo(0).catch(() => {}),
    position: () => player.currentTime,
    release() {
      // Removed first, so that the pause and removal below no longer reach the listener.
      subscription.remove();
      player.pause();
      player.remove();
      playInBackground(false);
    },
  };
};

function playInBackground(shouldPlayInBackground: boolean): void {
  setAudioModeAsync({ playsInSilentMode: true, shouldPlayInBackground }).catch((error) =>
    logger.warn('[Audio] Background play could not be set', error),
  );
}
