/*
 * Wraps a growing text input in a bordered box with a counter below it. The text belongs to the
 * caller, who gets every edit through onChangeText and passes the new value back. The box itself
 * remembers just whether it has the focus, which colours its border.
 */
import { type Ref, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { holdsDialogFocus } from '@/components/dialogs/holdsDialogFocus';
import { FOCUS_BORDER_COLOR } from '@/components/fields/focusBorder';
import { GrowingTextInput } from '@/components/fields/GrowingTextInput';
import { LengthCounter } from '@/components/fields/LengthCounter';
import { S, V } from '@/platform/display/scaling';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';

export interface CountedFieldProps {
  /**
   * Travels with the other input props to the text input, so that the owner can focus and blur it.
   */
  ref?: Ref<TextInput>;
  value: string;
  onChangeText: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  placeholder: string;
  /**
   * Goes to the input as well as to the counter. The counter is given the string's length, in
   * which an emoji such as a thumbs-up counts as two.
   */
  maxLength: number;
  minHeight: number;
  testID: string;
}

/** A box for some lines of text, which tells how much of its room is used. */
export function CountedField({ minHeight, onFocus, onBlur, ...input }: CountedFieldProps) {
  const styles = useStyles();
  const { mode, colors } = useTheme();
  const [hasFocus, setHasFocus] = useState(false);

  return (
    <View style={[styles.box, hasFocus && styles.focused]}>
      <GrowingTextInput
        {...input}
        {...holdsDialogFocus}
        aria-label={input.placeholder}
        keyboardAppearance={mode}
        cursorColor={colors.text}
        placeholderTextColor={colors.textSecondary}
        textAlignVertical="top"
        onFocus={() => {
          // The box needs the event for its border and the caller may want it too, so both are
          // served here; the blur below does the same.
          setHasFocus(true);
          onFocus?.();
        }}
        onBlur={() => {
          setHasFocus(false);
          onBlur?.();
        }}
        style={[styles.input, { minHeight }]}
      />
      <LengthCounter length={input.value.length} max={input.maxLength} style={styles.counter} />
    </View>
  );
}

/**
 * The border is as wide with the focus as without, so nothing shifts when its colour changes. The
 * input stops growing at V(120).
 */
const useStyles = themedStyles(({ mode, colors }) => ({
  box: {
    gap: S(4),
    padding: S(12),
    paddingBottom: S(8),
    borderWidth: 1.5,
    borderColor: mode === 'light' ? colors.border : palette.neutral[900],
    borderRadius: S(12),
    backgroundColor: colors.cardBackground,
  },
  focused: { borderColor: FOCUS_BORDER_COLOR },
  input: {
    ...typographyTokens.para2,
    maxHeight: V(120),
    padding: 0,
    color: colors.text,
    ...NO_FOCUS_RING,
  },
  counter: { ...typographyTokens.body3, alignSelf: 'flex-end', color: colors.textSecondary },
}));
