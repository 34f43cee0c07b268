import { StyleSheet } from 'react-native';
import { Text } from './Text';

/** For those who hear the screen. */
export function UnseenText({ children }: { children: string }) {
  return <Text style={styles.unseen}>{children}</Text>;
}

const styles = StyleSheet.create({
  // Not selected, it is not copied along with what stands round it.
  unseen: {
    position: 'absolute',
    width: 1,
    height: 1,
    overflow: 'hidden',
    opacity: 0.01,
    userSelect: 'none',
  },
});
