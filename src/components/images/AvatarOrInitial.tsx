import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { OptimizedImage } from './OptimizedImage';

interface AvatarOrInitialProps {
  avatar?: string | null;
  name?: string;
  size: number;
  style?: StyleProp<ViewStyle>;
  initialStyle?: StyleProp<TextStyle>;
}

/** A round picture; without one, the first character of the name. */
export function AvatarOrInitial({ avatar, name, size, style, initialStyle }: AvatarOrInitialProps) {
  const [initial = '?'] = name ?? '';
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }, style]}>
      <OptimizedImage
        uri={avatar}
        fallback={
          <Text aria-hidden style={initialStyle}>
            {initial}
          </Text>
        }
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
