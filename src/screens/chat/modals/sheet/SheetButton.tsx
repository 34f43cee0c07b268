/*
 * Draws the wide button that ends a sheet's form. The caller decides when it is disabled and how
 * it looks then; while busy it shows a loader in place of its label.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { useStandsAtBottom } from '@/components/layout/bottomEdge';
import { Loader } from '@/components/loader/Loader';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { DEFAULT_CTA_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';
import { typographyTokens } from '@/theme/typography';

interface SheetButtonProps {
  label: string;
  testID: string;
  onPress: () => void;
  disabled: boolean;
  /**
   * Changes the looks and aria-busy but does not block presses, so a caller who wants that must
   * set disabled too.
   */
  isBusy?: boolean;
  disabledStyle: StyleProp<ViewStyle>;
  disabledLabelStyle?: StyleProp<TextStyle>;
}

export function SheetButton({
  label,
  testID,
  onPress,
  disabled,
  isBusy = false,
  disabledStyle,
  disabledLabelStyle,
}: SheetButtonProps) {
  const styles = useStyles();
  // The sum repeats the sheet's bottom padding without the inset, plus the button's least height,
  // and has to follow them.
  useStandsAtBottom(spacing.xl + DEFAULT_CTA_HEIGHT);
  // The aria-label keeps the button's name while the loader hides the text. The arrow function
  // keeps the press event from the caller's onPress.
  return (
    <Pressable
      testID={testID}
      aria-label={label}
      aria-busy={isBusy}
      activeOpacity={0.8}
      disabled={disabled}
      onPress={() => onPress()}
      style={[styles.button, disabled && disabledStyle]}
    >
      {isBusy ? (
        <Loader size="small" color={palette.white} />
      ) : (
        <Text style={[styles.label, disabled && disabledLabelStyle]}>{label}</Text>
      )}
    </Pressable>
  );
}

const useStyles = themedStyles(({ colors }) => ({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: DEFAULT_CTA_HEIGHT,
    marginTop: S(18),
    borderRadius: S(12),
    backgroundColor: colors.primary,
  },
  label: { ...typographyTokens.body1Strong, color: palette.white },
}));
