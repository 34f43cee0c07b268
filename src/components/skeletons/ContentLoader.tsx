/*
 * Draws placeholder shapes at fixed positions inside a box of a given size and lets a band of
 * light pass over them. Layout code builds the shapes with rect and circle, and ContentLoader
 * turns each into a clipped view with its own light. All the lights share one width, one left edge
 * and one animation, so the separate pieces read as a single sweep.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSAnimationProperties, useReducedMotion } from 'react-native-reanimated';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';

export interface Shape {
  /**
   * Measured from the loader's top left corner. No two shapes of one loader may share both x and
   * y, since the pair is the React key.
   */
  x: number;
  y: number;
  width: number;
  height: number;
  radius: number;
}

interface ContentLoaderProps {
  width: number;
  height: number;
  shapes: Shape[];
  highlightOpacity?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * Grey shapes under one light that sweeps across them. The light is a style animation, so it keeps
 * moving while the app is busy preparing the content.
 */
export function ContentLoader({
  width,
  height,
  shapes,
  highlightOpacity = theme.colors.skeletonForegroundOpacity,
  style,
}: ContentLoaderProps) {
  // With reduced motion the lights are left out and the plain shapes remain.
  const isStill = useReducedMotion();

  return (
    <View aria-hidden style={[{ width, height }, style]}>
      {shapes.map((shape) => (
        <View
          key={`${shape.x}:${shape.y}`}
          style={[
            styles.shape,
            {
              left: shape.x,
              top: shape.y,
              width: shape.width,
              height: shape.height,
              borderRadius: shape.radius,
            },
          ]}
        >
          {!isStill && (
            // As wide as the loader and placed at its left edge: every shape shows its part of it.
            <Animated.View
              style={[styles.light, { left: -shape.x, width, opacity: highlightOpacity }, SWEEP]}
            />
          )}
        </View>
      ))}
    </View>
  );
}

export function rect(x: number, y: number, width: number, height: number, radius = 4): Shape {
  return { x, y, width, height, radius };
}

/**
 * Takes a centre where rect takes a corner: circle(35, 35, 35) becomes a 70 by 70 square at 0, 0
 * with radius 35.
 */
export function circle(centreX: number, centreY: number, radius: number): Shape {
  return rect(centreX - radius, centreY - radius, 2 * radius, 2 * radius, radius);
}

/**
 * The percentages refer to the light's own width, which is the loader's, so it starts just outside
 * the left edge and ends just outside the right one.
 */
const SWEEP: CSSAnimationProperties = {
  animationName: {
    from: { transform: [{ translateX: '-100%' }] },
    to: { transform: [{ translateX: '100%' }] },
  },
  animationDuration: '2s',
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
};

/**
 * Has to be a six-digit hex colour, because the gradient appends 00 to it as a transparent alpha.
 */
const HIGHLIGHT = palette.neutral[900];

const styles = StyleSheet.create({
  shape: { position: 'absolute', overflow: 'hidden', backgroundColor: palette.background },
  light: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    ...gradientBackground(
      `linear-gradient(to right, ${HIGHLIGHT}00, ${HIGHLIGHT} 50%, ${HIGHLIGHT}00)`,
    ),
  },
});
