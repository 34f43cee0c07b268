import { View } from 'react-native';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { Icon } from './Icon';

export function VerifiedBadge({ verified, size = S(16) }: { verified: boolean; size?: number }) {
  if (!verified) return null;
  return (
    <View role="img" aria-label="Verified">
      <Icon name="check-decagram" size={size} color={palette.verifiedBadge} />
    </View>
  );
}
