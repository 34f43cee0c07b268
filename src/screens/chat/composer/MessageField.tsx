/*
 * Wraps the growing text input for the message bar, adding the send key, sizes that fit the bar
 * and focus on arrival. The text is held by the parent: edits go out through onChange and come
 * back as text. Heights are derived from the bar height and the line height, so one line fills the
 * bar exactly and more lines make it grow.
 */
import { type RefObject, useEffect, useRef } from 'react';
import type { TextInput, TextInputKeyPressEvent } from 'react-native';
import { useIsLayerOpen, useIsScreenShown } from '@/components/dialogs/useLayer';
import { fieldHabits } from '@/components/fields/fieldHabits';
import { GrowingTextInput } from '@/components/fields/GrowingTextInput';
import { forText, linesFor, S } from '@/platform/display/scaling';
import { MAX_INPUT_HEIGHT } from '@/theme/layout';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';
import { BAR_HEIGHT } from './barSizes';

const MAX_LENGTH = 400;
const LINE_HEIGHT = S(20);
/** Keeps text that scrolls away from the group's round edge. */
const INSET = S(4);
/**
 * The inset is taken off above and below here and given back as vertical margin in the style, so a
 * field of one line adds up to BAR_HEIGHT.
 */
const ONE_LINE = BAR_HEIGHT - 2 * INSET;

interface MessageFieldProps {
  ref: RefObject<TextInput | null>;
  text: string;
  placeholder: string;
  isGreyed: boolean;
  isEditable: boolean;
  onChange(text: string): void;
  onFocus(): void;
  onSendKey(): void;
}

/** As high as its text, up to about four lines. White space alone does not make it grow. */
export function MessageField({ ref, text, isGreyed, onSendKey, ...props }: MessageFieldProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  useFocusAtOnce(ref);
  const onKeyPress = (event: TextInputKeyPressEvent) => {
    if (!fieldHabits.isSendKey(event)) return;
    // Stops the key from also typing its line break into the field. Other keys have returned above
    // and keep their usual effect.
    event.preventDefault();
    onSendKey();
  };

  return (
    <GrowingTextInput
      ref={ref}
      testID="chat_message_input"
      aria-label="Message"
      value={text}
      placeholder={props.placeholder}
      placeholderTextColor={isGreyed ? colors.chatDisabled : colors.placeholderText}
      cursorColor={colors.primary}
      autoCapitalize="sentences"
      maxLength={MAX_LENGTH}
      readOnly={!props.isEditable}
      style={[
        styles.field,
        text.trim() === '' && styles.blank,
        text === '' && styles.empty,
        isGreyed && styles.greyed,
      ]}
      onChangeText={props.onChange}
      onFocus={props.onFocus}
      onKeyPress={onKeyPress}
    />
  );
}

/** A narration that plays above the chat keeps the keys until it ends. */
function useFocusAtOnce(field: RefObject<TextInput | null>): void {
  // A ref and not state, as changing it need not render. It starts false where fieldHabits does
  // not ask for typing at once, and the effect then never focuses.
  const isWaiting = useRef(fieldHabits.typesAtOnce);
  const isCovered = useIsLayerOpen();
  const isScreenShown = useIsScreenShown();
  useEffect(() => {
    // The effect runs again when a layer closes or the screen comes into view, so the focus is put
    // off, not lost. Clearing the flag afterwards makes it happen once: a layer that closes later
    // does not pull the focus back.
    if (!isWaiting.current || isCovered || !isScreenShown) return;
    isWaiting.current = false;
    field.current?.focus();
  }, [field, isCovered, isScreenShown]);
}

/**
 * The vertical padding is half of what ONE_LINE leaves beside the line height, which centres a
 * single line. The blank style caps the height at one line plus that padding, and must follow
 * field in the style array to override its maxHeight.
 */
const useStyles = themedStyles(({ colors, spacing }) => ({
  field: {
    ...typographyTokens.para1,
    ...fieldHabits.fieldStyle,
    flex: 1,
    minHeight: ONE_LINE,
    maxHeight: forText(S(MAX_INPUT_HEIGHT)) - 2 * INSET,
    marginVertical: INSET,
    marginRight: spacing.sm,
    paddingHorizontal: 0,
    paddingVertical: (ONE_LINE - LINE_HEIGHT) / 2,
    lineHeight: LINE_HEIGHT,
    textAlignVertical: 'center',
    color: colors.text,
  },
  blank: { maxHeight: linesFor(1) * forText(LINE_HEIGHT) + ONE_LINE - LINE_HEIGHT },
  empty: fieldHabits.emptyFieldStyle,
  greyed: { color: colors.chatDisabled },
}));
