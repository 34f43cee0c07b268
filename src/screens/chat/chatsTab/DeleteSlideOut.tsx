/*
 * Draws the delete action that a swiped chat row uncovers. It only reports the press, and whether
 * a question comes first is up to the owner of onDelete.
 */
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { themedStyles } from '@/theme/themedStyles';
import { FontFamily } from '@/theme/typography';

interface DeleteSlideOutProps {
  /** Of the chat, for those who do not see which row this lies behind. */
  name: string;
  onDelete: () => void;
  /**
   * The width of the area. It should match how far the row slides, or part of the action stays
   * covered or a gap opens beside it.
   */
  maxSwipeDistance?: number;
}

export function DeleteSlideOut({ name, onDelete, maxSwipeDistance = 100 }: DeleteSlideOutProps) {
  const styles = useStyles();
  return (
    <Pressable
      aria-label={`Delete the chat with ${name}`}
      activeOpacity={0.8}
      onPress={onDelete}
      style={[styles.area, { width: maxSwipeDistance }]}
    >
      <Icon name="delete" size={28} color={palette.white} />
      <Text style={styles.label}>Delete</Text>
    </Pressable>
  );
}

/**
 * The negative outline offset draws the focus outline inside the area, where the row's edges
 * cannot cut it off.
 */
const useStyles = themedStyles(({ colors, spacing, typography }) => ({
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xxs,
    marginVertical: S(2),
    outlineOffset: -2,
    backgroundColor: colors.error,
  },
  label: {
    color: colors.white,
    fontFamily: FontFamily.basierCircle.medium,
    fontSize: typography.fontSize.sm,
  },
}));
