/*
 * Draws a strip along one edge of its parent with a teal gradient that is strongest at that edge
 * and fades to nothing inwards. The caller owns the progress, so several bands can breathe from
 * one value.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { gradientBackground } from '@/components/surfaces/gradientBackground';
import { useRimGlowOpacity } from './rimGlow';

const OPPOSITE = { top: 'bottom', bottom: 'top', left: 'right', right: 'left' } as const;
const TEAL_FADE =
  'rgba(15, 117, 122, 0.4) 0%, rgba(15, 117, 122, 0.16) 35%, rgba(15, 117, 122, 0) 100%';

interface RimGlowBandProps {
  edge: keyof typeof OPPOSITE;
  /**
   * The height of a band at the top or bottom, the width of one at the left or right.
   */
  thickness: number;
  /** Of `useRimGlowProgress`. */
  progress: SharedValue<number>;
  /**
   * Bands given different phases brighten and dim in turn.
   */
  phase: 0 | 1;
}

/** Light that falls inwards from one edge of its parent. */
export function RimGlowBand({ edge, thickness, progress, phase }: RimGlowBandProps) {
  const glow = useRimGlowOpacity(progress, phase);
  const place =
    edge === 'top' || edge === 'bottom'
      ? { [edge]: 0, left: 0, right: 0, height: thickness }
      : { [edge]: 0, top: 0, bottom: 0, width: thickness };
  const fill = gradientBackground(`linear-gradient(to ${OPPOSITE[edge]}, ${TEAL_FADE})`);
  return <Animated.View style={[styles.band, place, fill, glow]} />;
}

const styles = StyleSheet.create({ band: { position: 'absolute', pointerEvents: 'none' } });
