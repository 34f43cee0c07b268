/*
 * Chooses buffer sizes, a bit rate cap and a cache size for a tip video by device tier; low and
 * base share the capped profile, mid and high the uncapped one.
 */
import type { VideoLoading } from '@/components/video/videoTypes';
import { type DeviceTier, TIER_CONFIGS } from '@/services/deviceTier';

const CAPPED = {
  buffers: { minBufferMs: 3000, maxBufferMs: 8000, backBufferDurationMs: 5000 },
  maxBitRate: 1_200_000,
};

const UNCAPPED = {
  buffers: { minBufferMs: 5000, maxBufferMs: 15_000, backBufferDurationMs: 10_000 },
  maxBitRate: undefined,
};

const PROFILES = { low: CAPPED, base: CAPPED, mid: UNCAPPED, high: UNCAPPED };

/** Tips are short and often left unwatched, so they hold far less ready than other videos. */
export function tipVideoSettings(storedTier: DeviceTier | null): VideoLoading {
  // A device without a stored tier counts as mid, and so gets no bit rate cap.
  const tier = storedTier ?? 'mid';
  const { buffers, maxBitRate } = PROFILES[tier];
  return {
    maxBitRate,
    buffering: {
      ...buffers,
      bufferForPlaybackMs: 500,
      bufferForPlaybackAfterRebufferMs: 1000,
      cacheSizeMB: TIER_CONFIGS[tier].cacheSize,
    },
  };
}
