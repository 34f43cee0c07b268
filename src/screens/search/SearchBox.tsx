/*
 * Draws the search field with its clear button inside one bordered box. The text belongs to the
 * caller: edits go out through `onChangeText`, and only the focus is kept here, for the border. A
 * press anywhere on the box focuses the field.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { SearchField } from '@/components/fields/SearchField';
import { Icon } from '@/components/icons/Icon';
import { useTimeout } from '@/components/lifecycle/useTimeout';
import { S } from '@/platform/display/scaling';
import { DEFAULT_CTA_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';

interface SearchBoxProps {
  text: string;
  onChangeText: (text: string) => void;
  onClear: () => void;
  /** Without it the box waits for a tap. */
  focusAfterMs?: number;
}

const MAX_LENGTH = 50;

export function SearchBox({ text, onChangeText, onClear, focusAfterMs }: SearchBoxProps) {
  const field = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const focus = () => field.current?.focus();

  // An absent delay becomes null, which stands for no timed focus; a delay of 0 is kept, since
  // `??` replaces only null and undefined.
  useTimeout(focusAfterMs ?? null, () => field.current?.focus());

  // The field is focused again after clearing, so the user can type the next text without another
  // tap.
  const clear = () => {
    onClear();
    focus();
  };

  // The outer Pressable only widens the touch area. It is kept out of the accessibility tree and
  // the tab order so that the field and the clear button are reached as separate controls.
  return (
    <Pressable
      role="none"
      accessible={false}
      tabIndex={-1}
      onPress={focus}
      style={[styles.box, isFocused && styles.focused]}
    >
      <SearchField
        ref={field}
        placeholder="Search for Characters"
        maxLength={MAX_LENGTH}
        value={text}
        onChangeText={onChangeText}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      />
      {text !== '' && (
        <Pressable aria-label="Clear" hitSlop={8} onPress={clear} style={styles.clear}>
          <Icon name="close-circle" size={S(18)} color={theme.colors.textSecondary} />
        </Pressable>
      )}
    </Pressable>
  );
}

/**
 * The border is 1 wide in both states and merely transparent without focus, so gaining focus
 * changes a colour and moves nothing.
 */
const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    height: DEFAULT_CTA_HEIGHT,
    paddingHorizontal: S(12),
    borderWidth: 1,
    borderColor: palette.transparent,
    borderRadius: theme.borderRadius.lg,
    backgroundColor: palette.background,
  },
  focused: { borderColor: palette.neutral[600] },
  clear: { alignItems: 'center', justifyContent: 'center', width: S(24), height: S(24) },
});
