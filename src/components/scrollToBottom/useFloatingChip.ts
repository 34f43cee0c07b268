/*
 * Gives floating controls a shared surface and a matching content colour. The plain look follows
 * the theme, while the inverted one lays fixed palette colours over its border and background and
 * keeps the rest.
 */
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';
import { themedStyles } from '@/theme/themedStyles';

/** The look of what floats over a list. `inverted` is dark with white content, for light pages. */
export function useFloatingChip(inverted: boolean) {
  const styles = useStyles();
  const { text200 } = useTheme().colors;
  // `inverted` must come second to win; React Native skips the `false` that stands there
  // otherwise.
  return {
    surface: [styles.surface, inverted && styles.inverted],
    contentColor: inverted ? palette.white : text200,
  };
}

const useStyles = themedStyles(({ colors }) => ({
  surface: {
    borderRadius: S(100),
    borderWidth: S(0.5),
    borderColor: colors.gray,
    backgroundColor: colors.cardBackground,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: S(1) },
    shadowOpacity: 0.25,
    shadowRadius: S(3.84),
    elevation: 2,
  },
  inverted: { borderColor: palette.neutral[900], backgroundColor: palette.neutral[900] },
}));
