import Svg, { Path } from 'react-native-svg';

export function ShareIcon({ width = 17, height = 15, color = 'white' }) {
  return (
    <Svg color={color} width={width} height={height} viewBox="0 0 17 15" aria-hidden>
      <Path
        fill="currentColor"
        fillRule="evenodd"
        d="M8.6.9c0-.75.9-1.13 1.44-.61l6.7 6.4c.35.34.35.9 0 1.23l-6.7 6.4c-.54.52-1.44.14-1.44-.61v-2.9c-3.1.05-5.3 1.1-7.1 3.6-.47.65-1.5.33-1.5-.48C.1 8.3 3.3 4.4 8.6 3.85ZM10.1 2.42V5.3l-.73.02C5.2 5.45 2.5 7.8 1.7 11.9c2-1.85 4.5-2.6 7.65-2.6h.75v2.88l5.1-4.88Z"
      />
    </Svg>
  );
}
