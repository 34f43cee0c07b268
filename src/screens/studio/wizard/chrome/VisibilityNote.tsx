import { PrivateIcon, PublicIcon } from '@/screens/studio/steps/preview/previewIcons';
import { useVisibilityOptions } from '@/screens/studio/steps/preview/visibilityOptions';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { palette } from '@/theme/palette';
import { FOOTER_BANNER_ICON_SIZE, FooterBanner } from './FooterBanner';

/** Says beside "Publish" who will see the story: the choice itself may be scrolled out of sight. */
export function VisibilityNote() {
  const visibility = useStudioDraftStore((draft) => draft.visibility);
  const chosen = useVisibilityOptions().find(({ value }) => value === visibility);
  if (!chosen) return null;

  const Icon = visibility === 'private' ? PrivateIcon : PublicIcon;
  return (
    <FooterBanner
      label={`${chosen.label}: ${chosen.subtitle}`}
      icon={<Icon size={FOOTER_BANNER_ICON_SIZE} color={palette.neutral[50]} />}
    />
  );
}
