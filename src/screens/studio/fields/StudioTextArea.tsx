/*
 * Draws a labelled, growing text input with an optional counter strip and an overlay inside its
 * box. The input is uncontrolled: it starts from initialText and keeps its own text, while
 * useUncontrolledText passes typing on to the parent. A new seed replaces the input through its
 * key, which is how text from outside gets into it. The focus border is therefore tied to the seed
 * of the input that took the focus.
 */
import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextInput, View, type ViewStyle } from 'react-native';
import { GrowingTextInput } from '@/components/fields/GrowingTextInput';
import { useUncontrolledText } from '@/components/fields/useUncontrolledText';
import { V } from '@/platform/display/scaling';
import { NO_FOCUS_RING } from '@/theme/focusRing';
import { spacing } from '@/theme/theme';
import { FieldLabel, FieldNotes } from './fieldTexts';
import { focusAtEnd } from './focusAtEnd';
import { StudioTextAreaFooter } from './StudioTextAreaFooter';
import { PLACEHOLDER_COLOR, studioFieldStyles } from './studioFieldStyles';
import { TextAreaBox } from './TextAreaBox';

export interface StudioTextAreaProps {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  placeholder: string;
  required?: boolean;
  /**
   * Also needed for the counter: with showCounter set but no limit, or a limit of 0, no strip is
   * drawn.
   */
  maxLength?: number;
  showCounter?: boolean;
  /** In design units: the area scales it. */
  minHeight?: number;
  helperText?: string;
  errorMessage?: string | null;
  onFocus?: () => void;
  onPressIn?: () => void;
  onBlur?: () => void;
  editable?: boolean;
  /** Drawn last inside the box. */
  fieldOverlay?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A long text. It grows without a bound, since the wizard scrolls. */
export function StudioTextArea({
  label,
  value,
  onChangeText,
  placeholder,
  required = false,
  maxLength,
  showCounter = false,
  minHeight = 110,
  helperText,
  errorMessage = null,
  onFocus,
  onPressIn,
  onBlur,
  editable = true,
  fieldOverlay,
  containerStyle,
}: StudioTextAreaProps) {
  const inputRef = useRef<TextInput>(null);
  // The counter and the caret use this text rather than the value prop.
  const { seed, initialText, text, onChangeText: type } = useUncontrolledText(value, onChangeText);
  // An input that is replaced takes the focus with it, and tells nobody.
  const [focusedSeed, setFocusedSeed] = useState<number | null>(null);

  // Runs when the strip below the text is pressed. The parent hears of the press before the focus
  // moves, as it does for a press on the input itself, and the caret then goes behind the last
  // character.
  const continueAtEnd = () => {
    onPressIn?.();
    focusAtEnd(inputRef.current, text.length);
  };

  return (
    <View style={[studioFieldStyles.field, containerStyle]}>
      <FieldLabel label={label} required={required} />
      <TextAreaBox
        style={[
          studioFieldStyles.box,
          styles.box,
          focusedSeed === seed && studioFieldStyles.inputContainerFocused,
        ]}
      >
        <GrowingTextInput
          key={seed}
          ref={inputRef}
          aria-label={label}
          defaultValue={initialText}
          onChangeText={type}
          placeholder={placeholder}
          placeholderTextColor={PLACEHOLDER_COLOR}
          maxLength={maxLength}
          readOnly={!editable}
          scrollEnabled={false}
          textAlignVertical="top"
          onPressIn={onPressIn}
          onFocus={() => {
            // Remembers which input has the focus, not just that one has it. If seed 1 is focused
            // and seed 2 replaces it, 1 no longer equals 2 and the border goes, even though no
            // blur was reported.
            setFocusedSeed(seed);
            onFocus?.();
          }}
          onBlur={() => {
            setFocusedSeed(null);
            onBlur?.();
          }}
          style={[studioFieldStyles.inputText, styles.input, { minHeight: V(minHeight) }]}
        />
        {showCounter && maxLength ? (
          <StudioTextAreaFooter
            length={text.length}
            max={maxLength}
            onPress={editable ? continueAtEnd : undefined}
          />
        ) : null}
        {fieldOverlay}
      </TextAreaBox>
      <FieldNotes errorMessage={errorMessage} helperText={helperText} />
    </View>
  );
}

/**
 * The vertical padding of the box is undone at the bottom by the footer's negative margin, so the
 * two must change together.
 */
const styles = StyleSheet.create({
  box: { paddingVertical: spacing.sm, overflow: 'hidden' },
  // The box shows the focus.
  input: { padding: 0, ...NO_FOCUS_RING },
});
