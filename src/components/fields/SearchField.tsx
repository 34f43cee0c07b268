/*
 * Places a search icon beside a text field that fills the rest of a row. It returns both without a
 * wrapper, so the parent must lay its children out in a row.
 */
import type { Ref } from 'react';
import { type TextInput as Field, StyleSheet, type TextInputProps } from 'react-native';
import { SearchIcon } from '@/components/icons/lineIcons';
import { S } from '@/platform/display/scaling';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';
import { TextInput } from './TextInput';

const QUIET_COLOR = palette.neutral[600];

/** What every search bar begins with; the bar around it shows the focus. */
export function SearchField(props: Omit<TextInputProps, 'style'> & { ref: Ref<Field> }) {
  // The caller's props are spread last and win over the defaults here, such as the label taken
  // from the placeholder. `style` is left out of the prop type, so the layout cannot be replaced
  // that way.
  return (
    <>
      <SearchIcon size={S(20)} color={QUIET_COLOR} />
      <TextInput
        aria-label={props.placeholder}
        placeholderTextColor={QUIET_COLOR}
        returnKeyType="search"
        selectionColor={theme.colors.text}
        style={styles.field}
        {...props}
      />
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 0,
    ...NO_FOCUS_RING,
    color: theme.colors.text,
    fontFamily: FontFamily.basierCircle.regular,
    fontSize: theme.typography.fontSize.md,
    textAlignVertical: 'center',
  },
});
