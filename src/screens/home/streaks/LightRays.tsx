/*
 * Draws a faint fan of white rays that starts above the top edge and fades towards the bottom. The
 * fan is one path string, joined once when the module loads, and each render only adds the
 * gradient.
 */
import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

const RAYS = 12;
const LENGTH = 620;
const CENTRE_X = 180;

/** Light that falls from above the top edge and is lost on its way down. */
export function LightRays({ height }: { height: number }) {
  // On the web `url(#…)` looks through the whole page, so each instance needs an id of its own.
  const fading = `rays${useId()}`;
  return (
    <Svg
      aria-hidden
      width="100%"
      height={height}
      viewBox="0 0 360 400"
      preserveAspectRatio="xMidYMin slice"
      opacity={0.02}
    >
      <Defs>
        <LinearGradient id={fading} x1="0" y1="0" x2="0" y2="400" gradientUnits="userSpaceOnUse">
          <Stop offset="0.4" stopColor="#FFFFFF" />
          <Stop offset="1" stopColor="#FFFFFF" stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path d={ALL_RAYS} fill={`url(#${fading})`} />
    </Svg>
  );
}

const ALL_RAYS = Array.from({ length: RAYS }, (_, index) => ray(index)).join('');

function ray(index: number): string {
  const edge = (share: number) => {
    // Ray 0 spans 0.2/12 to 0.8/12 of a half turn, which is 3 to 12 degrees, and ray 1 starts at
    // 18: a 6 degree gap.
    const angle = ((index + share) / RAYS) * Math.PI;
    return `${CENTRE_X + LENGTH * Math.cos(angle)},${LENGTH * Math.sin(angle)}`;
  };
  return `M${CENTRE_X},-40L${edge(0.2)}L${edge(0.8)}Z`;
}
