import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { palette } from '@/theme/palette';
import { themedStyles } from '@/theme/themedStyles';

interface LengthCounterProps {
  length: number;
  max: number;
  style?: StyleProp<TextStyle>;
}

/** How much of a field's room is used. It warns once there is none left. */
export function LengthCounter({ length, max, style }: LengthCounterProps) {
  const styles = useStyles();
  return <Text style={[style, length >= max && styles.full]}>{`${length}/${max}`}</Text>;
}

const useStyles = themedStyles(({ mode }) => ({
  full: { color: palette.warning[mode === 'light' ? 700 : 400] },
}));
