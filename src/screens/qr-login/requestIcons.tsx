/*
 * Line drawings for the sheet, each centred on x = 12: the phone, for one, starts at 6.5 and is 11
 * wide. The stroke width comes after the spread props, so callers choose just size and colour.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { LineIcon } from '@/components/icons/lineIcons';

interface RequestIconProps {
  size: number;
  color: string;
}

export function PhoneIcon(props: RequestIconProps) {
  return (
    <LineIcon {...props} width={1.6}>
      <Rect x={6.5} y={2} width={11} height={20} rx={2.8} />
      <Path d="M10.6 18.9h2.8" />
    </LineIcon>
  );
}

export function MonitorIcon(props: RequestIconProps) {
  return (
    <LineIcon {...props} width={1.6}>
      <Rect x={2} y={3.5} width={20} height={13.5} rx={2.4} />
      <Path d="M12 17v3.7M8 20.7h8" />
    </LineIcon>
  );
}

export function LocationPinIcon(props: RequestIconProps) {
  return (
    <LineIcon {...props} width={2}>
      <Path d="M12 21.5c4.7-4.6 7-8.2 7-11.3a7 7 0 1 0-14 0c0 3.1 2.3 6.7 7 11.3Z" />
      <Circle cx={12} cy={10} r={2.5} />
    </LineIcon>
  );
}

/**
 * The second stroke is 0.1 long and needs round line ends to show as a dot.
 */
export function ErrorMarkIcon(props: RequestIconProps) {
  return (
    <LineIcon {...props} width={2.6}>
      <Path d="M12 4.5v9.5M12 19.4v.1" />
    </LineIcon>
  );
}
