/*
 * Asks what to do with unsaved changes when the author leaves the wizard or moves to another step.
 * The mode picks the wording and canSave picks the pair of buttons, and StudioConfirmSheet draws
 * the result.
 */
import type { StepLeftOut } from '@/screens/studio/draft/savePlan';
import type { ExitMode } from '../exit/ExitGuard';
import { StudioConfirmSheet } from './StudioConfirmSheet';

interface ExitConfirmSheetProps {
  visible: boolean;
  onClose: () => void;
  mode: ExitMode;
  canSave: boolean;
  /** The label of the step that is unsaved, if it is not the current one. */
  stepLeftBehind: string | null;
  /** What cannot be saved yet. */
  leftOut: readonly StepLeftOut[];
  isSaving: boolean;
  onSave: () => void;
  onProceed: () => void;
}

/**
 * Each loss text is joined straight onto a sentence, hence its leading space. Moving to another
 * step warns of no loss.
 */
const TEXTS = {
  exit: {
    loss: ' Leaving now will lose those changes.',
    withSave: {
      title: 'Save your changes?',
      save: { label: 'Save & leave', accessibilityLabel: 'Save and leave' },
      proceed: { label: 'Discard & leave', accessibilityLabel: 'Discard and leave' },
    },
    withoutSave: { title: 'Leave without saving?', proceed: 'Discard changes' },
  },
  stepMove: {
    loss: '',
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
  stepLeftBehind,
  leftOut,
  isSaving,
  onSave,
  onProceed,
}: ExitConfirmSheetProps) {
  const { loss, withSave, withoutSave } = TEXTS[mode];
  const step = stepLeftBehind ? `the ${stepLeftBehind} step` : 'this step';
  // One paragraph for each step left out, so two of them make a body of three paragraphs. The
  // wording follows canSave: either the rest is saved without that step, or the step is named as
  // what stands in the way.
  const obstacles = leftOut.map(({ label, reason }) =>
    canSave
      ? `Saving leaves out the ${label} step: ${reason}. It stays on this device.`
      : `The ${label} step can't be saved yet: ${reason}.`,
  );
  // Without a save to offer, going on takes the primary place and the second button merely closes
  // the sheet. Saving therefore counts as busy only with canSave, or these two buttons would be
  // held as well.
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
      body={[`You've edited ${step} but haven't saved it yet.${loss}`, ...obstacles].join('\n\n')}
      busy={canSave && isSaving}
    />
  );
}
