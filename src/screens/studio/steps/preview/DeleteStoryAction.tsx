/*
 * Offers to delete the story being edited, with a confirmation in between. Pressing the button
 * only opens the dialog; confirming there starts the deletion, whose progress comes back as the
 * dialog's loading state.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { DeleteStoryConfirmModal } from '@/components/dialogs/DeleteStoryConfirmModal';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { useDeleteStory } from '@/navigation/ownStory/useDeleteStory';
import { M, S } from '@/platform/display/scaling';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { DEFAULT_CTA_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';

export function DeleteStoryAction() {
  // Each selector takes one value, so edits to other fields of the draft do not redraw the button.
  const botId = useStudioDraftStore((draft) => draft.botId);
  const slug = useStudioDraftStore((draft) => draft.slug);
  const isPublishing = useStudioDraftStore((draft) => draft.isPublishing);
  const { deleteStory, isDeleting } = useDeleteStory();
  const [isAsking, setIsAsking] = useState(false);
  // A draft without a botId has nothing to delete, so no button appears. The return has to stay
  // below the hooks, which React needs in the same order on every render, also when the id arrives
  // later.
  if (!botId) return null;

  // While the story is being published the button is disabled. Confirming leaves isAsking as it
  // is, so the dialog can show its loading state; it is onClose that resets it.
  return (
    <>
      <Pressable
        activeOpacity={0.8}
        disabled={isPublishing}
        onPress={() => setIsAsking(true)}
        style={styles.button}
      >
        <Icon name="delete-outline" size={S(20)} color={palette.primary[400]} />
        <Text style={styles.label}>Delete Story</Text>
      </Pressable>
      <DeleteStoryConfirmModal
        visible={isAsking}
        loading={isDeleting}
        onClose={() => setIsAsking(false)}
        onConfirm={() => void deleteStory([slug, botId])}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: DEFAULT_CTA_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: S(8),
    borderWidth: S(1),
    borderRadius: M(12),
    borderColor: '#7A1407',
  },
  label: { ...typographyTokens.body2Strong, color: palette.primary[400] },
});
