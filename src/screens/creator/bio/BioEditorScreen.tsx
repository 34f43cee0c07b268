import { StyleSheet } from 'react-native';
import { Button } from '@/components/controls/Button';
import { ROOT_STACK_SCREENS } from '@/config/routeNames';
import { useScreenRecording } from '@/services/analytics/screenRecording';
import { palette } from '@/theme/palette';
import { FormScreen } from '../FormScreen';
import { BioInput } from './BioInput';
import { useBioEditor } from './useBioEditor';

const BIO_MAX_LENGTH = 150;

export function BioEditorScreen() {
  const { text, onChangeText, canSave, isSaving, save, goBack } = useBioEditor();
  useScreenRecording({ screenName: ROOT_STACK_SCREENS.BIO_EDITOR });

  return (
    <FormScreen
      title="Bio"
      onBack={goBack}
      footer={
        <Button
          title="Save"
          loading={isSaving}
          disabled={!canSave}
          disabledStyle={styles.disabled}
          disabledTextStyle={styles.disabledLabel}
          onPress={save}
        />
      }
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

const styles = StyleSheet.create({
  disabled: { opacity: 1, backgroundColor: palette.neutral[900] },
  disabledLabel: { color: palette.neutral[400] },
});
