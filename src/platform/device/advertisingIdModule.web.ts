import type { AdvertisingIdModule } from './advertisingIdModule';

/** Browsers have no advertising identifier. */
export const advertisingIdModule: AdvertisingIdModule | undefined = undefined;
