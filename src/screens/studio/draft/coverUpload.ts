import { useStudioDraftStore } from '@/services/studio/draftStore';

/**
 * For a draft that is uploading its cover. Answers false if that did not arrive, which the author
 * has been shown, or if another draft has been opened meanwhile.
 */
export function coverUploaded(): Promise<boolean> {
  const { sessionId, banner } = useStudioDraftStore.getState();
  return new Promise((resolve) => {
    const stop = useStudioDraftStore.subscribe((draft) => {
      const isSameDraft = draft.sessionId === sessionId;
      if (isSameDraft && draft.isUploadingCover) return;
      stop();
      resolve(isSameDraft && draft.banner !== banner);
    });
  });
}
