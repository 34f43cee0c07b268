import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { type Navigator, safeNavigate } from '@/components/lifecycle/safeNavigation';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { logger } from '@/platform/diagnostics/logger';
import { ensureAndroidCameraPermission, type PictureSource } from '@/platform/images/imagePicker';
import {
  armCropRequest,
  type CropKind,
  clearCropRequest,
  registerCropResolver,
  resolveCropRequest,
} from './cropRequests';
import { preloadCropScreen } from './cropScreenCode';
import { GENERIC_PICKER_FAILURE, launchPicker, pickerErrorMessage } from './launchPicker';

/** Both are the path of the cropped JPEG. */
export interface PickResult {
  key: string;
  url: string;
}

/** Neither, when the user gave up. */
interface Outcome {
  path?: string | null;
  error?: string;
}

interface Navigation extends Navigator {
  addListener(event: 'focus', listener: () => void): () => void;
}

const log = logger.withPrefix('ImageCrop');

/**
 * Lets the user pick a photo and crop it to the kind's shape. `pick` never fails: it answers null,
 * and leaves in `error` what the caller should show. Call it within the press.
 */
export function useImagePickerCrop(kind: CropKind) {
  const navigation = useNavigation();
  const isRunningRef = useRef(false);
  const [isBusy, setIsBusy] = useState(false);
  const [error, setError] = useState<string | null>(null);

  const pick = async (source: PictureSource = 'gallery'): Promise<PickResult | null> => {
    if (isRunningRef.current) return null;
    isRunningRef.current = true;
    setIsBusy(true);
    setError(null);

    const outcome = await pickAndCrop(navigation, kind, source);
    isRunningRef.current = false;
    setIsBusy(false);
    setError(outcome.error ?? null);
    return outcome.path ? { key: outcome.path, url: outcome.path } : null;
  };

  return { isBusy, error, pick };
}

async function pickAndCrop(
  navigation: Navigation,
  kind: CropKind,
  source: PictureSource,
): Promise<Outcome> {
  try {
    if (source === 'camera' && !(await ensureAndroidCameraPermission())) {
      return { error: pickerErrorMessage('permission', source) };
    }
    preloadCropScreen();
    const picked = await launchPicker(source);
    if (picked.status === 'cancelled') return {};
    if (picked.status === 'failed') return { error: picked.message };
    const requestId = armCropRequest({ ...picked.asset, kind, title: 'Crop Image' });
    return await requestCropScreen(navigation, requestId);
  } catch (error) {
    log.error(`Image ${kind} ${source} pick/crop failed`, error);
    return { error: GENERIC_PICKER_FAILURE };
  }
}

async function requestCropScreen(navigation: Navigation, requestId: number): Promise<Outcome> {
  const giveUp = () => {
    resolveCropRequest(requestId, null);
    clearCropRequest(requestId);
  };
  // Before navigating, so that a screen which answers at once is heard.
  const answer = new Promise<string | null>((resolve) => registerCropResolver(requestId, resolve));
  if (!safeNavigate(navigation, ROOT_STACK_SCREENS.IMAGE_CROP, { requestId })) {
    giveUp();
    return { error: 'Could not open the crop screen' };
  }
  // A crop screen that was left before its code had come answers nothing.
  const stopWaiting = navigation.addListener('focus', giveUp);
  const path = await answer;
  stopWaiting();
  return { path };
}
