import { type DeviceTier, TIER_CONFIGS } from '@/services/deviceTier';
import type { VideoBuffering } from './videoTypes';

/** How much of a video a device of this tier holds ready. */
export function tierBuffering(tier: DeviceTier): VideoBuffering {
  const { minBufferMs, maxBufferMs, bufferForPlaybackMs, cacheSize } = TIER_CONFIGS[tier];
  return {
    minBufferMs,
    maxBufferMs,
    bufferForPlaybackMs,
    bufferForPlaybackAfterRebufferMs: 1000,
    backBufferDurationMs: tier === 'low' ? 30_000 : 60_000,
    cacheSizeMB: cacheSize,
  };
}
