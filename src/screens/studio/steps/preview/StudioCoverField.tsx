/*
 * Puts the cover picker next to a preview of the story's card, under one label and above one
 * error. The picker gets its image from the caller, whereas the preview reads the banner from the
 * draft store, so the caller should pass that same banner.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { FieldLabel } from '@/screens/studio/fields/fieldTexts';
import { studioFieldStyles } from '@/screens/studio/fields/studioFieldStyles';
import type { StudioBanner } from '@/services/studio/draftFields';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { ImagePickerBox, PICKER_BOX_HEIGHT } from './ImagePickerBox';
import { StoryPreviewFrame } from './StoryPreviewFrame';

interface StudioCoverFieldProps {
  image: StudioBanner | null;
  onPress(): void;
  isBusy: boolean;
  errorMessage: string | null;
}

export function StudioCoverField({ image, onPress, isBusy, errorMessage }: StudioCoverFieldProps) {
  // The preview takes the picker box's height, so the two line up while the caption hangs below
  // the box alone. A null or empty message leaves out the alert altogether.
  return (
    <View style={studioFieldStyles.field}>
      <FieldLabel label="Cover Image" required />
      <View style={styles.row}>
        <ImagePickerBox
          image={image}
          onPress={onPress}
          isBusy={isBusy}
          caption="4:5 JPG/PNG/WEBP"
        />
        <StoryPreviewFrame height={PICKER_BOX_HEIGHT} />
      </View>
      {errorMessage ? (
        <Text role="alert" aria-live="polite" style={styles.error}>
          {errorMessage}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // The frame runs to the screen's edge, through the wizard's padding.
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spacing.md,
    marginRight: -spacing.md,
  },
  error: { ...typographyTokens.body4, color: theme.colors.errorText },
});
