/*
 * Lays out the step in which a user enters the code sent to their phone. It holds no state: the
 * code, the countdown, the loading flag and the errors come from the parent, and every action goes
 * back through a callback. A code reaches onVerify by itself when the last digit is typed, or
 * through the Continue button. While loading is set, both the field and the button are blocked,
 * which keeps a second check from starting.
 */
import { View } from 'react-native';
import { Button } from '@/components/controls/Button';
import { Pressable } from '@/components/controls/Pressable';
import { TextLink } from '@/components/controls/TextLink';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { theme } from '@/theme/theme';
import { styles } from '../styles';
import { CODE_LENGTH, CodeInput } from './CodeInput';

interface OTPInputFormProps {
  phoneNumber: string;
  countryCode: string;
  /**
   * Comes back from onOtpChange, where CodeInput has already reduced it to at most CODE_LENGTH
   * digits; the parent must store it or the cells stay unchanged.
   */
  otp: string;
  onOtpChange: (text: string) => void;
  /**
   * Can be called more than once with the same code, since Continue and the keyboard's submit key
   * both send it again.
   */
  onVerify: (code: string) => void;
  onResend: () => void;
  onBack: () => void;
  onChangePhone: () => void;
  /** Seconds until a new code may be asked for. */
  timeLeft: number;
  /**
   * Blocks another request while one is under way, whatever the countdown says.
   */
  isResending: boolean;
  loading: boolean;
  errorMessage: string;
  storeError?: string | null;
}

export function OTPInputForm({
  phoneNumber,
  countryCode,
  otp,
  onOtpChange,
  onVerify,
  onResend,
  onBack,
  onChangePhone,
  timeLeft,
  isResending,
  loading,
  errorMessage,
  storeError,
}: OTPInputFormProps) {
  // Either source is enough; an empty string and null both count as no error. The texts themselves
  // are not shown, only the fixed "Invalid OTP" line and the error look of the cells.
  const hasError = Boolean(errorMessage || storeError);

  return (
    <View style={styles.otpFormContainer}>
      <View style={styles.otpHeader}>
        <Pressable aria-label="Back" style={styles.backButton} onPress={onBack}>
          <Icon name="arrow-left" size={24} color={theme.colors.text} />
        </Pressable>
        <Text role="heading" style={styles.otpTitle}>
          Verify OTP
        </Text>
      </View>
      <Text style={styles.otpDescription}>
        We have sent a verification code to{'\n'}
        <Text style={styles.otpPhoneNumber}>{`${countryCode} ${phoneNumber}`}</Text>{' '}
        <TextLink style={styles.changeBtnText} onPress={onChangePhone}>
          Change
        </TextLink>
      </Text>
      <View style={styles.otpInputContainer}>
        <CodeInput
          value={otp}
          onChange={onOtpChange}
          onFilled={onVerify}
          hasError={hasError}
          disabled={loading}
        />
        <View style={styles.resendRow}>
          <ResendControl timeLeft={timeLeft} isResending={isResending} onResend={onResend} />
          {hasError && (
            <Text role="alert" aria-live="polite" style={styles.errorText}>
              Invalid OTP
            </Text>
          )}
        </View>
      </View>
      <Button
        title="Continue"
        onPress={() => onVerify(otp)}
        loading={loading}
        disabled={otp.length !== CODE_LENGTH || loading}
        style={styles.continueButton}
        textStyle={styles.continueButtonText}
        disabledStyle={styles.disabledButton}
        disabledTextStyle={styles.disabledButtonText}
      />
    </View>
  );
}

/**
 * Chooses among three labels, with a running request ahead of the countdown: at 12 seconds left it
 * reads "Resend OTP in 12", and during a request "Resending..." without a number.
 */
function ResendControl({
  timeLeft,
  isResending,
  onResend,
}: Pick<OTPInputFormProps, 'timeLeft' | 'isResending' | 'onResend'>) {
  // The countdown has to stop at exactly 0, because any other value keeps the control disabled.
  const isReady = timeLeft === 0 && !isResending;
  return (
    <Pressable
      activeOpacity={0.2}
      disabled={!isReady}
      style={styles.resendButton}
      onPress={onResend}
    >
      <Text style={[styles.resendText, isReady && styles.resendTextActive]}>
        {isResending ? 'Resending...' : timeLeft > 0 ? 'Resend OTP in ' : 'Resend OTP'}
        {!isResending && timeLeft > 0 && <Text style={styles.resendTimerText}>{timeLeft}</Text>}
      </Text>
    </Pressable>
  );
}
