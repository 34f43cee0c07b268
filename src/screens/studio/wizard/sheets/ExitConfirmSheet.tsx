import type { ExitMode } from '../exit/ExitGuard';
import { StudioConfirmSheet } from './StudioConfirmSheet';

interface ExitConfirmSheetProps {
  visible: boolean;
  onClose: () => void;
  mode: ExitMode;
  canSave: boolean;
  isSaving: boolean;
  onSave: () => void;
  onProceed: () => void;
}

const TEXTS = {
  exit: {
    body: "You've edited this step but haven't saved it yet. Leaving now will lose those changes.",
    withSave: {
      title: 'Save your changes?',
      save: { label: 'Save & leave', accessibilityLabel: 'Save and leave' },
      proceed: { label: 'Discard & leave', accessibilityLabel: 'Discard and leave' },
    },
    withoutSave: { title: 'Leave without saving?', proceed: 'Discard changes' },
  },
  stepMove: {
    body: "You've edited this step but haven't saved it yet.",
    withSave: {
      title: 'Save this step?',
      save: { label: 'Save & move on', accessibilityLabel: 'Save and move on' },
      proceed: { label: 'Move on anyway' },
    },
    withoutSave: { title: 'Move on without saving?', proceed: 'Move on anyway' },
  },
};

export function ExitConfirmSheet({
  visible,
  onClose,
  mode,
  canSave,
  isSaving,
  onSave,
  onProceed,
}: ExitConfirmSheetProps) {
  const { body, withSave, withoutSave } = TEXTS[mode];
  const choices = canSave
    ? {
        title: withSave.title,
        primary: { ...withSave.save, onPress: onSave },
        secondary: { ...withSave.proceed, onPress: onProceed },
      }
    : {
        title: withoutSave.title,
        primary: { label: withoutSave.proceed, onPress: onProceed },
        secondary: { label: 'Keep editing', onPress: onClose },
      };

  return (
    <StudioConfirmSheet
      {...choices}
      visible={visible}
      onClose={onClose}
      body={body}
      busy={canSave && isSaving}
    />
  );
}
