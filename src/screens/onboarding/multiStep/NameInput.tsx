/*
 * Draws the outlined name field with its label on the border, a length counter and a button that
 * clears it. The text belongs to the parent: edits go out through onChangeText and come back as
 * value, and only the focus is kept here. The error flag comes from outside too, and together with
 * the focus it picks the colours of the border and the label.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { fieldHabits } from '@/components/fields/fieldHabits';
import { LengthCounter } from '@/components/fields/LengthCounter';
import { TextInput } from '@/components/fields/TextInput';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { forText, S } from '@/platform/display/scaling';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { COPY, NAME_RULES } from './steps';

interface NameInputProps {
  value: string;
  onChangeText: (name: string) => void;
  onClear: () => void;
  onEnter: () => void;
  hasError: boolean;
  autoFocus?: boolean;
}

/**
 * The visible label is hidden from screen readers because the input carries the same words itself.
 * The counter and maxLength both measure the raw value, outer spaces included, so ' ab ' counts as
 * 4. The clear button exists only while there is text.
 */
export function NameInput({
  value,
  onChangeText,
  onClear,
  onEnter,
  hasError,
  autoFocus = true,
}: NameInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  // An error outranks the focus, so the field keeps its error colours while the user is correcting
  // the name.
  const look = hasError ? ERROR_LOOK : isFocused ? FOCUSED_LOOK : QUIET_LOOK;

  return (
    <View style={[styles.box, { borderColor: look.border }]}>
      <Text aria-hidden style={[styles.label, { color: look.label }]}>
        {COPY.step1.inputLabel}
      </Text>
      <TextInput
        aria-label={COPY.step1.inputLabel}
        value={value}
        onChangeText={onChangeText}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        autoFocus={autoFocus}
        placeholder={COPY.step1.placeholder}
        placeholderTextColor={neutral[600]}
        maxLength={NAME_RULES.max}
        autoCapitalize="words"
        autoCorrect={false}
        returnKeyType="done"
        onKeyPress={(event) => {
          if (!fieldHabits.isSendKey(event)) return;
          event.preventDefault();
          // Called whether or not the name is acceptable; the receiver has to check that, as the
          // screen's next does.
          onEnter();
        }}
        style={styles.input}
      />
      <LengthCounter length={value.length} max={NAME_RULES.max} style={styles.counter} />
      {value !== '' && (
        <Pressable
          aria-label="Clear name"
          activeOpacity={0.7}
          hitSlop={8}
          onPress={onClear}
          style={styles.clear}
        >
          <Icon name="close" size={S(14)} color={neutral[100]} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * These constants stand below the component that uses them, which works because it reads them only
 * when it renders, after the module has loaded.
 */
const { neutral } = palette;
const { primary, background } = theme.colors;

const ERROR_LOOK = { border: primary, label: primary };
const FOCUSED_LOOK = { border: neutral[300], label: neutral[300] };
const QUIET_LOOK = { border: neutral[700], label: '#B0B1B2' };

/**
 * The label's top is measured from inside the border, so minus S(0.75), half of the S(1.5) border,
 * puts it on the middle of the line, and the shift by -50% then centres it there. Its background
 * matches the screen's and hides the line behind the words.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(8),
    height: Math.max(S(50), forText(S(38))),
    // The label sits on the border.
    marginTop: S(8),
    paddingHorizontal: S(14),
    borderWidth: S(1.5),
    borderRadius: S(12),
  },
  label: {
    ...typographyTokens.body3,
    position: 'absolute',
    top: -S(0.75),
    left: S(12),
    paddingHorizontal: S(4),
    backgroundColor: background,
    transform: [{ translateY: '-50%' }],
  },
  input: {
    ...typographyTokens.body1,
    flex: 1,
    height: '100%',
    // A browser would shrink the field no further than its default width.
    minWidth: 0,
    padding: 0,
    // The box shows the focus.
    ...NO_FOCUS_RING,
    color: theme.colors.text,
  },
  counter: { ...typographyTokens.body4, color: neutral[500] },
  clear: {
    alignItems: 'center',
    justifyContent: 'center',
    width: S(22),
    height: S(22),
    borderRadius: S(11),
    backgroundColor: neutral[700],
  },
});
