import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { asRecord } from '@/values/records';
import { optionalText } from '@/values/text';

export type PictureSource = 'gallery' | 'camera';

export interface PickerResponse {
  didCancel?: boolean;
  errorCode?: 'camera_unavailable' | 'permission' | 'others';
  errorMessage?: string;
  /** A picture that cannot be read has no size. */
  asset?: { uri?: string; width?: number; height?: number };
}

const ONE_PHOTO: ImagePickerOptions = {
  mediaTypes: ['images'],
  selectionLimit: 1,
  base64: false,
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
};

/** In a browser it opens only within the press that asks for it. */
export async function pickPhoto(source: PictureSource): Promise<PickerResponse> {
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  try {
    const { canceled, assets } = await launch(ONE_PHOTO);
    if (canceled) return { didCancel: true };
    return { asset: assets.find(isPhoto) };
  } catch (error) {
    return failureOf(error);
  }
}

/** A browser's file dialog also offers videos, and drawings, which need not have a size. */
function isPhoto({ type, mimeType }: ImagePickerAsset): boolean {
  return type !== 'video' && mimeType !== 'image/svg+xml';
}

export async function ensureAndroidCameraPermission(): Promise<boolean> {
  return (await requestCameraPermissionsAsync()).granted;
}

function failureOf(error: unknown): PickerResponse {
  const code = optionalText(asRecord(error).code);
  // Only a browser fails without a code: for a file that is no picture, in words for developers.
  if (!code) return { errorCode: 'others' };
  const errorMessage = error instanceof Error ? error.message : undefined;
  if (code.includes('PERMISSION')) return { errorCode: 'permission', errorMessage };
  const hasNoCamera = /CAMERA_UNAVAILABLE|MISSING_ACTIVITY/.test(code);
  return { errorCode: hasNoCamera ? 'camera_unavailable' : 'others', errorMessage };
}
