import { useEffect } from 'react';
import { useImagePickerCrop } from '@/components/imageCrop/useImagePickerCrop';
import { uploadStudioThumbnail } from '@/screens/studio/api/thumbnailUpload';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { showStudioErrorToastMessage } from '@/services/studio/studioToasts';

const draftNow = useStudioDraftStore.getState;

/**
 * Lets the author pick and crop a cover, uploads it and gives it to the draft, which knows of the
 * upload meanwhile. `pick` answers false when they gave up, when a failure has been shown, or when
 * another story was opened meanwhile. Call it within the press.
 */
export function useThumbnailUpload() {
  const picker = useImagePickerCrop('banner');
  const isUploading = useStudioDraftStore((draft) => draft.isUploadingCover);

  useEffect(() => {
    if (picker.error) showStudioErrorToastMessage(picker.error);
  }, [picker.error]);

  async function pick(): Promise<boolean> {
    const { isUploadingCover, sessionId, beginCoverUpload, endCoverUpload } = draftNow();
    if (isUploadingCover) return false;
    const cropped = await picker.pick('gallery');
    if (!cropped || sessionId !== draftNow().sessionId) return false;

    beginCoverUpload();
    const banner = await uploadStudioThumbnail(cropped.url);
    if (sessionId !== draftNow().sessionId) return false;
    endCoverUpload(banner);
    return banner !== null;
  }

  return { isBusy: isUploading || picker.isBusy, pick };
}
