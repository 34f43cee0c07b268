/*
 * Lays out the studio's last form: cover, title, genre, target gender and visibility, with
 * deletion at the end. Values and setters come from the draft store, choices and placeholders from
 * the prerequisite data, and validation errors from the caller. Those errors pass through
 * errorFor, and the fields report back through markTouched when the author has dealt with them.
 * The cover takes a longer way, through an upload that puts the banner into the draft itself.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { useStudioPrerequisite } from '@/screens/studio/api/prerequisite';
import { useTouchedFieldErrors } from '@/screens/studio/draft/useTouchedFieldErrors';
import type { StepFormProps } from '@/screens/studio/draft/validation';
import { TargetGenderField } from '@/screens/studio/fields/optionFields';
import { SelectField } from '@/screens/studio/fields/SelectField';
import { StoryNameField } from '@/screens/studio/fields/StoryNameField';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { FontFamily, typographyTokens } from '@/theme/typography';
import { DeleteStoryAction } from './DeleteStoryAction';
import { StudioCoverField } from './StudioCoverField';
import { useThumbnailUpload } from './useThumbnailUpload';
import { VisibilityCards } from './VisibilityCards';

export function PreviewStep({ errors }: StepFormProps) {
  // One selector per value keeps the form from redrawing when an unrelated part of the draft
  // changes.
  const banner = useStudioDraftStore((draft) => draft.banner);
  const genre = useStudioDraftStore((draft) => draft.genre);
  const targetGender = useStudioDraftStore((draft) => draft.targetGender);
  const visibility = useStudioDraftStore((draft) => draft.visibility);
  const setGenre = useStudioDraftStore((draft) => draft.setGenre);
  const setTargetGender = useStudioDraftStore((draft) => draft.setTargetGender);
  const setVisibility = useStudioDraftStore((draft) => draft.setVisibility);
  const { genres, placeholders } = useStudioPrerequisite();
  const { errorFor, markTouched } = useTouchedFieldErrors(errors);
  const upload = useThumbnailUpload();

  // Calls pick at once, with nothing awaited before it, because the picker has to open within the
  // press. The banner is not set here: by the time pick answers true, the hook has given it to the
  // draft.
  async function pickCover() {
    // An author who leaves the picker without a cover has still visited the field, so it counts as
    // touched. After a success there is no need to mark it.
    if (!(await upload.pick())) markTouched('thumbnail');
  }

  // The genre goes into the draft before the field counts as touched, so the mark does not come
  // ahead of the value it is about.
  function pickGenre(picked: string) {
    setGenre(picked);
    markTouched('genre');
  }

  // The cover's error is held back while an upload runs, since the missing image may be about to
  // arrive. An empty genre is passed on as null, which stands for nothing selected. Visibility has
  // neither an error nor a touched mark.
  return (
    <View style={styles.form}>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          Final Preview <Text style={styles.ampersand}>&</Text> Publish
        </Text>
        <Text style={styles.subtitle}>
          Add your cover, pick a genre, and choose who can see this story.
        </Text>
      </View>
      <StudioCoverField
        image={banner}
        isBusy={upload.isBusy}
        errorMessage={upload.isBusy ? null : errorFor('thumbnail')}
        onPress={pickCover}
      />
      <StoryNameField
        label="Story Title"
        errorMessage={errorFor('story_title')}
        onBlur={() => markTouched('story_title')}
      />
      <SelectField
        label="Genre"
        required
        value={genre || null}
        options={genres}
        placeholder={placeholders.genre}
        errorMessage={errorFor('genre')}
        onSelect={pickGenre}
      />
      <TargetGenderField
        required
        value={targetGender}
        errorMessage={errorFor('target_gender')}
        onChange={setTargetGender}
        onTouched={() => markTouched('target_gender')}
      />
      <VisibilityCards value={visibility} onChange={setVisibility} />
      <DeleteStoryAction />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: spacing.lg, paddingBottom: spacing.md },
  heading: { gap: spacing.xs },
  title: { ...typographyTokens.heading1, color: palette.white },
  ampersand: { fontFamily: FontFamily.basierCircle.semiBold },
  subtitle: { ...typographyTokens.body3, color: palette.neutral[400] },
});
