import Svg, { Path } from 'react-native-svg';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';

/** A target of two open rings, with an arrow in its centre. */
export function ChallengeIcon({ size = S(12), color = palette.neutral[500] }) {
  return (
    <Svg aria-hidden color={color} width={size} height={size} viewBox="0 0 12 12">
      <Path
        d="M6.4 1.2A5 5 0 1 0 10.8 5.6M5.9 3.6A2.6 2.6 0 1 0 8.4 6.1M5.8 6.2 9 3"
        fill="none"
        stroke="currentColor"
        strokeLinecap="round"
      />
      <Path d="M8 4V2.1L9.9.2l.3 1.6 1.6.3L9.9 4Z" fill="currentColor" />
    </Svg>
  );
}
