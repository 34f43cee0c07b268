import { S } from '@/platform/display/scaling';
import type { Theme } from '@/theme/theme';

/** The styles of the small `TagChips` under a name, in the colours for tags that bring none. */
export function smallChips(
  { spacing, borderRadius, typography }: Theme,
  { backgroundColor, color }: { backgroundColor: string; color: string },
) {
  return {
    chips: { columnGap: S(4), rowGap: S(6), marginTop: spacing.xs },
    chip: {
      paddingHorizontal: S(6),
      paddingVertical: S(2),
      borderRadius: borderRadius.md,
      backgroundColor,
    },
    chipLabel: {
      fontSize: typography.fontSize.xxs,
      fontWeight: typography.fontWeight.medium,
      color,
    },
  };
}
