import type { StyleProp, ViewStyle } from 'react-native';
import { TouchableOpacityWrapper } from '@/components/controls/TouchableOpacityWrapper';
import { BackArrowIcon } from '@/components/icons/lineIcons';
import { theme } from '@/theme/tokens';

interface BackButtonProps {
  accessibilityLabel?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function BackButton({ accessibilityLabel = 'Back', onPress, style }: BackButtonProps) {
  return (
    <TouchableOpacityWrapper
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={style}
    >
      <BackArrowIcon size={theme.iconSizes[16]} color={theme.colors.text} />
    </TouchableOpacityWrapper>
  );
}
