/*
 * Shows a picture in a fixed 16:9 frame and moves from loading to shown or failed. The image is
 * mounted in all three states, since its own load and error events drive the change, but it stays
 * transparent until it has loaded. Meanwhile a placeholder with a moving band of light lies over
 * it, or the missing-picture notice once loading fails.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Icon } from '@/components/icons/Icon';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import type { PictureProps } from '@/components/markdown/MarkdownPicture';
import { MissingPicture } from '@/components/markdown/MissingPicture';
import { useAnimationCleanup, usePausableRepeat } from '@/components/motion/animated';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { S, V } from '@/platform/display/scaling';
import { getStoryColors } from '@/theme/storyColors';

const SIDE_PADDING = S(16);
const HEIGHT_SHARE = 9 / 16;
const SWEEP_MS = 1500;
const FADE_MS = 200;

/** A story's picture. Its frame has its size from the start, so the text around it never moves. */
export function StoryImage({ uri, alt }: PictureProps) {
  // A column narrower than both paddings would give a negative width, so it stops at 0.
  const width = Math.max(0, useColumnWidth() - 2 * SIDE_PADDING);
  // Without an address there is nothing to wait for, so the first render already shows the notice.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>(uri ? 'loading' : 'failed');
  const opacity = useSharedValue(0);
  useAnimationCleanup(opacity);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  // The state change takes the placeholder away at once, while the picture fades in over 200 ms.
  const show = () => {
    setState('shown');
    opacity.set(withTiming(1, { duration: FADE_MS }));
  };

  return (
    <View testID={`story_image_${state}`} style={[styles.frame, { width }]}>
      <Animated.View style={[StyleSheet.absoluteFill, fade]}>
        <OptimizedImage
          uri={uri}
          aria-label={alt}
          style={styles.picture}
          onLoad={show}
          onError={() => setState('failed')}
        />
      </Animated.View>
      {state === 'loading' && <Placeholder width={width} />}
      {state === 'failed' && <MissingPicture alt={alt} />}
    </View>
  );
}

function Placeholder({ width }: { width: number }) {
  const offset = useSharedValue(-width);
  // The band is put back at its start before the repeat begins, because `withRepeat` takes the
  // current value as the start of each round. Without that, a sweep begun again halfway would keep
  // looping over the shorter distance. The -1 repeats it without end.
  const sweep = () => {
    offset.set(-width);
    offset.set(withRepeat(withTiming(width, { duration: SWEEP_MS, easing: Easing.linear }), -1));
  };
  usePausableRepeat(sweep, [offset], { isFocused: useIsFocused() });
  // The order matters: moving first and rotating second keeps the path horizontal, while the
  // reverse would slide the band along its own tilted axis.
  const movement = useAnimatedStyle(() => ({
    transform: [{ translateX: offset.get() }, { rotate: '15deg' }],
  }));
  // For a width of 320 the frame is 180 high and the band is 192 by 360. Twice the frame's height
  // lets the tilted band still reach past the top and bottom edges.
  const bandSize = { width: 0.6 * width, height: 2 * width * HEIGHT_SHARE };

  return (
    <View style={[StyleSheet.absoluteFill, styles.placeholder]}>
      <Icon name="star-four-points-outline" size={S(28)} color="rgba(255,255,255,0.25)" />
      <Icon name="star-four-points" size={S(28)} color="#FFFFFF" />
      <Animated.View style={[styles.band, bandSize, movement]} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    // Inside a quote or a list there is less room.
    maxWidth: '100%',
    aspectRatio: 1 / HEIGHT_SHARE,
    marginVertical: V(4),
    borderRadius: S(8),
    backgroundColor: getStoryColors(true).cardBg,
  },
  picture: { width: '100%', height: '100%' },
  placeholder: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: S(8),
    pointerEvents: 'none',
    ...gradientBackground('linear-gradient(to bottom right, #3D3D3D, rgba(61,61,61,0.3))'),
  },
  band: {
    position: 'absolute',
    top: -V(40),
    left: 0,
    ...gradientBackground(
      'linear-gradient(to right, rgba(255,255,255,0), rgba(255,255,255,0.08), rgba(255,255,255,0))',
    ),
  },
});
