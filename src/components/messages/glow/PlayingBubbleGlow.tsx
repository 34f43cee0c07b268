/*
 * Lays a breathing teal light over a bubble as long as the store says that its message is being
 * read aloud. The outer component only watches the store; the inner one owns the animation and the
 * drawing, so a silent bubble runs neither.
 */
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Defs, Ellipse, RadialGradient, Stop } from 'react-native-svg';
import { S } from '@/platform/display/scaling';
import { useIsReadAloudPlaying } from '@/services/audio/audioPlaybackStore';
import { palette } from '@/theme/palette';
import { theme } from '@/theme/theme';
import { useRimGlowOpacity, useRimGlowProgress } from './rimGlow';

const TEAL = palette.teal[500];

/** Lights both ends of a bubble while its message is read aloud. */
export function PlayingBubbleGlow({ messageId }: { messageId: string }) {
  return useIsReadAloudPlaying(messageId) ? <Glow /> : null;
}

function Glow() {
  // Can be enabled for good, because this component is mounted only during playback.
  const breathing = useRimGlowOpacity(useRimGlowProgress({ enabled: true }));
  // SVG finds a gradient by its id, and on a web page ids are shared by the whole document, so
  // each glow needs its own.
  const id = `bubbleRimGlow${useId()}`;

  return (
    <Animated.View testID="bubble_glow" style={[styles.layer, breathing]}>
      <Svg aria-hidden width="100%" height="100%">
        <Defs>
          <RadialGradient id={id} cx="50%" cy="50%" rx="50%" ry="50%">
            <Stop offset="0%" stopColor={TEAL} stopOpacity={0.45} />
            <Stop offset="40%" stopColor={TEAL} stopOpacity={0.15} />
            <Stop offset="100%" stopColor={TEAL} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        {['0%', '100%'].map((cx) => (
          <Ellipse key={cx} cx={cx} cy="50%" rx={S(28)} ry="50%" fill={`url(#${id})`} />
        ))}
      </Svg>
    </Animated.View>
  );
}

/**
 * The ellipses are centred on the left and right edges. Their outer halves fall outside this layer
 * and are cut off, which leaves the light strongest at the rim.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderRadius: theme.borderRadius.lg,
    pointerEvents: 'none',
    // A layer of its own: a browser would paint the whole bubble again in every frame.
    backfaceVisibility: 'hidden',
  },
});
