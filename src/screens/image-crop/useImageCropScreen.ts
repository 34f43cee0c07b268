/*
 * Runs one crop request from its arrival to its answer. Saving clamps the rectangle, crops the
 * file, sets its orientation right and answers with the path; leaving, by the header or by the
 * back press, answers with null. Both go through finish, which also navigates back. A failed crop
 * leaves the request open, so the user can try again.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import {
  type CropKind,
  clearCropRequest,
  resolveCropRequest,
  selectCropRequest,
  useImageCropStore,
} from '@/components/imageCrop/cropRequests';
import { safeGoBack } from '@/components/lifecycle/safeNavigation';
import { logger } from '@/platform/diagnostics/logger';
import type { CropRect, Size } from '@/platform/images/imageEdit';
import { cropImage } from '@/platform/images/imageEditor';
import { normalizeImageOrientation } from '@/platform/images/imageOrientation';
import { onBackPress } from '@/platform/input/backPress';
import { clampCropRect, toImageEditorOptions } from './cropMath';

const log = logger.withPrefix('ImageCrop');

/** Answers the request exactly once: the first of saving, leaving and unmounting wins. */
export function useImageCropScreen(requestId: number) {
  const navigation = useNavigation();
  const request = useImageCropStore(selectCropRequest(requestId));
  const [isSaving, setIsSaving] = useState(false);
  const [error, setError] = useState<string | null>(null);
  // The state changes only with the next render, so a second tap before it would still read false
  // there; the ref stops it at once.
  const isSavingRef = useRef(false);
  const isSettledRef = useRef(false);

  const finish = (path: string | null) => {
    if (isSettledRef.current) return;
    // Set before the answer, because clearing the request renders this hook without one, and the
    // effect below would take that for a missing request.
    isSettledRef.current = true;
    answer(requestId, path);
    safeGoBack(navigation);
  };
  const leave = () => finish(null);

  useEffect(
    () => () => {
      // A crop that ends after the unmount finds this flag set, and finish neither answers nor
      // navigates.
      isSettledRef.current = true;
      answer(requestId, null);
    },
    [requestId],
  );

  // Has no dependency list and so looks after every render: a screen opened for an id without a
  // request leaves at once.
  useEffect(() => {
    if (request || isSettledRef.current) return;
    log.warn(`No armed request for id ${requestId}; leaving the crop screen`);
    leave();
  });

  useFocusEffect(() =>
    onBackPress(() => {
      leave();
      return true;
    }),
  );

  const save = async (rect: CropRect | undefined) => {
    if (!request || !rect || isSavingRef.current) return;
    isSavingRef.current = true;
    setIsSaving(true);
    setError(null);
    // The failure handler is the second argument of then, not a catch, so an error thrown in
    // finish is not reported as a failed crop.
    await cropImageFile(request.uri, rect, request, request.kind).then(finish, (failure) => {
      log.error(`Crop failed for ${request.kind}`, failure);
      setError('Could not save that crop. Please try again.');
    });
    isSavingRef.current = false;
    setIsSaving(false);
  };

  return { request, isSaving, error, save, leave };
}

function answer(requestId: number, path: string | null): void {
  resolveCropRequest(requestId, path);
  clearCropRequest(requestId);
}

async function cropImageFile(uri: string, rect: CropRect, imageSize: Size, kind: CropKind) {
  const options = toImageEditorOptions(clampCropRect(rect, imageSize), kind);
  return normalizeImageOrientation(await cropImage(uri, options));
}
