/*
 * Covers its parent with a filled layer and a large loader, so an unfinished page stays hidden
 * underneath.
 */
import { StyleSheet } from 'react-native';
import { Loader } from '@/components/loader/Loader';
import { palette } from '@/theme/palette';

export function PageLoading() {
  return <Loader size="large" color={palette.neutral[300]} style={styles.layer} />;
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: palette.neutral[1000] },
});
