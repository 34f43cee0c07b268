/*
 * Draws the name as vector strokes with a small filled star as its accent.
 */
import Svg, { Path } from 'react-native-svg';

/**
 * Each M lifts the pen and begins a new stroke, in units of the 160 by 38 view box.
 */
const LETTERS =
  'M20 31V15.4c0-5.3 6.5-7.6 9.8-3.4L38 22.5l8.2-10.5c3.3-4.2 9.8-1.9 9.8 3.4V31' +
  'M67.4 17.6V31M78.4 31V17.6M78.4 24.4c0-4.4 2.9-7 7.3-6.7' +
  'M92 23.7h14.6a7.3 7.3 0 1 0-2.42 5.42M116.2 7.6V31' +
  'M124.7 23.7a7.3 7.3 0 1 0 14.6 0a7.3 7.3 0 1 0-14.6 0';

/** The app's name in the strokes of its mark, for dark grounds. */
export function Wordmark({ width, height }: { width: number; height: number }) {
  // A size of another ratio than the view box leaves blank margins and does not distort the
  // letters.
  return (
    <Svg
      color="#FFFFFF"
      width={width}
      height={height}
      viewBox="0 0 160 38"
      accessibilityLabel="Mirelo"
    >
      <Path
        d={LETTERS}
        fill="none"
        stroke="currentColor"
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        fill="#FFE3A8"
        d="M67.4.9c.9 4.3 2.4 5.8 6.7 6.7-4.3.9-5.8 2.4-6.7 6.7-.9-4.3-2.4-5.8-6.7-6.7 4.3-.9 5.8-2.4 6.7-6.7Z"
      />
    </Svg>
  );
}
