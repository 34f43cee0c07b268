import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { coveredScreens } from './coveredScreens';

/** The `screenOptions` of every stack: screens draw their own header and come without a transition. */
export const STACK_OPTIONS: NativeStackNavigationOptions = {
  headerShown: false,
  animation: 'none',
  freezeOnBlur: true,
  gestureEnabled: false,
  presentation: coveredScreens.presentation.card,
};
