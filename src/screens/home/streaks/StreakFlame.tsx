import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import fire from '@/assets/streaks/fire.webp';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Animation } from '@/components/lottie/Animation';
import { OWN_LAYER } from '@/components/motion/ownLayer';
import { flameAnimation } from './flameAnimation';

interface StreakFlameProps {
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** Up to this size the filmed flame is sharp, and it takes no time from a list that scrolls beside it. */
const LARGEST_FILMED = 48;

export function StreakFlame({ size, style }: StreakFlameProps) {
  // A browser cannot stop a film.
  const isStill = useReducedMotion();
  const box = [{ width: size, height: size }, style];
  if (size > LARGEST_FILMED || isStill) {
    return <Animation source={flameAnimation} autoPlay loop style={box} />;
  }
  return (
    <View style={[box, OWN_LAYER]}>
      <OptimizedImage source={fire} style={StyleSheet.absoluteFill} />
    </View>
  );
}
