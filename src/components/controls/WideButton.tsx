import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { Button } from './Button';

/** A button as wide as its place, in the look that all of them share. Disabled, it turns grey. */
export function WideButton({
  isOutlined = false,
  style,
  ...props
}: ComponentProps<typeof Button> & { isOutlined?: boolean }) {
  return (
    <Button
      {...props}
      style={[styles.button, isOutlined && styles.outlined, style]}
      disabledStyle={[styles.disabled, !isOutlined && !props.loading && styles.grey]}
      disabledTextStyle={styles.dimmed}
    />
  );
}

const styles = StyleSheet.create({
  button: { marginBottom: 0, borderRadius: theme.borderRadius.lg },
  outlined: {
    borderWidth: 1,
    borderColor: palette.ctaOutlineBorder,
    backgroundColor: palette.transparent,
  },
  disabled: { opacity: 1 },
  grey: { backgroundColor: palette.neutral[900] },
  dimmed: { color: palette.neutral[500] },
});
