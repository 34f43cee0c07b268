import { Text, TouchableOpacity } from 'react-native';
import { styles } from '../styles';

interface OtherMethodsLinkProps {
  onPress: () => void;
  disabled?: boolean;
}

export function OtherMethodsLink({ onPress, disabled }: OtherMethodsLinkProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      disabled={disabled}
      style={styles.anotherMethodButton}
      onPress={onPress}
    >
      <Text style={styles.anotherMethodText}>Or Login using another method</Text>
    </TouchableOpacity>
  );
}
