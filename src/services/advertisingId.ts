import { advertisingIdModule } from '@/platform/device/advertisingIdModule';
import { logger } from '@/platform/diagnostics/logger';

/** The device's advertising identifier, or null where there is none. Never rejects. */
export async function getAdvertisingId(): Promise<string | null> {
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
