/*
 * Sets the wording, icon and colour of ConfirmationModal for deleting a story, and hands
 * visibility, progress and both handlers through. The deletion itself is up to the caller.
 */
import { Icon } from '@/components/icons/Icon';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { ConfirmationModal } from './ConfirmationModal';

interface DeleteStoryConfirmModalProps {
  visible: boolean;
  onClose: () => void;
  onConfirm: () => void;
  /** The deletion is running, and nothing closes the card. */
  loading: boolean;
}

export function DeleteStoryConfirmModal(props: DeleteStoryConfirmModalProps) {
  // The icon's white lasts only in dark mode, since the card recolours it in light mode.
  return (
    <ConfirmationModal
      {...props}
      showsToasts
      title="Are you sure?"
      message="Delete this story? It will be removed from the app."
      confirmText="Delete"
      confirmButtonColor={palette.error[500]}
      icon={<Icon name="delete-outline" size={S(24)} color={palette.white} />}
    />
  );
}
