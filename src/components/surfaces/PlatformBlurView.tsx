/*
 * Chooses on each render between a real blur and a plain coloured view, by the device tier in the
 * cache. While the tier is unknown the view is tinted, and the first such render starts a probe.
 * Blur names are free strings here; they are narrowed to the three that BlurSurface accepts, or
 * reduced to dark or light for the tint.
 */
import { View, type ViewProps } from 'react-native';
import { logger } from '@/platform/diagnostics/logger';
import { getCachedDeviceTier, getDeviceTier } from '@/services/deviceTier';
import { BlurSurface, type BlurSurfaceProps } from './BlurSurface';

interface PlatformBlurViewProps extends Omit<BlurSurfaceProps, 'blurType'> {
  blurType?: string;
}

/** A blurred backdrop on devices with the memory for it, a flat tint on the others. */
export function PlatformBlurView({
  blurType = '',
  blurAmount,
  overlayColor,
  reducedTransparencyFallbackColor,
  style,
  children,
  testID,
  pointerEvents,
  ...blurProps
}: PlatformBlurViewProps) {
  // Taken out of the props because both branches need them.
  const viewProps: ViewProps = { testID, pointerEvents, children };

  if (!canBlur()) {
    const backgroundColor = fallbackColor(blurType, overlayColor, reducedTransparencyFallbackColor);
    return <View {...viewProps} style={[style, { backgroundColor }]} />;
  }
  return (
    <BlurSurface
      blurType={toKnownBlurType(blurType)}
      blurAmount={blurAmount}
      overlayColor={overlayColor}
      reducedTransparencyFallbackColor={reducedTransparencyFallbackColor}
      style={style}
      {...viewProps}
      {...blurProps}
    />
  );
}

/**
 * Shared by all views. It stays true after a successful probe and is reset only by a failure, so
 * that a later render can try again.
 */
let isProbing = false;

/** A device of unknown tier is probed once and blurs from the next view on. */
function canBlur(): boolean {
  // The probe's result is not used here: a later render finds the tier in the cache.
  const tier = getCachedDeviceTier();
  if (tier === null && !isProbing) {
    isProbing = true;
    getDeviceTier().catch((error) => {
      isProbing = false;
      logger.warn('[PlatformBlurView] Device tier unknown', error);
    });
  }
  return tier === 'high' || tier === 'mid';
}

/**
 * Exact names pass through; others are judged by whether they contain "dark", so "extraDark"
 * becomes dark and "prominent" light.
 */
export function toKnownBlurType(blurType: string): BlurSurfaceProps['blurType'] {
  if (blurType === 'dark' || blurType === 'light' || blurType === 'xlight') return blurType;
  return isDark(blurType) ? 'dark' : 'light';
}

/**
 * The first usable colour wins: reduced transparency, then an overlay that is not "transparent",
 * then a tint by blur type.
 */
function fallbackColor(blurType: string, overlay?: string, reducedTransparency?: string): string {
  if (reducedTransparency) return reducedTransparency;
  if (overlay && overlay !== 'transparent') return overlay;
  return isDark(blurType) ? 'rgba(0,0,0,0.6)' : 'rgba(255,255,255,0.85)';
}

function isDark(blurType: string): boolean {
  return /dark/i.test(blurType);
}
