/*
 * Shows the send button, muted while answers are missing. The disabled flag changes styles only
 * and is not handed to WideButton, so the press still reaches the screen.
 */
import { WideButton } from '@/components/controls/WideButton';
import { styles } from './styles';

interface OnboardingSubmitButtonProps {
  onPress: () => void;
  loading: boolean;
  /** Only looks so: a press then says what is missing. */
  disabled: boolean;
}

export function OnboardingSubmitButton({
  onPress,
  loading,
  disabled,
}: OnboardingSubmitButtonProps) {
  return (
    <WideButton
      title="GET STARTED"
      onPress={onPress}
      loading={loading}
      style={[styles.submit, disabled && styles.unreadySubmit]}
      textStyle={[styles.submitText, disabled && styles.unreadySubmitText]}
    />
  );
}
