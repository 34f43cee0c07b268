import { useEffect, useRef, useState } from 'react';
import { useImagePickerCrop } from '@/components/imageCrop/useImagePickerCrop';
import { uploadStudioThumbnail } from '@/screens/studio/api/thumbnailUpload';
import type { StudioBanner } from '@/services/studio/draftFields';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { showStudioErrorToastMessage } from '@/services/studio/studioToasts';

const openSession = () => useStudioDraftStore.getState().sessionId;

/**
 * Lets the author pick and crop a cover, and uploads it. `pick` answers null when they gave up, when
 * a failure has been shown, or when another story was opened meanwhile. Call it within the press.
 */
export function useThumbnailUpload() {
  const picker = useImagePickerCrop('banner');
  const isUploadingRef = useRef(false);
  const [isUploading, setIsUploading] = useState(false);

  useEffect(() => {
    if (picker.error) showStudioErrorToastMessage(picker.error);
  }, [picker.error]);

  async function pick(): Promise<StudioBanner | null> {
    if (isUploadingRef.current) return null;
    const session = openSession();
    const cropped = await picker.pick('gallery');
    if (!cropped || session !== openSession()) return null;

    isUploadingRef.current = true;
    setIsUploading(true);
    const key = await uploadStudioThumbnail(cropped.url);
    isUploadingRef.current = false;
    setIsUploading(false);
    return key !== null && session === openSession() ? { key, url: cropped.url } : null;
  }

  return { isBusy: isUploading || picker.isBusy, pick };
}
