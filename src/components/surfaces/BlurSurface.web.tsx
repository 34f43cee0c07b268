/*
 * Blurs what lies behind a view with the CSS backdrop filter and lays a half-transparent tint over
 * it. The tint comes after the caller's style, so it wins over a background set there.
 */
import { View, type ViewStyle } from 'react-native';
import type { BlurSurfaceProps } from './BlurSurface';

const TINTS = {
  dark: 'rgba(25,25,25,0.45)',
  light: 'rgba(249,249,249,0.45)',
  xlight: 'rgba(255,255,255,0.65)',
};

export function BlurSurface({
  blurType,
  blurAmount = 10,
  overlayColor,
  reducedTransparencyFallbackColor,
  style,
  ...viewProps
}: BlurSurfaceProps) {
  // A fully transparent overlay counts as none, and the blur type's tint is used.
  const hasOverlay = overlayColor && overlayColor !== 'transparent';
  return (
    <View
      {...viewProps}
      style={[
        style,
        { backgroundColor: hasOverlay ? overlayColor : TINTS[blurType] },
        { backdropFilter: `blur(${blurAmount}px)` } as ViewStyle,
      ]}
    />
  );
}
