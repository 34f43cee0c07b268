import { advertisingIdModule } from '@/platform/device/advertisingIdModule';
import { logger } from '@/platform/diagnostics/logger';
import { runAfterInteractions } from '@/platform/lifecycle/afterInteractions';

let reading: Promise<string | null> | undefined;

/**
 * The device's advertising identifier, or null where there is none. Never rejects. Android holds up
 * the script thread while it reads: that happens once, when nothing moves.
 */
export function getAdvertisingId(): Promise<string | null> {
  reading ??= new Promise((resolve) => {
    runAfterInteractions(() => resolve(readAdvertisingId()));
  });
  return reading;
}

async function readAdvertisingId(): Promise<string | null> {
  logger.info('Advertising ID request start');
  if (!advertisingIdModule) {
    logger.info('Advertising ID module not available:', 'AdvertisingIdModule');
    return null;
  }
  try {
    const id = await advertisingIdModule.getAdvertisingId();
    logger.info('Advertising ID response', id);
    return id ?? null;
  } catch (error) {
    logger.info('Advertising ID error', error);
    return null;
  }
}
