/*
 * Draws a text field in a box, with an optional label above, parts to either side and an error
 * below. The only state it keeps is whether it is focused; the text belongs to the caller or the
 * input. Focus and blur pass through its own handlers, which update the border and then tell the
 * caller. Props it does not name go on to the input, but `fieldHabits` and `useShorteningNotice`
 * have the last word on the return key and on text changes.
 */
import { type ReactNode, type Ref, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
// Keeps working inside views that handle gestures.
import { TextInput } from '@/platform/input/gestureViews';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';
import { fieldHabits } from './fieldHabits';
import { FOCUS_BORDER_COLOR } from './focusBorder';
import { useShorteningNotice } from './useShorteningNotice';

/**
 * The omitted three are declared anew below: `style` is for the outer view, and the focus
 * callbacks get no event.
 */
interface InputFieldProps extends Omit<TextInputProps, 'style' | 'onFocus' | 'onBlur'> {
  label?: string;
  /** Marks the label with an asterisk. */
  required?: boolean;
  labelColor?: string;
  /**
   * Comes after `labelColor`, so a colour in it wins.
   */
  labelStyle?: StyleProp<TextStyle>;
  inputRef?: Ref<TextInput>;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  /** Shown below the field. */
  error?: string;
  /**
   * This border's grey covers the error's colour. To show an error at the edge, turn it off and
   * give a width in `inputContainerStyle`.
   */
  showBorder?: boolean;
  /**
   * When false, `focusedInputContainerStyle` is not applied either.
   */
  showFocusBorder?: boolean;
  disablePaste?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  style?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  focusedInputContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

export function InputField({
  label,
  required = false,
  labelColor = theme.colors.text,
  labelStyle,
  inputRef,
  leftComponent,
  rightComponent,
  error,
  showBorder = true,
  showFocusBorder = true,
  disablePaste = false,
  onFocus,
  onBlur,
  style,
  inputContainerStyle,
  focusedInputContainerStyle,
  inputStyle,
  ...fieldProps
}: InputFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  // Gets all the props left for the input, a caller's `onChangeText` among them, since its result
  // takes that handler's place below.
  const onChangeText = useShorteningNotice(fieldProps);
  const showsFocus = isFocused && showFocusBorder;

  // Order decides in both places. In the box a later style wins: error, border, the caller's, then
  // focus. On the input, props before the `fieldProps` spread are defaults that a caller may
  // replace, such as `keyboardType`; what comes after the spread replaces the caller's.
  return (
    <View style={[styles.outer, style]}>
      {label ? (
        <Text style={[styles.label, { color: labelColor }, labelStyle]}>
          {label}
          {required && <Text style={styles.asterisk}> *</Text>}
        </Text>
      ) : null}
      <View
        style={[
          styles.container,
          Boolean(error) && styles.errorBorder,
          showBorder && styles.border,
          inputContainerStyle,
          showsFocus && styles.focusBorder,
          showsFocus && focusedInputContainerStyle,
        ]}
      >
        {leftComponent && <View style={styles.left}>{leftComponent}</View>}
        <TextInput
          ref={inputRef}
          aria-label={label || fieldProps.placeholder}
          style={[styles.input, inputStyle]}
          keyboardType="default"
          placeholderTextColor={theme.colors.gray}
          autoCapitalize="sentences"
          underlineColorAndroid="transparent"
          cursorColor={theme.colors.white}
          contextMenuHidden={disablePaste}
          onFocus={() => {
            setIsFocused(true);
            onFocus?.();
          }}
          onBlur={() => {
            setIsFocused(false);
            onBlur?.();
          }}
          {...fieldProps}
          {...fieldHabits.returnKeyOf(fieldProps)}
          onChangeText={onChangeText}
        />
        {rightComponent && <View>{rightComponent}</View>}
      </View>
      {error ? (
        <Text role="alert" aria-live="polite" style={styles.error}>
          {error}
        </Text>
      ) : null}
    </View>
  );
}

const { fontSize } = theme.typography;

/**
 * `errorBorder` has no width of its own, so by itself it draws nothing, while `focusBorder` brings
 * both width and colour.
 */
const styles = StyleSheet.create({
  outer: { width: '100%' },
  label: { fontFamily: FontFamily.basierCircle.medium, fontSize: fontSize.sm, fontWeight: '500' },
  asterisk: { color: palette.primary[500] },
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    height: S(50),
    paddingHorizontal: spacing.md,
    borderRadius: theme.borderRadius.lg,
    backgroundColor: palette.neutral[1000],
  },
  errorBorder: { borderColor: theme.colors.error },
  border: { borderWidth: 1, borderColor: theme.colors.gray },
  focusBorder: { borderWidth: 1, borderColor: FOCUS_BORDER_COLOR },
  left: { marginRight: spacing.xs },
  input: {
    flex: 1,
    height: '100%',
    // A browser would shrink the field no further than its default width.
    minWidth: 0,
    // The container shows the focus.
    ...NO_FOCUS_RING,
    backgroundColor: 'transparent',
    color: theme.colors.text,
    fontFamily: FontFamily.basierCircle.regular,
    fontSize: fontSize.md,
  },
  error: {
    marginTop: S(4),
    color: theme.colors.errorText,
    fontFamily: FontFamily.basierCircle.regular,
    fontSize: fontSize.sm,
  },
});
