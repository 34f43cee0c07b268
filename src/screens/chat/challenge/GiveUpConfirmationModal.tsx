/*
 * Asks the user to confirm giving up, quoting the messages used and the score so far. It keeps no
 * state: the owner decides through `visible` whether it shows, and does the giving up in
 * `onConfirm`.
 */
import { ConfirmationModal } from '@/components/dialogs/ConfirmationModal';
import { Icon } from '@/components/icons/Icon';
import { S } from '@/platform/display/scaling';
import { useTheme } from '@/theme/ThemeProvider';

interface GiveUpConfirmationModalProps {
  visible: boolean;
  onDismiss: () => void;
  onConfirm: () => void;
  /**
   * The counts only fill the question's text, and a missing one reads as 0.
   */
  messageCount?: number;
  score?: number;
}

export function GiveUpConfirmationModal({
  visible,
  onDismiss,
  onConfirm,
  messageCount = 0,
  score = 0,
}: GiveUpConfirmationModalProps) {
  const { colors } = useTheme();
  return (
    <ConfirmationModal
      visible={visible}
      title="Give up?"
      message={`Are you sure? You want to Give up, You've used ${messageCount} Messages and scored ${score} point.`}
      confirmText="Yes, Give Up"
      cancelText="Keep Going"
      confirmButtonColor={colors.error}
      icon={<Icon name="flag-outline" size={S(18)} color={colors.text} />}
      onClose={onDismiss}
      onConfirm={onConfirm}
    />
  );
}
