import { useStudioPrerequisite } from '@/screens/studio/api/prerequisite';
import { useStudioDraftStore } from '@/services/studio/draftStore';

const FALLBACKS = {
  name: 'preview_name',
  shortDescription: 'preview_short_description',
  openingMessage: 'preview_opening_message',
  playGuide: 'play_guide',
} as const;

/** One text of the draft as a preview shows it; no other field redraws the caller. */
export function usePreviewText(field: keyof typeof FALLBACKS): string {
  const text = useStudioDraftStore((draft) => draft[field].trim());
  const { placeholders } = useStudioPrerequisite();
  return text || placeholders[FALLBACKS[field]];
}

/** What the drawn chat headers show of the story. */
export function usePreviewHeader() {
  const name = usePreviewText('name');
  const avatarUri = useStudioDraftStore((draft) => draft.banner?.url);
  return { name, avatarUri };
}
