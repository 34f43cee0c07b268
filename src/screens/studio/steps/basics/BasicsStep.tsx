/*
 * Shows the first facts of a story as a form: name, description, language and target gender.
 * Values and setters come from the draft store, while limits, placeholders and gender options come
 * from the studio's prerequisites. Edits go straight to the store, and the errors passed in are
 * shown through errorFor once the fields have been marked as touched.
 */
import { View } from 'react-native';
import { useStudioPrerequisite } from '@/screens/studio/api/prerequisite';
import { useTouchedFieldErrors } from '@/screens/studio/draft/useTouchedFieldErrors';
import type { StepFormProps } from '@/screens/studio/draft/validation';
import { LanguageField, TargetGenderField } from '@/screens/studio/fields/optionFields';
import { StoryNameField } from '@/screens/studio/fields/StoryNameField';
import { StudioDraftTextArea } from '@/screens/studio/fields/StudioDraftTextArea';
import { getSelectMenuRevealTail } from '@/screens/studio/fields/useSelectMenuReveal';
import { AlignmentSpacer } from '@/screens/studio/wizard/scroll/AlignmentSpacer';
import { useAlignFieldsToTop } from '@/screens/studio/wizard/scroll/useAlignFieldsToTop';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { spacing } from '@/theme/theme';

export function BasicsStep({ errors }: StepFormProps) {
  // Language and gender are handed to their fields as values. The description's text is not read
  // here; its text area gets only the field's name and the setter, so the step does not need to
  // follow each keystroke.
  const language = useStudioDraftStore((draft) => draft.language);
  const targetGender = useStudioDraftStore((draft) => draft.targetGender);
  const setDescription = useStudioDraftStore((draft) => draft.setDescription);
  const setLanguage = useStudioDraftStore((draft) => draft.setLanguage);
  const setTargetGender = useStudioDraftStore((draft) => draft.setTargetGender);
  const { limits, placeholders, targetGenderOptions } = useStudioPrerequisite();
  const { errorFor, markTouched } = useTouchedFieldErrors(errors);
  // Only the description takes part in the alignment, so its wrapping view needs the blockRef and
  // its input needs the three handlers. The spacer that uses the returned height must stay last in
  // the column.
  const { fields, spacerHeight } = useAlignFieldsToTop(['description'], spacing.sm, 'minimal');
  // Two names are in use for this text: the draft and the alignment say description, while limits,
  // placeholders and errors say story_description.
  const { blockRef, onFocus, onPressIn, onBlur } = fields.description;

  // The page must be able to scroll the last field's open menu into view.
  const paddingBottom = getSelectMenuRevealTail(targetGenderOptions.length);

  return (
    <View style={{ gap: spacing.lg, paddingBottom }}>
      <StoryNameField
        label="Story name"
        helperText="You can change it later on the final preview step."
        errorMessage={errorFor('story_title')}
        onBlur={() => markTouched('story_title')}
      />
      <View ref={blockRef} collapsable={false}>
        <StudioDraftTextArea
          field="description"
          label="Story Description"
          required
          showCounter
          minHeight={72}
          maxLength={limits.story_description.max}
          placeholder={placeholders.story_description}
          errorMessage={errorFor('story_description')}
          onChangeText={setDescription}
          onFocus={onFocus}
          onPressIn={onPressIn}
          onBlur={() => {
            // The input has one blur handler, so both jobs run here: the alignment learns that the
            // focus has gone, and the error may now appear.
            onBlur();
            markTouched('story_description');
          }}
        />
      </View>
      <LanguageField
        required
        value={language}
        errorMessage={errorFor('language')}
        onChange={setLanguage}
        onTouched={() => markTouched('language')}
      />
      <TargetGenderField
        required
        value={targetGender}
        errorMessage={errorFor('target_gender')}
        onChange={setTargetGender}
        onTouched={() => markTouched('target_gender')}
      />
      <AlignmentSpacer height={spacerHeight} />
    </View>
  );
}
