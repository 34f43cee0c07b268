import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { S } from '@/platform/display/scaling';
import { bannerHeight } from '@/screens/home/chrome/bannerMotion';

const RADIUS = S(19.875);
const ROW_PITCH = S(18);
const ARCS_PER_CENTRE = 6;

/** Faint rows of waves over the whole banner. */
export function StreakBannerDecoration({
  topInset,
  paint = '#A4EB5C',
}: {
  topInset: number;
  paint?: string;
}) {
  const width = useColumnWidth();
  const height = bannerHeight(topInset);

  return (
    <Svg aria-hidden width={width} height={height} style={StyleSheet.absoluteFill}>
      <Path
        d={buildGridPath(width, height)}
        fill="none"
        stroke={paint}
        strokeWidth={S(1)}
        strokeOpacity={0.04}
      />
    </Svg>
  );
}

/** The centres reach a step beyond every edge, and every other row is shifted by half a step. */
function buildGridPath(width: number, height: number): string {
  let path = '';
  for (let row = -1; row <= Math.ceil(height / ROW_PITCH) + 1; row++) {
    const shift = row % 2 === 0 ? 0 : RADIUS;
    for (let column = -1; column <= Math.ceil(width / (2 * RADIUS)) + 1; column++) {
      path += arcsAround(column * 2 * RADIUS + shift, row * ROW_PITCH);
    }
  }
  return path;
}

/** The lower halves of concentric circles. */
function arcsAround(x: number, y: number): string {
  return Array.from({ length: ARCS_PER_CENTRE }, (_, index) => {
    const radius = (RADIUS * (index + 1)) / ARCS_PER_CENTRE;
    const [left, right, r, top] = [x - radius, x + radius, radius, y].map((n) => n.toFixed(1));
    return `M${left} ${top}A${r} ${r} 0 0 0 ${right} ${top}`;
  }).join('');
}
