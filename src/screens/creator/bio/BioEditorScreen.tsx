/*
 * Joins the bio editor's state to the shared form frame: the hook supplies text and actions, and
 * the save button and the input are switched by them.
 */
import { WideButton } from '@/components/controls/WideButton';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { useScreenRecording } from '@/services/analytics/screenRecording';
import { FormScreen } from '../FormScreen';
import { BioInput } from './BioInput';
import { useBioEditor } from './useBioEditor';

/**
 * Counts the text as typed, before any trimming.
 */
const BIO_MAX_LENGTH = 150;

export function BioEditorScreen() {
  const { text, onChangeText, canSave, isSaving, save, goBack } = useBioEditor();
  useScreenRecording({ screenName: ROOT_STACK_SCREENS.BIO_EDITOR });

  // The input is locked while saving, so the text on screen stays the one that was sent.
  return (
    <FormScreen
      title="Bio"
      onBack={goBack}
      footer={<WideButton title="Save" loading={isSaving} disabled={!canSave} onPress={save} />}
    >
      <BioInput
        value={text}
        onChangeText={onChangeText}
        maxLength={BIO_MAX_LENGTH}
        placeholder="E.g. I'll Post stories everyday, & Character update every weekend."
        autoFocus
        editable={!isSaving}
      />
    </FormScreen>
  );
}
