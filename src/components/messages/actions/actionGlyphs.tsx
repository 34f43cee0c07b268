/*
 * Draws small vector icons for message actions, most of them in a colour given by the caller and
 * the tick in fixed black. Two go through LineIcon, which takes a size, a colour and a line width;
 * the other two draw straight on an Svg and spread ROUND_LINES. That constant is declared last,
 * which works because the components read it only when they render.
 */
import Svg, { Path } from 'react-native-svg';
import { LineIcon } from '@/components/icons/lineIcons';
import { S } from '@/platform/display/scaling';

export function ContinueGlyph({ color }: { color: string }) {
  return (
    <LineIcon size={S(16)} color={color} width={2.2}>
      <Path d="M3 5.5v13l9-6.5ZM13 5.5v13l9-6.5Z" fill="currentColor" />
    </LineIcon>
  );
}

export function RegenerateGlyph({ color }: { color: string }) {
  return (
    <LineIcon size={S(16)} color={color} width={2.3}>
      <Path d="M3 11a9.05 9.05 0 0 1 16-4.7L21 8.5M21 3v5.5h-5.5" />
      <Path d="M21 13a9.05 9.05 0 0 1-16 4.7L3 15.5M3 21v-5.5h5.5" />
    </LineIcon>
  );
}

/**
 * The root's fill is none, so the two sound arcs stay open lines, while the speaker's body sets a
 * fill of its own.
 */
export function SpeakerGlyph({ color }: { color: string }) {
  return (
    <Svg
      aria-hidden
      color={color}
      width={S(16)}
      height={S(14)}
      viewBox="0 0 16 14"
      stroke="currentColor"
      {...ROUND_LINES}
    >
      <Path d="M1 4.8h2.6L7.3 1.6v10.8L3.6 9.2H1Z" fill="currentColor" />
      <Path d="M10.3 4.6a3.5 3.5 0 0 1 0 4.8M12.8 2.2a6.8 6.8 0 0 1 0 9.6" />
    </Svg>
  );
}

/**
 * The 7.5 by 6 box is drawn at 5 by 4, so the stroke of 1.5 comes out 1 wide before scaling.
 */
export function ReadyMark() {
  return (
    <Svg aria-hidden width={S(5)} height={S(4)} viewBox="0 0 7.5 6" stroke="black" {...ROUND_LINES}>
      <Path d="m.8 3.2 2 2L6.7.8" />
    </Svg>
  );
}

const ROUND_LINES = {
  fill: 'none',
  strokeWidth: 1.5,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;
