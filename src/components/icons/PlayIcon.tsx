import Svg, { Path } from 'react-native-svg';

export function PlayIcon({ width = 11, height = 13, color = 'white' }) {
  return (
    <Svg color={color} width={width} height={height} viewBox="0 0 11 13" aria-hidden>
      <Path
        fill="currentColor"
        d="M0 1.5C0 .35 1.25-.37 2.25.2l8 5c1 .58 1 2.02 0 2.6l-8 5C1.25 13.37 0 12.65 0 11.5Z"
      />
    </Svg>
  );
}
