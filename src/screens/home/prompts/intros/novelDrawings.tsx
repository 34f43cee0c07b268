/*
 * Draws the pictures of the chat novels sheet as SVG, hidden from screen readers. Each has a fixed
 * coordinate system in its `viewBox`, and the default `size` equals that system's width.
 * `PinkToViolet` puts a gradient into the drawing under an id, which the shapes then use through
 * `url(#…)`.
 */
import Svg, { Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { S } from '@/platform/display/scaling';

interface DrawingProps {
  /**
   * Changes the width only, while the height is fixed. SVG fits the drawing into the box without
   * stretching it, so a book of size 230 would still be 115 wide, with empty room on both sides.
   */
  size?: number;
}

/** An open book with two chat bubbles on its pages. */
export function ChatNovelsBookIcon({ size = 115 }: DrawingProps) {
  // The gradient ids differ between the drawings, because on the web an id belongs to the whole
  // page.
  return (
    <Svg aria-hidden width={S(size)} height={S(86)} viewBox="0 0 115 86">
      <PinkToViolet id="novelsTint" x={0} y={86} />
      <Rect y={17} width={115} height={69} rx={9} fill="#320F68" />
      <Rect y={17} width={115} height={69} rx={9} fill="url(#novelsTint)" opacity={0.3} />
      <Path
        d="M57.5 11C46 1 28-1 11 3q-3 1-3 4v63q0 4 4 3c17-3 34-1 45.5 7C69 72 86 70 103 73q4 1 4-3V7q0-3-3-4C87-1 69 1 57.5 11Z"
        fill="#F3EDFF"
      />
      <Path d="M57.5 12v66" stroke="#D9CBF5" strokeWidth={1.5} strokeLinecap="round" />
      <Bubble
        outline="M18 37V26a10 10 0 0 1 10-10h24a10 10 0 0 1 0 21Z"
        fill="#E544ED"
        x={31}
        y={26.5}
      />
      <Bubble
        outline="M97 63V52a10 10 0 0 0-10-10H63a10 10 0 0 0 0 21Z"
        fill="#7C44ED"
        x={66}
        y={52.5}
      />
    </Svg>
  );
}

/**
 * `x` and `y` place the first of three dots. Each dot is a stroke of length 0.1 whose round ends
 * make it a disc 4.6 across. The dots lie 9.1 apart, so an `x` of 31 puts them at 31, 40.1 and
 * 49.2.
 */
function Bubble({ outline, fill, x, y }: { outline: string; fill: string; x: number; y: number }) {
  return (
    <>
      <Path d={outline} fill={fill} stroke="#EBE1FF" strokeWidth={2} strokeLinejoin="round" />
      <Path
        d={`M${x} ${y}h.1m9 0h.1m9 0h.1`}
        stroke="#FFFFFF"
        strokeWidth={4.6}
        strokeLinecap="round"
      />
    </>
  );
}

/**
 * Two stars of four points, the large one around (17, 16) and the small one around (5, 5).
 */
export function SparklingIcon({ size = 26 }: DrawingProps) {
  return (
    <Svg aria-hidden width={S(size)} height={S(25)} viewBox="0 0 26 25">
      <Path
        d="M17 7q1.5 7.5 9 9-7.5 1.5-9 9-1.5-7.5-9-9 7.5-1.5 9-9Z"
        fill="#8A55FD"
        opacity={0.4}
      />
      <Path d="M5 0q.8 4.2 5 5-4.2.8-5 5Q4.2 5.8 0 5q4.2-.8 5-5Z" fill="#FFFFFF" opacity={0.4} />
    </Svg>
  );
}

/** The word "New", written by hand and underlined. */
export function NewTextIcon({ size = 54 }: DrawingProps) {
  // One pen for the word and its underline. `as const` keeps `'round'` from widening to `string`,
  // which the path's props would not accept.
  const pen = {
    stroke: 'url(#novelsPen)',
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  } as const;
  return (
    <Svg aria-hidden width={S(size)} height={S(45)} viewBox="0 0 54 45" fill="none">
      <PinkToViolet id="novelsPen" x={54} y={0} />
      <Path
        d="M4 30c.6-7 .8-13 .5-20 3.5 6 7 12.5 11.5 17.5.8-7 .6-14 0-21M22 21.5c4-.3 7.5-2 7-4.8-.6-3-6.8-2-7.3 3.6-.5 6 5.3 6.6 9.3 2.7M34 13.5c.6 4 1.6 7.7 3.5 10 2-2.3 3.3-5.3 4.2-8.5 1 3 2.5 5.5 4.5 7 2.3-3 3.5-7 3.5-11.5"
        strokeWidth={2.8}
        {...pen}
      />
      <Path d="M6 39c13-4.5 28-7.5 43-8.5" strokeWidth={2} {...pen} />
    </Svg>
  );
}

/** From the drawing's corner to the point. */
function PinkToViolet({ id, x, y }: { id: string; x: number; y: number }) {
  // `userSpaceOnUse` measures the gradient in the drawing's units and not in each shape's own box,
  // so the word and its underline share one run of colour. The point (0, 86) makes it run
  // downwards, (54, 0) to the right.
  return (
    <Defs>
      <LinearGradient id={id} x1={0} y1={0} x2={x} y2={y} gradientUnits="userSpaceOnUse">
        <Stop offset={0} stopColor="#FF3BE7" />
        <Stop offset={1} stopColor="#9761FF" />
      </LinearGradient>
    </Defs>
  );
}
