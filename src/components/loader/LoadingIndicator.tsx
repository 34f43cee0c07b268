import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { theme } from '@/theme/theme';

/** A spinner in the middle of the room that is left, over whatever lies behind it. */
export function LoadingIndicator({ size = 'large' }: { size?: 'small' | 'large' }) {
  return (
    <View style={styles.room}>
      <ActivityIndicator accessibilityLabel="Loading" size={size} color={theme.colors.primary} />
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
