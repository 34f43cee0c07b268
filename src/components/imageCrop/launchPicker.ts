import { logger } from '@/platform/diagnostics/logger';
import { type PictureSource, pickPhoto } from '@/platform/images/imagePicker';

export const GENERIC_PICKER_FAILURE = 'Could not add that image';

export type PickerResult =
  | { status: 'cancelled' }
  | { status: 'failed'; message: string }
  | { status: 'picked'; asset: { uri: string; width: number; height: number } };

const log = logger.withPrefix('ImageCrop');

export async function launchPicker(source: PictureSource): Promise<PickerResult> {
  const { didCancel, errorCode, errorMessage, asset } = await pickPhoto(source);
  if (didCancel) return { status: 'cancelled' };
  if (errorCode) {
    log.error(`Picker failed (${source})`, errorCode, errorMessage);
    return { status: 'failed', message: pickerErrorMessage(errorCode, source, errorMessage) };
  }
  const { uri, width, height } = asset ?? {};
  if (uri && width && height) return { status: 'picked', asset: { uri, width, height } };
  log.error(`Picker returned an unusable asset (${source})`, asset);
  return { status: 'failed', message: GENERIC_PICKER_FAILURE };
}

export function pickerErrorMessage(
  code: string,
  source: PictureSource,
  fallback?: string | null,
): string {
  if (code === 'camera_unavailable') return 'No camera is available on this device.';
  if (code !== 'permission') return fallback ?? GENERIC_PICKER_FAILURE;
  return source === 'camera'
    ? 'Camera access is off. Enable it in Settings to take a photo.'
    : 'Photo access is off. Enable it in Settings to choose a photo.';
}
