import { StyleSheet } from 'react-native';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { CARD_GAP } from './cardGeometry';

/** What a day and the preview share. */
export const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginBottom: CARD_GAP,
    paddingLeft: spacing.xs,
    paddingRight: spacing.md,
  },
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.md,
    borderWidth: 1,
    backgroundColor: palette.background,
    overflow: 'hidden',
  },
});
