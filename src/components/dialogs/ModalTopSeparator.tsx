import { StyleSheet, View } from 'react-native';
import { S } from '@/platform/display/scaling';
import { spacing } from '@/theme/theme';

/** The grabber bar at the top of sheets and modals. */
export function ModalTopSeparator() {
  return <View style={styles.bar} />;
}

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'center',
    width: S(74),
    height: S(3),
    marginBottom: spacing.md,
    borderRadius: S(2),
    backgroundColor: '#4C5055',
  },
});
