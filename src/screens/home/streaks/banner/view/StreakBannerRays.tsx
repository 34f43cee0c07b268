/*
 * Draws a fan of faint white wedges as a single path, sized to the column's width and the banner's
 * height.
 */
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { V } from '@/platform/display/scaling';
import { bannerHeight } from '@/screens/home/chrome/bannerMotion';

const RAYS = 14;
const SOURCE_BELOW_BANNER = V(100);

/** Light that fans out from a point below the banner. Only what falls within the banner is drawn. */
export function StreakBannerRays({ topInset }: { topInset: number }) {
  const width = useColumnWidth();
  const height = bannerHeight(topInset);

  return (
    <Svg aria-hidden width={width} height={height} style={StyleSheet.absoluteFill}>
      <Path
        d={raysFrom(width / 2, height + SOURCE_BELOW_BANNER)}
        fill="#FFFFFF"
        fillOpacity={0.035}
      />
    </Svg>
  );
}

function raysFrom(x: number, y: number): string {
  // The sum of both sides is never shorter than the diagonal, so the rays reach as far as the
  // banner's top corners.
  const length = x + y;
  const edge = (step: number) => {
    const angle = (step / RAYS) * Math.PI;
    return `${x + length * Math.cos(angle)},${y - length * Math.sin(angle)}`;
  };
  // A ray fills the middle half of its slot of 180 / 14, about 12.9 degrees: the first spans
  // roughly 3.2 to 9.6 degrees, and the gap after it is as wide.
  const ray = (index: number) => `M${x},${y}L${edge(index + 0.25)}L${edge(index + 0.75)}Z`;
  return Array.from({ length: RAYS }, (_, index) => ray(index)).join('');
}
