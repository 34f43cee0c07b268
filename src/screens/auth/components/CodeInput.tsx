/*
 * Takes a numeric code through one transparent text field laid over a row of drawn cells. The
 * parent owns the value: each edit is reduced to digits, reported through onChange, and comes back
 * as the value that the cells draw. A complete code is reported separately, once on completion and
 * again when the keyboard's submit key is pressed. Only the focus is kept here, to place the
 * blinking stick.
 */
import { useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, TextInput, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { Text } from '@/components/text/Text';
import { palette } from '@/theme/palette';
import { getOtpTheme } from '../otpTheme';

export const CODE_LENGTH = 4;

interface CodeInputProps {
  value: string;
  onChange: (text: string) => void;
  /** Called with the code as soon as its last digit is there, and when it is sent once more. */
  onFilled: (code: string) => void;
  hasError: boolean;
  disabled: boolean;
}

/** One cell for each digit, over a single text field that nobody sees. */
export function CodeInput({ value, onChange, onFilled, hasError, disabled }: CodeInputProps) {
  // The field takes the focus with its first appearance, before it can tell.
  const [isFocused, setIsFocused] = useState(true);
  const look = getOtpTheme(hasError);
  // The next empty cell has the focus: cell 2 after two digits. A full code has no cell 4, so the
  // focus stays on cell 3.
  const focusedCell = Math.min(value.length, CODE_LENGTH - 1);
  const isFilled = value.length === CODE_LENGTH;

  // A refused code waits for another one.
  const fieldRef = useRef<TextInput>(null);
  // Waiting for disabled to clear matters, as a field that isn't editable can't take the focus. A
  // second refusal focuses again, because disabling the field in between turns this false first.
  const isRefused = hasError && !disabled;
  useEffect(() => {
    if (isRefused) fieldRef.current?.focus();
  }, [isRefused]);

  const change = (text: string) => {
    // Pasted text may hold other characters: "12-34 5" becomes "1234".
    const digits = text.replace(/\D/g, '').slice(0, CODE_LENGTH);
    onChange(digits);
    // A fifth key press on "1234" is cut back to the same value and doesn't report the code again.
    // The new digits are passed on directly because the value prop changes only with the next
    // render.
    if (digits.length === CODE_LENGTH && digits !== value) onFilled(digits);
  };

  return (
    <View style={look.containerStyle}>
      <View aria-hidden style={[styles.cells, look.inputsContainerStyle]}>
        {CELLS.map((cell) => {
          const digit = value[cell];
          const hasFocus = isFocused && !disabled && cell === focusedCell;
          return (
            <View
              key={cell}
              style={[
                look.pinCodeContainerStyle,
                digit !== undefined && look.filledPinCodeContainerStyle,
                hasFocus && look.focusedPinCodeContainerStyle,
              ]}
            >
              {digit === undefined && hasFocus ? (
                <Animated.View style={[look.focusStickStyle, BLINKING]} />
              ) : (
                <Text style={look.pinCodeTextStyle}>{digit}</Text>
              )}
            </View>
          );
        })}
      </View>
      <TextInput
        ref={fieldRef}
        aria-label="Verification code"
        autoFocus
        editable={!disabled}
        value={value}
        onChangeText={change}
        onSubmitEditing={() => {
          // This is the way to send an unchanged code again, which the comparison in change holds
          // back.
          if (isFilled) onFilled(value);
        }}
        blurOnSubmit={false}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        // A new first digit replaces a code that was wrong.
        selectTextOnFocus={isFilled}
        caretHidden={Number(Platform.Version) < 29}
        selectionColor={palette.transparent}
        selectionHandleColor={palette.transparent}
        style={styles.field}
      />
    </View>
  );
}

const CELLS = Array.from({ length: CODE_LENGTH }, (_, index) => index);

/**
 * Starting and ending at full opacity keeps the repeat free of a jump.
 */
const BLINKING: CSSAnimationProperties = {
  animationName: { from: { opacity: 1 }, '50%': { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 500,
  animationIterationCount: 'infinite',
};

const styles = StyleSheet.create({
  cells: { flexDirection: 'row' },
  field: { ...StyleSheet.absoluteFill, opacity: 0 },
});
