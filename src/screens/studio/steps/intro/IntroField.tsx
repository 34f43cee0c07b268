/*
 * Describes the three intro texts in one table and draws any of them as a text area with its
 * preview below. The table joins the name in the draft to the key used for limits, placeholders
 * and errors, and to the action that stores an edit. While generation runs, the fields that it
 * writes are locked and covered, and the play guide stays open for typing.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStudioPrerequisite } from '@/screens/studio/api/prerequisite';
import type { StudioFieldKey } from '@/screens/studio/draft/validation';
import { StudioDraftTextArea } from '@/screens/studio/fields/StudioDraftTextArea';
import { GeneratingOverlay } from '@/screens/studio/generation/GeneratingOverlay';
import type { AlignedField } from '@/screens/studio/wizard/scroll/useAlignFieldsToTop';
import { useStudioDraftStore } from '@/services/studio/draftStore';
import { spacing } from '@/theme/theme';
import { IntroPreviewFrame } from './previews/IntroPreviewFrame';
import { IntroPreviewRow } from './previews/IntroPreviewRow';
import { INTRO_PREVIEW_ROW_ASPECT } from './previews/previewGeometry';

/**
 * A snapshot taken when the module loads. That is enough for the edit actions, but a text read
 * from it would be out of date, so only actions are taken.
 */
const draft = useStudioDraftStore.getState();

/**
 * The order here is the order on the screen, because the intro step maps over this list.
 */
export const INTRO_FIELD_NAMES = ['shortDescription', 'openingMessage', 'playGuide'] as const;

/** A field with an `overlayIndex` is one that generation writes. */
export const INTRO_FIELDS = {
  shortDescription: {
    key: 'short_description',
    label: 'Short description',
    required: true,
    variant: 'short-description',
    overlayIndex: 0,
    edit: draft.editShortDescription,
  },
  openingMessage: {
    key: 'opening_message',
    label: 'Opening message',
    required: true,
    variant: 'opening',
    overlayIndex: 1,
    edit: draft.editOpeningMessage,
  },
  playGuide: {
    key: 'play_guide',
    label: 'Play guide',
    required: false,
    variant: 'play-guide',
    overlayIndex: null,
    edit: draft.editPlayGuide,
  },
} as const;

interface IntroFieldProps {
  name: keyof typeof INTRO_FIELDS;
  alignment: AlignedField;
  isGenerating: boolean;
  errorMessage: string | null;
  /**
   * Receives the field's key, so the parent can hand the same function to all fields. A new
   * closure for each render would make the memo useless.
   */
  onLeave: (key: StudioFieldKey) => void;
}

/** A text of the intro with its preview: the block that the wizard scrolls into view. */
export const IntroField = memo(function IntroField({
  name,
  alignment: { blockRef, onFocus, onPressIn, onBlur },
  isGenerating,
  errorMessage,
  onLeave,
}: IntroFieldProps) {
  const { limits, placeholders } = useStudioPrerequisite();
  // Two names are at work: shortDescription finds the text in the draft, and short_description
  // finds its limit, placeholder and error.
  const { key, label, required, variant, overlayIndex, edit } = INTRO_FIELDS[name];
  // Compared with null because the index of the short description is 0, which a plain truth test
  // would take for a field that is not generated.
  const isGenerated = overlayIndex !== null;

  return (
    <View ref={blockRef} collapsable={false} style={styles.block}>
      <StudioDraftTextArea
        field={name}
        label={label}
        required={required}
        showCounter
        minHeight={55}
        placeholder={placeholders[key]}
        maxLength={limits[key].max}
        editable={!(isGenerated && isGenerating)}
        errorMessage={errorMessage}
        fieldOverlay={
          isGenerated && <GeneratingOverlay visible={isGenerating} index={overlayIndex} />
        }
        onChangeText={edit}
        onFocus={onFocus}
        onPressIn={onPressIn}
        onBlur={() => {
          onBlur();
          // The error can show only after the field has been left, so the key is reported on blur
          // and not on each change.
          onLeave(key);
        }}
      />
      <IntroPreviewRow aspectRatio={INTRO_PREVIEW_ROW_ASPECT[variant]}>
        <IntroPreviewFrame variant={variant} />
      </IntroPreviewRow>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { gap: spacing.sm },
});
