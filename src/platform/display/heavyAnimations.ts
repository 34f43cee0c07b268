import * as Device from 'expo-device';

const BYTES_PER_GIB = 2 ** 30;

/** Endless and elaborate animations are for devices with memory to spare, or of unknown size. */
export const CHAT_ANIMATIONS_ENABLED =
  !Device.totalMemory || Device.totalMemory / BYTES_PER_GIB >= 4;

export const HEAVY_ANIMATIONS_ENABLED = CHAT_ANIMATIONS_ENABLED;
