/*
 * Draws a decorative backdrop of three endlessly moving picture columns under a gradient. Loading
 * the module already starts fetching the remote pictures for a signed-out user, ahead of the first
 * render. The variant selects one configuration, which feeds the gradient, the tile height and the
 * travel of every column. Each column holds its pictures twice, so that a linear loop can restart
 * without a visible seam.
 */
import { useDeferredValue } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties, useReducedMotion } from 'react-native-reanimated';
import { OptimizedImage, preloadOptimizedImages } from '@/components/images/OptimizedImage';
import { useEntryFade } from '@/components/motion/animated';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { HEAVY_ANIMATIONS_ENABLED } from '@/platform/display/heavyAnimations';
import { S } from '@/platform/display/scaling';
import { useIsAppActive } from '@/platform/lifecycle/useIsAppActive';
import { useAuthStore } from '@/services/session/authStore';
import { theme } from '@/theme/theme';
import type { GridVariant } from '../authLayout';
import { SPLASH_IMAGES } from '../splashImages';
import {
  GAP,
  GRID_CONFIGS,
  type GridConfig,
  getTravel,
  PICTURES_IN_COLUMN,
  TILE_WIDTH,
} from './gridVariants';

const LOOP_MS = 25_000;
const FADE_IN_MS = 400;

// The pictures travel while the app still starts. Who is signed in does not see them.
if (!useAuthStore.getState().isAuthenticated) prefetchImages();

function prefetchImages(): void {
  // Only sources with a non-empty uri can be fetched ahead; for others the empty array makes
  // flatMap drop the entry.
  const addresses = SPLASH_IMAGES.flatMap((image) =>
    typeof image === 'object' && 'uri' in image && image.uri ? image.uri : [],
  );
  preloadOptimizedImages(addresses);
}

/** Three columns of pictures that move without end and fade into the background below. */
export function MovingImageGrid({ variant = 'classic' }: { variant?: GridVariant }) {
  const config = GRID_CONFIGS[variant];
  const { gradientColors, gradientLocations } = config;
  // Builds CSS colour stops: a location of 0.5 becomes "<color> 50%". Both arrays go by the same
  // index, and a colour without a location lands at 0%.
  const stops = gradientColors.map(
    (color, index) => `${color} ${(gradientLocations[index] ?? 0) * 100}%`,
  );

  // What people came for is drawn before the pictures behind it.
  const showsPictures = useDeferredValue(true, false);

  return (
    <View aria-hidden style={styles.grid}>
      {showsPictures && <Columns config={config} />}
      <View
        style={[StyleSheet.absoluteFill, gradientBackground(`linear-gradient(${stops.join(',')})`)]}
      />
    </View>
  );
}

function Columns({ config }: { config: GridConfig }) {
  // The outer columns move up and the middle one down. The offsets of 0, one step and half a step
  // keep the rows of neighbouring columns from lining up.
  const { staggerStep } = config;
  const { style: entryStyle } = useEntryFade(FADE_IN_MS);
  return (
    <Animated.View style={[styles.columns, entryStyle]}>
      <AnimatedColumn images={COLUMNS[0]} config={config} />
      <AnimatedColumn
        images={COLUMNS[1]}
        config={config}
        direction="down"
        initialOffset={-staggerStep}
      />
      <AnimatedColumn images={COLUMNS[2]} config={config} initialOffset={-0.5 * staggerStep} />
    </Animated.View>
  );
}

interface AnimatedColumnProps {
  images: readonly ImageSourcePropType[];
  config: GridConfig;
  direction?: 'up' | 'down';
  initialOffset?: number;
}

function AnimatedColumn({
  images,
  config,
  direction = 'up',
  initialOffset = 0,
}: AnimatedColumnProps) {
  // A column that may not move rests at its start position, so the grid is still filled.
  const isMoving = useIsMoving();
  // The restart is unseen only if start and end lie exactly one set of pictures apart:
  // PICTURES_IN_COLUMN times the tile height plus GAP. A change to the tile's height or margin
  // must therefore be matched in getTravel.
  const { start, end } = getTravel(config, direction, initialOffset);
  const tileStyle = [styles.tile, { height: config.imageHeight }];
  // A style animation costs the app's own thread nothing, also while it starts.
  const motion = loop(start, end);

  return (
    <View style={styles.column}>
      <Animated.View style={isMoving ? motion : { transform: [{ translateY: start }] }}>
        {images.map((image, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: every picture is there twice
          <OptimizedImage key={index} source={image} style={tileStyle} />
        ))}
      </Animated.View>
    </View>
  );
}

/**
 * Movement needs all three: a device setup that allows heavy animations, an app in the foreground,
 * and no system wish for reduced motion.
 */
function useIsMoving(): boolean {
  const isActive = useIsAppActive();
  const isReduced = useReducedMotion();
  return HEAVY_ANIMATIONS_ENABLED && isActive && !isReduced;
}

/**
 * Every column takes the same time for a pass, so its speed follows from the distance. Any easing
 * other than linear would make the movement pulse at each restart.
 */
function loop(start: number, end: number): CSSAnimationProperties {
  return {
    animationName: {
      from: { transform: [{ translateY: start }] },
      to: { transform: [{ translateY: end }] },
    },
    animationDuration: LOOP_MS,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  };
}

/**
 * Column 1 takes the pictures from PICTURES_IN_COLUMN up to twice that. SPLASH_IMAGES needs three
 * full sets, since slice returns fewer without complaint and the cast only vouches for the number
 * of columns. Doubling each set lets the second copy follow the first during the loop.
 */
const COLUMNS = [0, 1, 2].map((column) => {
  const first = column * PICTURES_IN_COLUMN;
  const pictures = SPLASH_IMAGES.slice(first, first + PICTURES_IN_COLUMN);
  return [...pictures, ...pictures];
}) as [ImageSourcePropType[], ImageSourcePropType[], ImageSourcePropType[]];

const styles = StyleSheet.create({
  grid: { flex: 1, backgroundColor: theme.colors.background },
  columns: { flex: 1, flexDirection: 'row', justifyContent: 'center', gap: GAP },
  column: { width: TILE_WIDTH, height: '100%', overflow: 'hidden' },
  tile: { width: '100%', marginBottom: GAP, borderRadius: S(12) },
});
