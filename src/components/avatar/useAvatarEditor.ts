/*
 * Lets the user pick and crop a picture, uploads it and gives back the new avatar's address.
 * useAvatarUpload does the work for whichever source it is given, and useAvatarEditor binds it to
 * the gallery and tells its owner of a success.
 */
import { useEffect, useRef, useState } from 'react';
import { useImagePickerCrop } from '@/components/imageCrop/useImagePickerCrop';
import type { PictureSource } from '@/platform/images/imagePicker';
import { emitShortToast } from '@/services/appEvents';
import { uploadAvatar } from '@/services/creator/uploadAvatar';
import { accountScope } from '@/services/session/accountScope';

/** Replaces the user's avatar with a photo of their gallery. Failures show as a toast. */
export function useAvatarEditor(onUploaded?: (avatar: string) => void) {
  const { isUploading, upload } = useAvatarUpload();

  const openPicker = async () => {
    const avatar = await upload('gallery');
    if (avatar) onUploaded?.(avatar);
  };

  return { isUploading, openPicker };
}

/** `upload` answers the new avatar's address, or null when nothing was changed. */
export function useAvatarUpload() {
  const { isBusy, error, pick } = useImagePickerCrop('avatar');
  const [isSending, setIsSending] = useState(false);
  // Read by the guard in upload, where the state could still be the value of an older render.
  const isSendingRef = useRef(false);

  useEffect(() => {
    if (error) emitShortToast(error);
  }, [error]);

  const markSending = (value: boolean) => {
    isSendingRef.current = value;
    setIsSending(value);
  };

  const upload = async (source: PictureSource): Promise<string | null> => {
    if (isSendingRef.current) return null;
    // Taken before the picker opens, so the upload gets the account scope in which the user began.
    const account = accountScope();
    const picked = await pick(source);
    if (!picked) return null;
    markSending(true);
    const avatar = await uploadAvatar(picked.url, account);
    markSending(false);
    return avatar;
  };

  return { isUploading: isSending || isBusy, upload };
}
