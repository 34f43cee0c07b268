/*
 * Fills its parent with a plain ground and the first letter of a name, or a question mark if the
 * name is missing or blank. It is hidden from screen readers.
 */
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { M } from '@/platform/display/scaling';
import { themedStyles } from '@/theme/themedStyles';
import { initialsOf } from './cardContent';

/** Keeps the place of a card's picture that is still on its way. */
export function PictureInitial({ name }: { name?: string | null }) {
  const styles = useStyles();
  return (
    <View aria-hidden style={styles.place}>
      <Text style={styles.letter}>{initialsOf(name) || '?'}</Text>
    </View>
  );
}

/**
 * The letter has a size of its own, whatever the picture measures, unlike the avatar letter in
 * CardPicture, which follows the width.
 */
const useStyles = themedStyles(({ colors, borderRadius, typography }) => ({
  place: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.lg,
    backgroundColor: colors.gray,
  },
  letter: { color: colors.darkGray, fontSize: M(24), fontWeight: typography.fontWeight.bold },
}));
