/*
 * Plays one track at a time, with the current player and the listener shared across the module. A
 * start releases the previous track and then waits for status updates: the first one that shows
 * playing resolves it, and an error before that rejects it. Later progress, errors and the end go
 * to whichever listener is set at that moment.
 */
import { type AudioPlayer, createAudioPlayer } from 'expo-audio';
import {
  PROGRESS_INTERVAL_MS,
  type TrackListener,
  type TrackPlayer,
  toMilliseconds,
} from './trackPlayerTypes';

let listener: TrackListener | null = null;
let current: { player: AudioPlayer; release(): void } | null = null;

export const trackPlayer: TrackPlayer = {
  start(source) {
    release();
    // The library's `play` answers nothing: only its status tells whether sound has begun.
    return new Promise((resolve, reject) => {
      const uri = source.startsWith('/') ? `file://${source}` : source;
      const player = createAudioPlayer({ uri }, { updateInterval: PROGRESS_INTERVAL_MS });
      let hasBegun = false;
      const subscription = player.addListener('playbackStatusUpdate', (status) => {
        if (status.error) {
          const error = new Error(status.error);
          if (hasBegun) listener?.onError(error);
          else reject(error);
        } else if (status.didJustFinish) {
          // Lets a start succeed when the track finishes before any playing status was seen;
          // otherwise it is already settled and this does nothing.
          resolve();
          listener?.onEnd();
        } else if (status.playing) {
          hasBegun = true;
          listener?.onProgress(toMilliseconds(status.currentTime), toMilliseconds(status.duration));
          resolve();
        }
      });
      current = {
        player,
        release() {
          subscription.remove();
          // Settles a start that is still waiting, and has no effect once sound has begun.
          reject(new Error('The track was stopped before it began'));
          player.pause();
          player.remove();
        },
      };
      player.play();
    });
  },
  stop: async () => release(),
  pause: async () => current?.player.pause(),
  resume: async () => current?.player.play(),
  seek: async (positionMs) => current?.player.seekTo(positionMs / 1000),
  setListener(next) {
    listener = next;
  },
};

function release(): void {
  const released = current;
  current = null;
  released?.release();
}
