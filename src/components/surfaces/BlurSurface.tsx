import { BlurView } from '@sbaiahmed1/react-native-blur';
import type { ViewProps } from 'react-native';

export interface BlurSurfaceProps extends ViewProps {
  blurType: 'dark' | 'light' | 'xlight';
  /** From 0 to 100. */
  blurAmount?: number;
  overlayColor?: string;
  /** Used where the user has asked for less transparency. */
  reducedTransparencyFallbackColor?: string;
}

export function BlurSurface(props: BlurSurfaceProps) {
  return <BlurView {...props} />;
}
