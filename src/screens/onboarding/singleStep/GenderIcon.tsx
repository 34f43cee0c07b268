/*
 * Draws the sign of a gender card, with the dots taken from the shared icons.
 */
import { Circle, Path } from 'react-native-svg';
import { Icon } from '@/components/icons/Icon';
import { LineIcon } from '@/components/icons/lineIcons';

interface GenderIconProps {
  name: 'gender-male' | 'gender-female' | 'dots-horizontal';
  size: number;
  color: string;
}

export function GenderIcon({ name, size, color }: GenderIconProps) {
  if (name === 'dots-horizontal') return <Icon name={name} size={size} color={color} />;
  // Circle and path fit together by their numbers: the female circle ends at 8.5 + 5.5 = 14, where
  // its stem begins.
  const isMale = name === 'gender-male';
  return (
    <LineIcon size={size} color={color} width={2}>
      <Circle cx={isMale ? 9.5 : 12} cy={isMale ? 14.5 : 8.5} r={5.5} />
      <Path d={isMale ? 'm13.5 10.5 6.5-6.5m-5.5 0H20v5.5' : 'M12 14v7.5M8.5 18h7'} />
    </LineIcon>
  );
}
