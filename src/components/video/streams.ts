import type { VideoLoading } from './videoTypes';

export interface Variant {
  bitrate: number;
  width: number;
  height: number;
}

export function isStream(url: string): boolean {
  return /^[^?#]*\.m3u8($|[?#])/i.test(url);
}

/** The index of the best variant within the limits, else of the first. They come from poor to rich. */
export function bestVariant(
  variants: readonly Variant[],
  { maxBitRate = Infinity, maxResolution = Infinity }: VideoLoading,
): number {
  const best = variants.findLastIndex(
    ({ bitrate, width, height }) =>
      bitrate <= maxBitRate && Math.min(width, height) <= maxResolution,
  );
  return Math.max(best, 0);
}
