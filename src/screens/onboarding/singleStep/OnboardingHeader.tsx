/*
 * Shows the title of the page and, where the configuration allows it, a way to skip the form.
 * While a profile is being sent, the button can't be pressed, so a skip can't start a second
 * request.
 */
import { View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { theme } from '@/theme/theme';
import { styles } from './styles';

interface OnboardingHeaderProps {
  showSkip: boolean;
  loading: boolean;
  onSkip: () => void;
}

export function OnboardingHeader({ showSkip, loading, onSkip }: OnboardingHeaderProps) {
  // One colour serves both text and arrow, so that they dim together while the button is disabled.
  const color = loading ? theme.colors.text200 : theme.colors.text;
  return (
    <View style={styles.header}>
      <Text role="heading" style={styles.title}>
        Create profile
      </Text>
      {showSkip && (
        <Pressable
          activeOpacity={0.7}
          disabled={loading}
          hitSlop={8}
          onPress={onSkip}
          style={styles.skip}
        >
          <Text style={[styles.skipText, { color }]}>Skip</Text>
          <Icon name="arrow-right" size={S(16)} color={color} />
        </Pressable>
      )}
    </View>
  );
}
