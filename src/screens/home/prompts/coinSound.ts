/*
 * Loads the coin sound once, on import, and plays it on request.
 */
import coinSound from '@/assets/sounds/coin.wav';
import { loadSound } from '@/platform/audio/soundPlayer';

const sound = loadSound(coinSound);

export function playCoinSound(): void {
  sound.play();
}
