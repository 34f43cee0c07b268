/** Levels from -40 dB to under -10 dB that depend on the seed alone, on every device. */
export function generateWaveformPattern(seed: string, count = 40): number[] {
  let state = 0;
  for (let at = 0; at < seed.length; at += 1) {
    state = (state * 31 + seed.charCodeAt(at)) % 2_147_483_647;
  }
  return Array.from({ length: count }, () => {
    state = (state * 9301 + 49_297) % 233_280;
    return -40 + (state / 233_280) * 30;
  });
}
