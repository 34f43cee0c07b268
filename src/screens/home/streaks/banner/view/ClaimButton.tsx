/*
 * A button that hands its press to the caller. While a claim is pending it takes no press, reports
 * itself as busy and lays a spinner over its hidden label.
 */
import { ActivityIndicator } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { CLAIM_INK, streakBannerStyles as styles } from './streakBannerStyles';

interface ClaimButtonProps {
  label: string;
  /**
   * Also disables the button, so a second tap during a claim does not call `onPress` again.
   */
  pending: boolean;
  onPress: () => void;
}

/** Its label stays in place under the spinner, so that it keeps its width. */
export function ClaimButton({ label, pending, onPress }: ClaimButtonProps) {
  return (
    <Pressable
      aria-label={label}
      aria-busy={pending}
      disabled={pending}
      onPress={onPress}
      style={[styles.claimButton, pending && styles.claimButtonPending]}
    >
      <Text numberOfLines={1} style={[styles.claimLabel, pending && styles.claimLabelPending]}>
        {label}
      </Text>
      {pending && (
        <ActivityIndicator aria-hidden size="small" color={CLAIM_INK} style={styles.fill} />
      )}
    </Pressable>
  );
}
