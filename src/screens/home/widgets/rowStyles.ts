import { StyleSheet } from 'react-native';
import { theme } from '@/theme/theme';

/** The row clips its content, and a card's focus ring lies outside the card. */
const RING_ROOM = 4;

export const rowStyles = StyleSheet.create({
  row: { marginVertical: -RING_ROOM },
  content: { paddingHorizontal: theme.spacing.md, paddingVertical: RING_ROOM },
});
