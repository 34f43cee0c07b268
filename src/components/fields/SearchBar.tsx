/*
 * Draws a search row whose text is owned by the caller: typing goes out through `onChangeText` and
 * comes back as `value`. The only state held here is whether the field has the focus, which
 * colours the border. A press anywhere on the row focuses the inner field, and a clear button is
 * present while there is text.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { FOCUS_BORDER_COLOR } from './focusBorder';
import { SearchField } from './SearchField';

interface SearchBarProps {
  value: string;
  onChangeText: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onClear?: () => void;
  placeholder?: string;
  autoFocus?: boolean;
  maxLength?: number;
  ref?: Ref<TextInput | null>;
}

export function SearchBar({
  value,
  onChangeText,
  onFocus,
  onBlur,
  onClear,
  placeholder = 'Search',
  autoFocus = false,
  maxLength,
  ref,
}: SearchBarProps) {
  const field = useRef<TextInput>(null);
  // Set by the inner field's own focus events, so the border follows focus gained by a press, by
  // keyboard or through `ref` alike.
  const [isFocused, setIsFocused] = useState(false);
  // Hands the caller the inner field itself. The field is mounted in every render, so the handle
  // never needs making again and the dependency list can be empty.
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => field.current, []);

  return (
    <Pressable
      // The field inside is the keyboard's way in.
      role="none"
      tabIndex={-1}
      onPress={() => field.current?.focus()}
      style={[styles.row, isFocused && styles.focused]}
    >
      <SearchField
        ref={field}
        value={value}
        onChangeText={onChangeText}
        onFocus={() => {
          setIsFocused(true);
          onFocus?.();
        }}
        onBlur={() => {
          setIsFocused(false);
          onBlur?.();
        }}
        placeholder={placeholder}
        autoFocus={autoFocus}
        maxLength={maxLength}
      />
      {value !== '' && (
        <Pressable
          aria-label="Clear"
          onPress={() => {
            // Empties the text before `onClear` runs. The button goes away once the caller passes
            // the empty `value` back.
            onChangeText('');
            onClear?.();
          }}
          style={styles.clear}
        >
          <Icon name="close-circle" size={S(18)} color={theme.colors.textSecondary} />
        </Pressable>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    height: S(50),
    paddingHorizontal: spacing.md,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: theme.borderRadius.lg,
    backgroundColor: palette.background,
  },
  focused: { borderColor: FOCUS_BORDER_COLOR },
  clear: { padding: spacing.xs },
});
