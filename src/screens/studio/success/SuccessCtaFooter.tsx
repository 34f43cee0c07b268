/*
 * Stacks two buttons across the full width, a filled one above an outlined one. Labels, handlers
 * and the choice of icon all come from the props, so the footer knows nothing of what a press
 * does.
 */
import { StyleSheet, View } from 'react-native';
import { WideButton } from '@/components/controls/WideButton';
import { ShareIcon } from '@/components/icons/ShareIcon';
import { M, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface SuccessCtaFooterProps {
  primaryLabel: string;
  onPrimaryPress(): void;
  primaryHasShareIcon: boolean;
  secondaryLabel: string;
  onSecondaryPress(): void;
}

export function SuccessCtaFooter({
  primaryLabel,
  onPrimaryPress,
  primaryHasShareIcon,
  secondaryLabel,
  onSecondaryPress,
}: SuccessCtaFooterProps) {
  // Without the icon this is false, which React renders as nothing.
  const shareIcon = primaryHasShareIcon && (
    <View testID="studio-success-share-icon">
      <ShareIcon width={S(18)} height={S(18)} color={palette.neutral[1000]} />
    </View>
  );

  // In a style list the later entry wins: label makes the text white and primaryLabel then darkens
  // it for the white button. The other way round, the primary label would be white on white.
  return (
    <View style={styles.footer}>
      <WideButton
        title={primaryLabel}
        onPress={onPrimaryPress}
        leftIcon={shareIcon}
        style={[styles.button, styles.primary]}
        textStyle={[styles.label, styles.primaryLabel]}
      />
      <WideButton
        title={secondaryLabel}
        onPress={onSecondaryPress}
        style={[styles.button, styles.secondary]}
        textStyle={styles.label}
      />
    </View>
  );
}

/**
 * The success screen centres its children, so the footer has to stretch itself to get the full
 * width. Both buttons carry the border, which keeps them the same size although one is filled.
 */
const styles = StyleSheet.create({
  footer: { alignSelf: 'stretch', gap: spacing.sm, marginTop: spacing.lg },
  button: {
    minHeight: S(44),
    gap: spacing.md,
    borderWidth: M(1),
  },
  primary: { borderColor: palette.neutral[200], backgroundColor: palette.white },
  secondary: { borderColor: palette.ctaOutlineBorder, backgroundColor: palette.transparent },
  label: { ...typographyTokens.body2Strong, fontWeight: 'normal', color: palette.white },
  primaryLabel: { color: palette.neutral[1000] },
});
