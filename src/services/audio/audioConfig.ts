/*
 * Holds the format of voice recordings and the folders for audio files as constants, worked out
 * once when the module loads.
 */
import { files } from '@/platform/files/files';

export const RECORDING_PRESETS = {
  low: { sampleRate: 22_050, bitrate: 32_000 },
  medium: { sampleRate: 44_100, bitrate: 64_000 },
  high: { sampleRate: 44_100, bitrate: 128_000 },
} as const;

/**
 * At 64,000 bits a second, medium makes 8,000 bytes a second and 480,000 in 60 seconds. The size
 * figures below are written by hand and do not follow another preset.
 */
export const DEFAULT_PRESET = 'medium';

/** The format of a voice message. Durations are in seconds, sizes in bytes. */
export const AUDIO_CONFIG = {
  container: 'm4a',
  codec: 'aac',
  ...RECORDING_PRESETS[DEFAULT_PRESET],
  channels: 1,
  maxDuration: 60,
  minDuration: 3,
  maxRetries: 3,
  estimatedSizePerSecond: 8000,
  maxFileSize: 480_000,
} as const;

const cacheDir = files.cacheFolder ?? '';

export const AUDIO_PATHS = { cacheDir, tempRecordings: `${cacheDir}/voice_recordings` };
