/*
 * Sets a CSS gradient as a view's backgroundImage on the web.
 */
import type { ViewStyle } from 'react-native';

export function gradientBackground(gradient: string): ViewStyle {
  return { backgroundImage: gradient } as ViewStyle;
}
