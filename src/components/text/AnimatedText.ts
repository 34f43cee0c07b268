import Animated from 'react-native-reanimated';
import { Text } from './Text';

/** The app's `Text`, for animated styles. */
export const AnimatedText = Animated.createAnimatedComponent(Text);
