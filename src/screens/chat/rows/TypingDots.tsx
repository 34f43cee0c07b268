/*
 * Draws a row of dots that swell one after another without end. All of them share one keyframe
 * animation and differ just in its delay, so no state or timer is needed here.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';

const LOOP_MS = 1600;
/**
 * The peak comes at 15% of the loop, which is 240 ms, so each next dot starts to grow when the one
 * before is at full size. The values are also the React keys, so they must stay distinct.
 */
const DELAYS_MS = [0, 240, 480];
const DOT = S(5.6);
const PITCH = S(6.9);
/**
 * Used at 0%, 30% and 100%: a dot moves for the first 480 ms of its loop and rests for the other
 * 1120 ms.
 */
const REST = { transform: [{ scale: 0.7 }] };

/** A style animation: it keeps its pace while the app is busy with the answer. */
const PULSE: CSSAnimationProperties = {
  animationName: { '0%': REST, '15%': { transform: [{ scale: 1 }] }, '30%': REST, '100%': REST },
  animationDuration: LOOP_MS,
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
  animationFillMode: 'backwards',
};

export function TypingDots() {
  return (
    <View style={styles.box}>
      {DELAYS_MS.map((animationDelay) => (
        <Animated.View key={animationDelay} style={{ ...DOT_STYLE, ...PULSE, animationDelay }} />
      ))}
    </View>
  );
}

const DOT_STYLE = {
  width: DOT,
  height: DOT,
  borderRadius: DOT / 2,
  backgroundColor: palette.neutral[500],
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: PITCH - DOT,
    width: S(48),
    height: S(24),
    marginVertical: S(2),
  },
});
