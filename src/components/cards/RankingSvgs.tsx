/*
 * Holds the numerals 1 to 10 as single lines and draws them with an outline. Each entry pairs a
 * path with the box it was laid out in; the badge scales that box, and NumeralDrawing uses it as
 * the viewBox, so the path itself stays unchanged at any size.
 */
import Svg, { Path } from 'react-native-svg';

export interface NumeralColors {
  /**
   * The rim that stays visible around the fill.
   */
  stroke: string;
  fill: string;
}

interface Numeral {
  baseWidth: number;
  baseHeight: number;
  /**
   * Path data for the middle of the stroke, in units of the base box. It must keep about 5.5
   * units, half the wider stroke, from the edges, or the outline is cut off.
   */
  line: string;
}

/**
 * The type promises a numeral for any number, but only 1 to 10 exist, so check the range before a
 * lookup.
 */
export const RankingSvgs: Readonly<Record<number, Numeral>> = {
  1: { baseWidth: 28, baseHeight: 45, line: 'M6 14 18 6.5V39' },
  2: {
    baseWidth: 33,
    baseHeight: 46,
    line: 'M6.5 15C6.5 3 26.5 3 26.5 15.5 26.5 24 12 29 7 40H27',
  },
  3: {
    baseWidth: 33,
    baseHeight: 46,
    line: 'M7 12C10 3.5 26 4 26 14c0 5.5-5 8.5-10.5 8.5C22 22.5 27 25.5 27 31.5 27 42 9 43 6 34',
  },
  4: { baseWidth: 38, baseHeight: 47, line: 'M26 41V6L6 31H32' },
  5: {
    baseWidth: 36,
    baseHeight: 48,
    line: 'M28 6H11L8.5 23C16 17 30 19.5 30 30.5 30 44 10 45 6 36',
  },
  6: {
    baseWidth: 36,
    baseHeight: 48,
    line: 'M26.5 7C15 3 6 12 6 29c0 17 24 17 24 1.5C30 17 10 16 6.3 29',
  },
  7: { baseWidth: 33, baseHeight: 47, line: 'M6 6H27L13 41' },
  8: {
    baseWidth: 36,
    baseHeight: 49,
    line: 'M18 23C3.5 23 4.5 6 18 6s14.5 17 0 17C2 23 2 43 18 43s16-20 0-20Z',
  },
  9: {
    baseWidth: 36,
    baseHeight: 48,
    line: 'M9.5 41C21 45 30 36 30 19 30 2 6 2 6 17.5 6 31 26 32 29.7 19',
  },
  10: {
    baseWidth: 57,
    baseHeight: 49,
    line: 'M5.5 10 9.5 6V43M36 6C15.5 6 15.5 43 36 43S56.5 6 36 6Z',
  },
};

interface NumeralDrawingProps {
  numeral: Numeral;
  width: number;
  height: number;
  colors: NumeralColors;
}

/** A numeral is one line, drawn wide in the outline's colour and then narrower in the fill's. */
export function NumeralDrawing({ numeral, width, height, colors }: NumeralDrawingProps) {
  // The order matters: the wide stroke would cover the narrow one if it came second. Widths of 11
  // and 8 leave a rim of 1.5 units on each side.
  return (
    <Svg
      aria-hidden
      width={width}
      height={height}
      viewBox={`0 0 ${numeral.baseWidth} ${numeral.baseHeight}`}
      fill="none"
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Path d={numeral.line} stroke={colors.stroke} strokeWidth={11} />
      <Path d={numeral.line} stroke={colors.fill} strokeWidth={8} />
    </Svg>
  );
}
