import { memo } from 'react';
import { Text, View } from 'react-native';
import { TouchableOpacityWrapper } from '@/components/controls/TouchableOpacityWrapper';
import { Icon } from '@/components/icons/Icon';
import { S } from '@/platform/display/scaling';
import { theme } from '@/theme/tokens';
import { styles } from './styles';

interface OnboardingHeaderProps {
  showSkip: boolean;
  loading: boolean;
  onSkip: () => void;
}

export const OnboardingHeader = memo(function OnboardingHeader({
  showSkip,
  loading,
  onSkip,
}: OnboardingHeaderProps) {
  const color = loading ? theme.colors.text200 : theme.colors.text;
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" style={styles.title}>
        Create profile
      </Text>
      {showSkip && (
        <TouchableOpacityWrapper
          activeOpacity={0.7}
          disabled={loading}
          hitSlop={8}
          onPress={onSkip}
          style={styles.skip}
        >
          <Text style={[styles.skipText, { color }]}>Skip</Text>
          <Icon name="arrow-right" size={S(16)} color={color} />
        </TouchableOpacityWrapper>
      )}
    </View>
  );
});
