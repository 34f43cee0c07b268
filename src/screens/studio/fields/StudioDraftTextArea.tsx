import { useStudioDraftStore } from '@/services/studio/draftStore';
import { StudioTextArea, type StudioTextAreaProps } from './StudioTextArea';

interface StudioDraftTextAreaProps extends Omit<StudioTextAreaProps, 'value'> {
  field: 'description' | 'prompt' | 'openingMessage' | 'playGuide' | 'shortDescription';
}

/** Reads its own field of the draft and no other, so that a key redraws one area only. */
export function StudioDraftTextArea({ field, ...props }: StudioDraftTextAreaProps) {
  const value = useStudioDraftStore((draft) => draft[field]);
  return <StudioTextArea {...props} value={value} />;
}
