import { createAudioPlayer } from 'expo-audio';

export interface Sound {
  /** Starts from the beginning, also while it still sounds. Never throws. */
  play(): void;
}

/** A short sound of the app, ready to play at once. */
export function loadSound(asset: string | number): Sound {
  const player = createAudioPlayer(asset);
  return {
    play() {
      player
        .seekTo(0)
        .then(() => player.play())
        .catch(() => {});
    },
  };
}
