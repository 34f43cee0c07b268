/*
 * Lays out the wizard's bottom bar: a main button, preceded by an outlined draft button when a
 * handler for it is given. It decides nothing itself, since labels, disabled states and loading
 * all come from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { WideButton } from '@/components/controls/WideButton';
import { M, S } from '@/platform/display/scaling';
import { DEFAULT_CTA_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';

export interface StudioFooterProps {
  primaryLabel: string;
  onPrimaryPress: () => void;
  primaryDisabled?: boolean;
  primaryLoading?: boolean;
  /** Without it there is no such button. */
  onSaveDraftPress?: () => void;
  /**
   * Has no effect without onSaveDraftPress, as the button is then not rendered.
   */
  saveDraftDisabled?: boolean;
}

export const STUDIO_FOOTER_HEIGHT = spacing.sm + DEFAULT_CTA_HEIGHT + S(12);

export function StudioFooter({
  primaryLabel,
  onPrimaryPress,
  primaryDisabled = false,
  primaryLoading = false,
  onSaveDraftPress,
  saveDraftDisabled = false,
}: StudioFooterProps) {
  return (
    <View style={styles.footer}>
      {onSaveDraftPress && (
        <WideButton
          isOutlined
          title="Save Draft"
          disabled={saveDraftDisabled}
          onPress={onSaveDraftPress}
          style={styles.button}
        />
      )}
      <WideButton
        title={primaryLabel}
        disabled={primaryDisabled}
        loading={primaryLoading}
        onPress={onPrimaryPress}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The later paddingBottom overrides padding on that one side. Each button has flex 1, so two share
 * the row equally and a single one fills it.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    gap: spacing.md,
    padding: spacing.md,
    paddingBottom: S(12),
    borderTopWidth: M(1),
    borderTopColor: palette.border,
    backgroundColor: palette.neutral[1000],
  },
  button: { flex: 1 },
});
