import type { Sound } from './soundPlayer';

export function loadSound(asset: string | number): Sound {
  const player = new Audio(String(asset));
  player.preload = 'none';
  return {
    play() {
      player.currentTime = 0;
      // A browser keeps a page silent until its user has touched it.
      player.play()?.catch(() => {});
    },
  };
}
