import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { GLYPHS, type GlyphName } from '@/assets/icons/glyphs';

interface IconProps {
  name: GlyphName;
  size: number;
  color: string;
  style?: StyleProp<ViewStyle>;
}

export function Icon({ name, size, color, style }: IconProps) {
  return (
    <Svg color={color} aria-hidden width={size} height={size} viewBox="0 0 24 24" style={style}>
      <Path d={GLYPHS[name]} fill="currentColor" />
    </Svg>
  );
}
