import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import type { SpinnerProps } from './Spinner';
import { SPINNER_BOX, SPINNER_DOTS, SPINNER_TURN_MS } from './spinnerDots';

/**
 * Drawn without the animation player: the first spinner shows before the player could have been
 * loaded, and a style animation keeps turning while the page is busy starting.
 */
export function Spinner({ size, color }: SpinnerProps) {
  return (
    <Animated.View style={{ width: size, height: size, ...TURNING }}>
      <Svg
        aria-hidden
        color={color}
        width={size}
        height={size}
        viewBox={`0 0 ${SPINNER_BOX} ${SPINNER_BOX}`}
      >
        {SPINNER_DOTS.map(({ x, y, radius, opacity }) => (
          <Circle key={opacity} cx={x} cy={y} r={radius} fill="currentColor" opacity={opacity} />
        ))}
      </Svg>
    </Animated.View>
  );
}

const TURNING: CSSAnimationProperties = {
  animationName: {
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: '360deg' }] },
  },
  animationDuration: SPINNER_TURN_MS,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
};
