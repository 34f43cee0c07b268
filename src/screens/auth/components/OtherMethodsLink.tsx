/*
 * Draws a text button that hands its press to the caller; the component around it decides whether
 * it shows and what a press leads to.
 */
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { styles } from '../styles';

interface OtherMethodsLinkProps {
  onPress: () => void;
  disabled?: boolean;
}

export function OtherMethodsLink({ onPress, disabled }: OtherMethodsLinkProps) {
  return (
    <Pressable
      activeOpacity={0.8}
      disabled={disabled}
      style={styles.anotherMethodButton}
      onPress={onPress}
    >
      <Text style={styles.anotherMethodText}>Or Login using another method</Text>
    </Pressable>
  );
}
