/*
 * Line drawings for the cover picker and the visibility cards, each a set of shapes inside the
 * shared LineIcon.
 */
import { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import { LineIcon, type LineIconProps } from '@/components/icons/lineIcons';

export function AddImageIcon(props: LineIconProps) {
  // Coming after the spread, the width here wins over one that a caller passes.
  return (
    <LineIcon {...props} width={1.6}>
      <Path d="M13 3.5H7a4 4 0 0 0-4 4V17a4 4 0 0 0 4 4h9.5a4 4 0 0 0 4-4v-6M19 2v6M16 5h6M3.5 18.5l4.7-4.2 3 2.4 4.3-4.2 5 4.3" />
      <Circle cx={8.5} cy={9} r={1.6} />
    </LineIcon>
  );
}

export function PublicIcon(props: LineIconProps) {
  return (
    <LineIcon {...props} width={1.3}>
      <Circle cx={12} cy={12} r={10.5} />
      <Ellipse cx={12} cy={12} rx={4.6} ry={10.5} />
      <Path d="M2.3 8.4h19.4M2.3 15.6h19.4" />
    </LineIcon>
  );
}

export function PrivateIcon(props: LineIconProps) {
  // Thinner than PublicIcon's because this one is shown larger: 37 * 1.05 and 30 * 1.3 both come
  // to about 39.
  return (
    <LineIcon {...props} width={1.05}>
      <Path d="M4.4 10V7.5a4 4 0 0 1 8 0V10M8.4 15.3v2" />
      <Rect x={1} y={10} width={14.8} height={10.5} rx={3} />
      <Circle cx={8.4} cy={14.2} r={1.1} />
    </LineIcon>
  );
}
