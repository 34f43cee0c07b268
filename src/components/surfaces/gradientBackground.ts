import type { ViewStyle } from 'react-native';

/** A CSS gradient as a view's background, without a view of its own. */
export function gradientBackground(gradient: string): ViewStyle {
  return { experimental_backgroundImage: gradient };
}
