/*
 * A multiline field that keeps its own text, with a note and a length counter beneath it. The text
 * hook supplies the starting text and reports changes to the parent, while the note and the
 * counter follow the hook's current text.
 */
import { StyleSheet, View } from 'react-native';
import { LengthCounter } from '@/components/fields/LengthCounter';
import { TextInput } from '@/components/fields/TextInput';
import { useUncontrolledText } from '@/components/fields/useUncontrolledText';
import { Text } from '@/components/text/Text';
import { forText, S } from '@/platform/display/scaling';
import { normalizeBio } from '@/services/creator/normalizeBio';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface BioInputProps {
  value: string;
  onChangeText: (text: string) => void;
  maxLength: number;
  placeholder: string;
  autoFocus?: boolean;
  editable?: boolean;
}

export function BioInput({ value, onChangeText, editable = true, ...input }: BioInputProps) {
  // The input is uncontrolled: `defaultValue` is read only when it mounts. A new `seed`, used as
  // its key, mounts it again and so brings in a new starting text.
  const field = useUncontrolledText(value, onChangeText);
  // Compared with the trimmed text, so spaces at the two ends alone do not call up the hint.
  const willBeTrimmed = normalizeBio(field.text) !== field.text.trim();

  return (
    <View>
      <TextInput
        {...input}
        key={field.seed}
        aria-label="Bio"
        multiline
        readOnly={!editable}
        defaultValue={field.initialText}
        ref={putCursorAtEnd}
        onChangeText={field.onChangeText}
        placeholderTextColor={palette.neutral[600]}
        style={styles.input}
      />
      <View style={styles.notes}>
        {willBeTrimmed && (
          <Text numberOfLines={1} style={[styles.note, styles.hint]}>
            Extra spaces and line breaks are trimmed
          </Text>
        )}
        <LengthCounter length={field.text.length} max={input.maxLength} style={styles.note} />
      </View>
    </View>
  );
}

/** A browser would begin before the text; phones begin at its end, and have no such method. */
function putCursorAtEnd(input: unknown): void {
  // React passes null when the input unmounts. This function stands at module level so that its
  // identity is stable; an inline ref would run again on each render and throw the cursor to the
  // end during typing.
  const area = input as Partial<HTMLTextAreaElement> | null;
  // A text of 12 characters gives the range 12 to 12, which is a cursor without a selection.
  const end = area?.value?.length ?? 0;
  area?.setSelectionRange?.(end, end);
}

/**
 * `hint` may shrink, so on a narrow screen the hint is cut short and the counter keeps its width.
 */
const styles = StyleSheet.create({
  input: {
    ...typographyTokens.para1,
    height: forText(S(160)),
    padding: S(14),
    borderRadius: S(12),
    ...NO_FOCUS_RING,
    textAlignVertical: 'top',
    color: palette.white,
    backgroundColor: palette.background,
  },
  notes: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: spacing.sm,
    marginTop: spacing.sm,
  },
  note: { ...typographyTokens.body3, color: palette.neutral[500] },
  hint: { flexShrink: 1 },
});
