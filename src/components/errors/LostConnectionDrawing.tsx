/*
 * Draws a fixed picture in a 200 by 200 space that the view box scales to `size`, so line widths
 * grow with it: at a size of 240 a stroke of 4 comes out 4.8 wide. Its colours are written out
 * here and do not follow the theme.
 */
import Svg, { Circle, Defs, Ellipse, LinearGradient, Path, Stop } from 'react-native-svg';

/** Two speech bubbles whose thread has come apart. */
export function LostConnectionDrawing({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 200 200" aria-hidden>
      <Defs>
        <LinearGradient
          id="lost-bubble"
          x1="30"
          y1="40"
          x2="110"
          y2="130"
          gradientUnits="userSpaceOnUse"
        >
          <Stop offset="0" stopColor="#FF8B61" />
          <Stop offset="1" stopColor="#D92650" />
        </LinearGradient>
      </Defs>
      <Circle cx="100" cy="98" r="84" fill="#16151F" />
      <Ellipse cx="100" cy="172" rx="58" ry="7" fill="#0A0A10" />
      <Path
        fill="url(#lost-bubble)"
        d="M66 42c22 0 38 14 38 33s-16 33-38 33c-4 0-7.6-.5-11-1.3-4.6 4-10.8 6.6-18 7.4-1.4.2-2.2-1.4-1.3-2.5 3-3.6 4.6-7.4 5-11.2C32.5 94.3 28 85.3 28 75c0-19 16-33 38-33Z"
      />
      <Circle cx="53" cy="72" r="4.5" fill="#fff" />
      <Circle cx="79" cy="72" r="4.5" fill="#fff" />
      <Path
        d="M55 91c3-5 19-5 22 0"
        fill="none"
        stroke="#fff"
        strokeWidth="4"
        strokeLinecap="round"
      />
      <Path
        fill="#2B2A38"
        d="M138 88c18 0 31 11.5 31 27 0 8.4-3.8 15.8-9.9 20.8.3 3.1 1.6 6.2 4.1 9.1.8.9.1 2.2-1 2.1-5.9-.7-11-2.8-14.8-6-2.9.7-6 1-9.4 1-18 0-31-11.5-31-27s13-27 31-27Z"
      />
      <Path
        d="M126 112h.1M138 112h.1M150 112h.1"
        stroke="#7D7B92"
        strokeWidth="7"
        strokeLinecap="round"
      />
      <Path
        d="M104 64c10-7 20-7 28-1M146 70c2 3 3.5 6 4 10"
        fill="none"
        stroke="#FFE3A8"
        strokeWidth="4"
        strokeLinecap="round"
      />
      <Path d="m135 54 3-8M143 59l7-4" stroke="#FFE3A8" strokeWidth="3.5" strokeLinecap="round" />
    </Svg>
  );
}
