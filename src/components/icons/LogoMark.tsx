import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

/** The app's mark; the same drawing as `assets/app/mark.svg`, which the icons are made from. */
export function LogoMark({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 120 120" accessibilityLabel="Mirelo">
      <Defs>
        <LinearGradient
          id="mark-bubble"
          x1="14"
          y1="10"
          x2="106"
          y2="112"
          gradientUnits="userSpaceOnUse"
        >
          <Stop offset="0" stopColor="#FF8B61" />
          <Stop offset="0.5" stopColor="#EF3340" />
          <Stop offset="1" stopColor="#B4175C" />
        </LinearGradient>
        <LinearGradient
          id="mark-letter"
          x1="30"
          y1="36"
          x2="92"
          y2="84"
          gradientUnits="userSpaceOnUse"
        >
          <Stop offset="0" stopColor="#FFFFFF" />
          <Stop offset="1" stopColor="#FFE9E4" />
        </LinearGradient>
      </Defs>
      <Path
        fill="url(#mark-bubble)"
        d="M60 8c30 0 52 20.5 52 47.5S90 103 60 103c-5.4 0-10.6-.7-15.5-2-6.3 5.3-14.7 9.2-24.3 10.4-2 .2-3.2-2-1.9-3.5 4-4.7 6.3-9.9 7-15.2C14.6 83.9 8 70.6 8 55.5 8 28.5 30 8 60 8Z"
      />
      <Path
        fill="none"
        stroke="url(#mark-letter)"
        strokeWidth="11.5"
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M34 73V49.5c0-7.6 9.6-10.8 14.2-4.7L60 60.5l11.8-15.7C76.4 38.7 86 41.9 86 49.5V73"
      />
      <Path
        fill="#FFE3A8"
        d="M91.5 15.5c1.3 6.4 3.6 8.7 10 10-6.4 1.3-8.7 3.6-10 10-1.3-6.4-3.6-8.7-10-10 6.4-1.3 8.7-3.6 10-10Z"
      />
    </Svg>
  );
}
