import Svg, { Circle, Path } from 'react-native-svg';

interface CircleCloseIconProps {
  size: number;
  circleFill: string;
  xFill: string;
}

/** The face of a circular close button. */
export function CircleCloseIcon({ size, circleFill, xFill }: CircleCloseIconProps) {
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24">
      <Circle cx={12} cy={12} r={12} fill={circleFill} />
      <Path
        d="M8.06 8.06l7.88 7.88M15.94 8.06l-7.88 7.88"
        stroke={xFill}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}
