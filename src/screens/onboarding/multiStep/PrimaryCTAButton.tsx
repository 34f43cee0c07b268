/*
 * Gives a WideButton the onboarding label style and passes the press handler and the disabled and
 * loading flags straight through.
 */
import { StyleSheet } from 'react-native';
import { WideButton } from '@/components/controls/WideButton';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface PrimaryCTAButtonProps {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  loading?: boolean;
}

export function PrimaryCTAButton({ label, ...buttonProps }: PrimaryCTAButtonProps) {
  return <WideButton title={label} textStyle={styles.label} {...buttonProps} />;
}

const { fontSize, fontWeight } = theme.typography;

/**
 * The size and weight follow the spread so that they override the token's own.
 */
const styles = StyleSheet.create({
  label: {
    ...typographyTokens.body1Strong,
    fontSize: fontSize.lg,
    fontWeight: fontWeight.semibold,
  },
});
