import type { ReactNode } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';

export interface LineIconProps {
  size: number;
  color: string;
}

export function BackArrowIcon({ size, color }: LineIconProps) {
  return (
    <LineIcon size={size} color={color} width={2.4}>
      <Path d="M22 12H3M11 3.5 2.5 12l8.5 8.5" />
    </LineIcon>
  );
}

export function CheckIcon({ size, color, width = 2.6 }: LineIconProps & { width?: number }) {
  return (
    <LineIcon size={size} color={color} width={width}>
      <Path d="m5 12.8 4.6 4.6L19 7.4" />
    </LineIcon>
  );
}

export function SearchIcon({ size, color }: LineIconProps) {
  return (
    <LineIcon size={size} color={color} width={2}>
      <Circle cx={11} cy={11} r={7} />
      <Path d="m16.2 16.2 4.3 4.3" />
    </LineIcon>
  );
}

export function HelpIcon({ size, color }: LineIconProps) {
  return (
    <LineIcon size={size} color={color} width={2}>
      <Circle cx={12} cy={12} r={10} />
      <Path d="M9 9.3a3 3 0 1 1 4.7 2.5c-1 .7-1.7 1.3-1.7 2.5M12 17.4v.1" />
    </LineIcon>
  );
}

export function ProfileIcon({ size, color }: LineIconProps) {
  return (
    <LineIcon size={size} color={color} width={1.8}>
      <Circle cx={12} cy={12} r={10} />
      <Circle cx={12} cy={9.5} r={3.3} />
      <Path d="M5.6 19.4c1-2.9 3.4-4.4 6.4-4.4s5.4 1.5 6.4 4.4" />
    </LineIcon>
  );
}

/** A letter of each of two scripts. */
export function LanguageIcon({
  width,
  height,
  color,
}: {
  width: number;
  height: number;
  color: string;
}) {
  return (
    <Svg aria-hidden color={color} width={width} height={height} viewBox="0 0 21 18" fill="none">
      <Path
        d="M1 3.5h10M6 1.2v2.3M8.7 3.5c-.8 4-3.5 7-7.2 8.7M3.6 6.3c1.2 2.6 3.2 4.5 5.8 5.6M10.5 17l4.5-10.5L19.5 17M12 13.6h6"
        stroke="currentColor"
        strokeWidth={1.7}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

export function LineIcon({
  size,
  color,
  width,
  children,
}: LineIconProps & { width: number; children: ReactNode }) {
  return (
    <Svg
      color={color}
      aria-hidden
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke="currentColor"
      strokeWidth={width}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {children}
    </Svg>
  );
}
