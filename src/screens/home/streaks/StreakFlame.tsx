import type { StyleProp, ViewStyle } from 'react-native';
import { Animation } from '@/components/lottie/Animation';
import { flameAnimation } from './flameAnimation';

interface StreakFlameProps {
  size: number;
  style?: StyleProp<ViewStyle>;
}

export function StreakFlame({ size, style }: StreakFlameProps) {
  return (
    <Animation
      source={flameAnimation}
      autoPlay
      loop
      style={[{ width: size, height: size }, style]}
    />
  );
}
