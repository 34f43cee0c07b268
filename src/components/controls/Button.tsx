/*
 * Draws a button with a title and optional icons, and lets only the first press of a burst reach
 * the caller. Presses arrive through Pressable, which gets the local handler in place of the
 * caller's; that handler compares the time with the last press kept in a ref. While loading, the
 * button is disabled and a loader takes the place of title and icons.
 */
import { type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Loader } from '@/components/loader/Loader';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { DEFAULT_CTA_HEIGHT } from '@/theme/layout';
import { spacing, theme } from '@/theme/theme';
import { FontFamily } from '@/theme/typography';
import { Pressable, type PressableProps } from './Pressable';

/**
 * The omitted props return in a narrower form: the handler gets no event, and the style cannot be
 * a function of the pressed state.
 */
interface ButtonProps extends Omit<PressableProps, 'children' | 'onPress' | 'style'> {
  title?: string;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  disabledStyle?: StyleProp<ViewStyle>;
  disabledTextStyle?: StyleProp<TextStyle>;
  /** Replaces the content by a loader and ignores presses. */
  loading?: boolean;
  loaderColor?: string;
  /**
   * The quiet in milliseconds that must precede a press for it to count; 0 lets each press
   * through.
   */
  debounceMs?: number;
}

export function Button({
  title,
  leftIcon,
  rightIcon,
  onPress,
  style,
  textStyle,
  disabled = false,
  disabledStyle,
  disabledTextStyle,
  loading = false,
  loaderColor = theme.colors.white,
  debounceMs = 300,
  ...pressableProps
}: ButtonProps) {
  // A ref outlives renders without causing one, so a handler swapped in mid-burst does not start a
  // new burst. Minus infinity makes the very first press count, whatever the clock says.
  const lastPress = useRef(Number.NEGATIVE_INFINITY);

  // The first press of a burst counts; every further one prolongs the quiet that must end it.
  function press() {
    const now = performance.now();
    // With 300 ms, presses at 0, 200 and 450 call the handler once, as the gaps are 200 and 250;
    // one at 750 counts again.
    const isQuiet = now - lastPress.current >= debounceMs;
    lastPress.current = now;
    if (isQuiet) onPress?.();
  }

  return (
    <Pressable
      activeOpacity={0.8}
      aria-label={title}
      aria-busy={loading}
      onPress={press}
      disabled={disabled || loading}
      style={[styles.container, style, disabled && styles.disabled, disabled && disabledStyle]}
      {...pressableProps}
    >
      {loading ? (
        <Loader size="medium" color={loaderColor} />
      ) : (
        <>
          {leftIcon && <View>{leftIcon}</View>}
          <Text style={[styles.title, textStyle, disabled && disabledTextStyle]}>{title}</Text>
          {rightIcon && <View>{rightIcon}</View>}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: S(8),
    width: '100%',
    minHeight: DEFAULT_CTA_HEIGHT,
    marginBottom: spacing.lg,
    borderRadius: theme.borderRadius.md,
    backgroundColor: theme.colors.primary,
  },
  disabled: { opacity: 0.5 },
  title: {
    color: theme.colors.white,
    fontFamily: FontFamily.basierCircle.semiBold,
    fontSize: theme.typography.fontSize.md,
    fontWeight: '700',
    letterSpacing: 0.6,
  },
});
