import { useState } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { RIBBON_SLIDE_MS, useRibbonRoom, useStandsAtBottom } from './bottomEdge';

interface BottomBarProps extends Omit<ViewProps, 'onLayout'> {
  /** The height of what lies beneath it, where its screen does not end above that. */
  standsOn?: number;
}

/**
 * What a user needs at the end of a screen or sheet. Toasts stand above it, and it glides to its new
 * place when the offline ribbon comes and goes.
 */
export function BottomBar({ standsOn, style, ...view }: BottomBarProps) {
  const ribbonRoom = useRibbonRoom();
  const ground = standsOn ?? ribbonRoom;
  const glide = useGlide(ground);
  const [height, setHeight] = useState(0);
  const { bottom } = StyleSheet.flatten(style) ?? {};
  const gap = typeof bottom === 'number' ? bottom : 0;
  useStandsAtBottom(height && ground + gap + height);

  return (
    <Animated.View
      {...view}
      style={[style, standsOn !== undefined && { marginBottom: standsOn }, glide]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    />
  );
}

/** The layout has moved it at once; this begins where it was. */
function useGlide(ground: number): CSSAnimationProperties | undefined {
  const [place, setPlace] = useState<{ ground: number; glide?: CSSAnimationProperties }>({
    ground,
  });
  if (place.ground !== ground) setPlace({ ground, glide: glideFrom(ground - place.ground) });
  return place.glide;
}

const glideFrom = (translateY: number): CSSAnimationProperties => ({
  animationName: { from: { transform: [{ translateY }] }, to: { transform: [{ translateY: 0 }] } },
  animationDuration: RIBBON_SLIDE_MS,
  animationTimingFunction: 'ease-in-out',
});
