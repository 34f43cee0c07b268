import { requireOptionalNativeModule } from 'expo';
import { logger } from '@/platform/diagnostics/logger';

interface ImageOrientationModule {
  normalize(uri: string): Promise<{ uri: string }>;
}

const log = logger.withPrefix('ImageCrop');

/** The picture with its rotation tag applied to the pixels; the same file where that cannot be done. */
export async function normalizeImageOrientation(uri: string): Promise<string> {
  const native = requireOptionalNativeModule<ImageOrientationModule>('ImageOrientationModule');
  if (!native) {
    log.warn('ImageOrientationModule is unavailable; leaving EXIF orientation in place');
    return uri;
  }
  try {
    return (await native.normalize(uri)).uri;
  } catch (error) {
    log.error('Could not bake EXIF orientation into the cropped file', error);
    return uri;
  }
}
