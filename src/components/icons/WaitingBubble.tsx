import Svg, { Circle, Defs, Ellipse, LinearGradient, Path, Stop } from 'react-native-svg';
import { S } from '@/platform/display/scaling';

/** A speech bubble that waits for another one, which is only an outline so far. */
export function WaitingBubble() {
  return (
    <Svg width={S(150)} height={S(125)} viewBox="0 0 150 125" aria-hidden>
      <Defs>
        <LinearGradient id="waiting-bubble" x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#FF8B61" />
          <Stop offset="1" stopColor="#D92650" />
        </LinearGradient>
      </Defs>
      <Ellipse cx="75" cy="64" rx="70" ry="58" fill="#16151F" />
      <Path
        fill="url(#waiting-bubble)"
        d="M54 20c21 0 36 13 36 31S75 82 54 82c-3.7 0-7.2-.4-10.4-1.2-4.4 3.8-10.2 6.2-17 7-1.4.1-2.1-1.4-1.3-2.4 2.9-3.4 4.4-7 4.8-10.6C22.4 69.2 18 60.7 18 51c0-18 15-31 36-31Z"
      />
      <Circle cx="43" cy="46" r="4" fill="#fff" />
      <Circle cx="66" cy="46" r="4" fill="#fff" />
      <Path
        d="M44 59c4 8 17 8 21 0"
        fill="none"
        stroke="#fff"
        strokeWidth="3.6"
        strokeLinecap="round"
      />
      <Path
        d="M108 60c14.5 0 25 9 25 21.5 0 6.7-3 12.5-8 16.5.3 2.5 1.4 5 3.4 7.3.6.7.1 1.8-.9 1.7-4.7-.6-8.8-2.2-11.9-4.8-2.4.5-4.9.8-7.6.8-14.5 0-25-9-25-21.5S93.5 60 108 60Z"
        fill="#2B2A38"
        stroke="#7D7B92"
        strokeWidth="1.6"
        strokeDasharray="3 4.5"
        strokeLinecap="round"
      />
      <Path d="M108 74v15M100.5 81.5h15" stroke="#B9B7CC" strokeWidth="3" strokeLinecap="round" />
      <Path
        d="M112 22c1 6 3 8 9 9-6 1-8 3-9 9-1-6-3-8-9-9 6-1 8-3 9-9ZM127 41c.5 3 1.5 4 4.5 4.5-3 .5-4 1.5-4.5 4.5-.5-3-1.5-4-4.5-4.5 3-.5 4-1.5 4.5-4.5Z"
        fill="#FFE3A8"
      />
    </Svg>
  );
}
