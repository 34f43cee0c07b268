import { StyleSheet } from 'react-native';
import { Button } from '@/components/controls/Button';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface PrimaryCTAButtonProps {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  loading?: boolean;
}

export function PrimaryCTAButton({ label, ...buttonProps }: PrimaryCTAButtonProps) {
  return (
    <Button
      title={label}
      style={styles.button}
      textStyle={styles.label}
      disabledStyle={styles.disabled}
      disabledTextStyle={styles.disabledLabel}
      {...buttonProps}
    />
  );
}

const { fontSize, fontWeight } = theme.typography;

const styles = StyleSheet.create({
  button: { marginBottom: 0, borderRadius: S(12) },
  label: {
    ...typographyTokens.body1Strong,
    fontSize: fontSize.lg,
    fontWeight: fontWeight.semibold,
  },
  disabled: { opacity: 1, backgroundColor: palette.neutral[900] },
  disabledLabel: { color: palette.neutral[500] },
});
