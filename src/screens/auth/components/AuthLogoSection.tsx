/*
 * Draws the logo mark together with the wordmark; the size prop changes the mark and the gap,
 * while the wordmark keeps its scaled 160 by 38 box.
 */
import { View } from 'react-native';
import { LogoMark } from '@/components/icons/LogoMark';
import { S } from '@/platform/display/scaling';
import { spacing } from '@/theme/theme';
import { styles } from '../styles';
import { Wordmark } from './Wordmark';

const SIZES = {
  small: { mark: S(60), gap: spacing.md },
  large: { mark: S(120), gap: spacing.sm },
};

export function AuthLogoSection({ size = 'large' }: { size?: keyof typeof SIZES }) {
  const { mark, gap } = SIZES[size];
  return (
    <View style={[styles.logoContainer, { gap }]}>
      <LogoMark size={mark} />
      <Wordmark width={S(160)} height={S(38)} />
    </View>
  );
}
