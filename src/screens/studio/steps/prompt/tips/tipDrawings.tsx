/*
 * Draws three small decorative pictures as inline SVG and exports them as an ordered list. Each
 * has its own viewBox, which S scales to the display, and takes its colours from the palette. The
 * list names functions declared further down, which works because function declarations are
 * hoisted; arrow functions held in constants would throw there when the module loads.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';

const { info, primary, warning, yellow, neutral, white } = palette;

/** Of the first three tips that bring no icon of their own. */
export const TIP_DRAWINGS = [SceneDrawing, StakesDrawing, ToneDrawing];

/** A landscape at night. */
function SceneDrawing() {
  // Later shapes cover earlier ones, so the order runs from sky to far slope, near slope and snow.
  // The slopes end in arcs of radius 8 to match the background's rx; otherwise they would stick
  // out of its rounded corners.
  return (
    <Svg aria-hidden width={S(32)} height={S(32)} viewBox="0 0 32 32">
      <Rect width={32} height={32} rx={8} fill={info[800]} />
      <Circle cx={23} cy={9} r={3.6} fill={yellow[200]} />
      <Circle cx={7} cy={7} r={0.9} fill={info[100]} />
      <Circle cx={14} cy={5} r={0.6} fill={info[100]} />
      <Path d="M12 28l11-12 9 8a8 8 0 0 1-8 8H12z" fill={info[500]} />
      <Path d="M0 24l11-13 16.5 20.2A8 8 0 0 1 24 32H8a8 8 0 0 1-8-8z" fill={info[300]} />
      <Path d="M11 11l4.5 5.5-2.7-.7L11 18l-1.8-2.2-2.8.6z" fill={white} />
    </Svg>
  );
}

/** An arrow in the middle of a target. */
function StakesDrawing() {
  // The rings share the centre 14,16 and shrink from 14 to 2.4, each painted over the one before.
  // The arrow's shaft starts at that same point, so the two must move together.
  return (
    <Svg aria-hidden width={S(30)} height={S(30)} viewBox="0 0 30 30">
      <Circle cx={14} cy={16} r={14} fill={primary[500]} />
      <Circle cx={14} cy={16} r={10} fill={primary[50]} />
      <Circle cx={14} cy={16} r={6} fill={primary[500]} />
      <Circle cx={14} cy={16} r={2.4} fill={primary[50]} />
      <Path d="M14 16L25 5" stroke={neutral[900]} strokeWidth={2} strokeLinecap="round" />
      <Path d="M21.5 8.5V4l4-4 .7 3.8 3.8.7-4 4z" fill={yellow[400]} />
    </Svg>
  );
}

/** The two masks of the theatre. */
function ToneDrawing() {
  // For the eyes and the first mouth, which are open curves: without fill 'none' SVG would fill
  // them in black.
  const stroke = { fill: 'none', strokeWidth: 1.6, strokeLinecap: 'round' } as const;
  return (
    <Svg aria-hidden width={S(36)} height={S(36)} viewBox="0 0 36 36">
      <Path d="M1 3q10 3 20 0v11c0 7-5 11-10 11S1 21 1 14z" fill={info[400]} />
      <Path
        d="M5 11q1.7 1.5 3.4 0M13 11q1.7 1.5 3.4 0M7 19q4-4 8 0"
        stroke={info[900]}
        {...stroke}
      />
      <Path d="M14 11q10.5 3 21 0v11.5C35 30 30 34 24.5 34S14 30 14 22.5z" fill={warning[400]} />
      <Path d="M18.2 20q1.8-2.2 3.6 0M27.2 20q1.8-2.2 3.6 0" stroke={warning[900]} {...stroke} />
      <Path d="M19.5 24.5h10a5 5 0 0 1-10 0z" fill={warning[900]} />
    </Svg>
  );
}
