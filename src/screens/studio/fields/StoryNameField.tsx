/*
 * Binds a required text input to the name in the studio draft. Typing goes through setName into
 * the store, and the new name comes back from there to fill the input and its counter. The limit
 * and the placeholder come from the prerequisite data, while the label, the notes and the blur
 * handling belong to the step that shows the field.
 */
import { View } from 'react-native';
import { InputField } from '@/components/fields/InputField';
import { LengthCounter } from '@/components/fields/LengthCounter';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { spacing } from '@/theme/theme';
import { useStudioPrerequisite } from '../api/prerequisite';
import { FieldLabel, FieldNotes } from './fieldTexts';
import { PLACEHOLDER_COLOR, studioFieldStyles as styles } from './studioFieldStyles';

interface StoryNameFieldProps {
  label: string;
  errorMessage: string | null;
  helperText?: string;
  onBlur: () => void;
}

/** The draft's name, which the first and the last step both ask for. */
export function StoryNameField({ label, errorMessage, helperText, onBlur }: StoryNameFieldProps) {
  // Selecting the name alone keeps changes to other parts of the draft from redrawing this field.
  const name = useStudioDraftStore((draft) => draft.name);
  const setName = useStudioDraftStore((draft) => draft.setName);
  const { limits, placeholders } = useStudioPrerequisite();
  // The same limit stops the input and is shown by the counter, so the two cannot disagree.
  const { max } = limits.story_title;

  return (
    <View style={styles.field}>
      <FieldLabel label={label} required />
      <InputField
        aria-label={label}
        value={name}
        onChangeText={setName}
        onBlur={onBlur}
        maxLength={max}
        autoComplete="off"
        placeholder={placeholders.story_title}
        placeholderTextColor={PLACEHOLDER_COLOR}
        inputContainerStyle={styles.inputContainer}
        focusedInputContainerStyle={styles.inputContainerFocused}
        inputStyle={styles.inputText}
        rightComponent={
          <LengthCounter
            length={name.length}
            max={max}
            style={[styles.counter, { marginLeft: spacing.sm }]}
          />
        }
      />
      <FieldNotes errorMessage={errorMessage} helperText={helperText} />
    </View>
  );
}
