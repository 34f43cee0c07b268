import Svg, { Path } from 'react-native-svg';
import { palette } from '@/theme/palette';

interface CameraIconProps {
  width: number;
  height: number;
  color?: string;
}

export function CameraIcon({ width, height, color = palette.white }: CameraIconProps) {
  return (
    <Svg aria-hidden color={color} width={width} height={height} viewBox="0 0 22 20">
      <Path
        fill="currentColor"
        fillRule="evenodd"
        d="M8.3 1h5.4a2 2 0 0 1 1.7 1l1.1 2H19a3 3 0 0 1 3 3v9a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3h2.5l1.1-2a2 2 0 0 1 1.7-1ZM11 7a4.2 4.2 0 1 0 0 8.4A4.2 4.2 0 0 0 11 7Z"
      />
    </Svg>
  );
}
