/*
 * Shows the spinner in one of three scaled sizes, inside a view that screen readers meet as a
 * single progress bar.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { S } from '@/platform/display/scaling';
import { theme } from '@/theme/theme';
import { Spinner } from './Spinner';

const SIZES = { small: S(20), medium: S(32), large: S(48) };

interface LoaderProps {
  size?: keyof typeof SIZES;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * A size that is missing from the table at runtime gets the medium 32. `style` comes last, so it
 * can override the centring.
 */
export function Loader({ size = 'large', color = theme.colors.text, style }: LoaderProps) {
  return (
    <View accessible role="progressbar" aria-label="Loading" style={[styles.container, style]}>
      <Spinner size={SIZES[size] ?? S(32)} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
});
