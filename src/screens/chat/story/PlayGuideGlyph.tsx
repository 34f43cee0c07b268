/*
 * Draws a small unfilled outline whose stroke is `currentColor`, so the `color` set on the `Svg`
 * tints it; `aria-hidden` keeps it away from screen readers.
 */
import Svg, { Path } from 'react-native-svg';
import { S } from '@/platform/display/scaling';

/** An open book. */
export function PlayGuideGlyph({ color }: { color: string }) {
  return (
    <Svg color={color} width={S(16)} height={S(14)} viewBox="0 0 16 14" aria-hidden>
      <Path
        d="M8 3.2C6.7 1.7 4.3 1 1 1.2v9.8c3.3-.2 5.7.5 7 2 1.3-1.5 3.7-2.2 7-2V1.2C11.7 1 9.3 1.7 8 3.2Zm0 0V13"
        fill="none"
        stroke="currentColor"
        strokeWidth={1.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
