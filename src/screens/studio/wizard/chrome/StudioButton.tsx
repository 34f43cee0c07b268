/*
 * Wraps the shared button with the wizard's filled and outlined looks, passing other props
 * through.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/controls/Button';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';

/** The wizard's two kinds of button. Disabled, they change their colours and stay opaque. */
export function StudioButton({
  isOutlined = false,
  style,
  ...props
}: ComponentProps<typeof Button> & { isOutlined?: boolean }) {
  // Props are spread first, so a caller can override the base style through style but not the
  // disabled styles. The neutral background is for filled buttons that are not loading; a loading
  // one does without it.
  return (
    <Button
      {...props}
      style={[styles.button, isOutlined && styles.outlined, style]}
      disabledStyle={[styles.disabled, !isOutlined && !props.loading && styles.neutral]}
      disabledTextStyle={styles.dimmed}
    />
  );
}

const styles = StyleSheet.create({
  button: { marginBottom: 0, borderRadius: S(12) },
  outlined: {
    borderWidth: 1,
    borderColor: palette.ctaOutlineBorder,
    backgroundColor: palette.transparent,
  },
  disabled: { opacity: 1 },
  neutral: { backgroundColor: palette.ctaBackground },
  dimmed: { color: palette.neutral[500] },
});
