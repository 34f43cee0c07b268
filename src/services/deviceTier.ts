import { deviceInfo } from '@/platform/device/deviceInfo';
import { getItem, MMKV_KEYS, setItem } from '@/platform/storage/storage';

/** The device by its memory, from most to least. Costly work is scaled by it. */
export type DeviceTier = 'high' | 'mid' | 'base' | 'low';

export interface TierConfig {
  /** Videos after the current one that stay loaded. */
  maxPreloadCount: number;
  /** Megabytes. */
  cacheSize: number;
  /** Bits a second. */
  maxBitRate: number;
  /** Lines. */
  resolution: number;
  minBufferMs: number;
  maxBufferMs: number;
  bufferForPlaybackMs: number;
}

const SMALL_DEVICE: TierConfig = {
  maxPreloadCount: 1,
  cacheSize: 100,
  maxBitRate: 1_200_000,
  resolution: 480,
  minBufferMs: 30_000,
  maxBufferMs: 80_000,
  bufferForPlaybackMs: 500,
};

export const TIER_CONFIGS: Readonly<Record<DeviceTier, TierConfig>> = {
  high: {
    maxPreloadCount: 3,
    cacheSize: 200,
    maxBitRate: 3_000_000,
    resolution: 1080,
    minBufferMs: 50_000,
    maxBufferMs: 120_000,
    bufferForPlaybackMs: 500,
  },
  mid: {
    maxPreloadCount: 2,
    cacheSize: 150,
    maxBitRate: 2_000_000,
    resolution: 720,
    minBufferMs: 50_000,
    maxBufferMs: 120_000,
    bufferForPlaybackMs: 500,
  },
  base: SMALL_DEVICE,
  low: SMALL_DEVICE,
};

const BYTES_PER_GIB = 2 ** 30;

let detected: Promise<DeviceTier> | undefined;

/** Detects the tier once a run and stores it, so that the next start can read it at once. */
export function getDeviceTier(): Promise<DeviceTier> {
  detected ??= detectDeviceTier().then((tier) => {
    persistDeviceTier(tier);
    return tier;
  });
  return detected;
}

/** The tier that an earlier detection stored. */
export function getCachedDeviceTier(): DeviceTier | null {
  const stored = getItem(MMKV_KEYS.DEVICE_TIER);
  return stored && Object.hasOwn(TIER_CONFIGS, stored) ? (stored as DeviceTier) : null;
}

/** Never rejects: a device that does not tell its memory counts as an average one. */
export async function detectDeviceTier(): Promise<DeviceTier> {
  try {
    return toTier((await deviceInfo.getTotalMemoryBytes()) / BYTES_PER_GIB);
  } catch {
    return 'mid';
  }
}

export function persistDeviceTier(tier: DeviceTier): void {
  setItem(MMKV_KEYS.DEVICE_TIER, tier);
}

export function resetDeviceTierCache(): void {
  detected = undefined;
}

function toTier(gibibytes: number): DeviceTier {
  if (gibibytes >= 8) return 'high';
  if (gibibytes >= 4) return 'mid';
  return gibibytes >= 3 ? 'base' : 'low';
}
