/*
 * Asks before generated text replaces what the author has written. Keeping the text is the same as
 * closing the sheet, so onConfirm is the one way to the overwrite.
 */
import { StudioConfirmSheet } from './StudioConfirmSheet';

interface OverwriteConfirmSheetProps {
  visible: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

export function OverwriteConfirmSheet({ visible, onClose, onConfirm }: OverwriteConfirmSheetProps) {
  return (
    <StudioConfirmSheet
      visible={visible}
      onClose={onClose}
      title="Overwrite your draft?"
      body="You've already written something here. Generating will replace it this can't be undone."
      primary={{
        label: 'Generate & overwrite',
        accessibilityLabel: 'Generate and overwrite',
        onPress: onConfirm,
      }}
      secondary={{ label: 'Keep what I wrote', onPress: onClose }}
    />
  );
}
