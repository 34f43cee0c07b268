import { S } from '@/platform/display/scaling';
import { themedStyles } from '@/theme/themedStyles';

/** What the views of the sheet have in common. */
export const useSheetStyles = themedStyles(({ colors, typography: { tokens } }) => ({
  view: { gap: S(20) },
  texts: { gap: S(6) },
  title: { ...tokens.heading1, color: colors.text, textAlign: 'center' },
  line: { ...tokens.body2, color: colors.textSecondary, textAlign: 'center' },
  strong: { ...tokens.body2Strong, color: colors.text },
  button: { flexShrink: 1 },
  approveButton: { backgroundColor: colors.primary },
}));
