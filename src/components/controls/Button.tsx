import { type ReactNode, useMemo } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { Loader } from '@/components/loader/Loader';
import { S } from '@/platform/display/scaling';
import { DEFAULT_CTA_HEIGHT, FontFamily, spacing, theme } from '@/theme/tokens';

interface ButtonProps extends Omit<TouchableOpacityProps, 'onPress' | 'style'> {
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
  ...touchableProps
}: ButtonProps) {
  const press = useMemo(() => firstOfBurst(onPress, debounceMs), [onPress, debounceMs]);

  return (
    <TouchableOpacity
      activeOpacity={0.8}
      accessibilityRole="button"
      accessibilityLabel={title}
      aria-busy={loading}
      onPress={press}
      disabled={disabled || loading}
      style={[styles.container, style, disabled && styles.disabled, disabled && disabledStyle]}
      {...touchableProps}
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
    </TouchableOpacity>
  );
}

/** Runs the first call of a burst; every further call prolongs the quiet that must end it. */
export function firstOfBurst(run: (() => void) | undefined, quietMs: number): () => void {
  let lastCall = Number.NEGATIVE_INFINITY;
  return () => {
    const now = performance.now();
    const isQuiet = now - lastCall >= quietMs;
    lastCall = now;
    if (isQuiet) run?.();
  };
}

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: S(8),
    width: '100%',
    height: DEFAULT_CTA_HEIGHT,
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
