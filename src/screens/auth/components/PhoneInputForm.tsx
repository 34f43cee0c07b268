/*
 * Draws the step in which the user types a phone number: the country's code beside a number field,
 * an optional badge, the continue button and a link to other methods. The number is held outside:
 * typed or pasted text goes up through `onPhoneChange` and comes back as `phoneNumber`. Only the
 * focus highlight is kept here.
 */
import { memo, type RefObject, useState } from 'react';
import { View } from 'react-native';
import type { TextInput } from 'react-native-gesture-handler';
import { Button } from '@/components/controls/Button';
import { InputField } from '@/components/fields/InputField';
import { Text } from '@/components/text/Text';
import { keyboard } from '@/platform/input/keyboard';
import { theme } from '@/theme/theme';
import type { Country } from '../countries';
import { styles } from '../styles';
import { LoginBadgePill } from './LoginBadgePill';
import { OtherMethodsLink } from './OtherMethodsLink';
import { usePastedNumber } from './usePastedNumber';

interface PhoneInputFormProps {
  country: Country;
  phoneNumber: string;
  onPhoneChange: (text: string) => void;
  /**
   * Called by the button and by the keyboard's submit key. `isValid` and `loading` hold back the
   * button alone.
   */
  onContinue: () => void;
  onOtherMethods: () => void;
  loading: boolean;
  isValid: boolean;
  inputRef: RefObject<TextInput | null>;
  showOtherMethods?: boolean;
  badgeLabel?: string | null;
}

/**
 * Memoised, so a render of the parent is skipped while the props stay the same. That needs
 * callbacks of stable identity; `onPhoneChange` needs it twice over, since the web's paste
 * listener is attached anew whenever it changes.
 */
export const PhoneInputForm = memo(function PhoneInputForm({
  country,
  phoneNumber,
  onPhoneChange,
  onContinue,
  onOtherMethods,
  loading,
  isValid,
  inputRef,
  showOtherMethods = true,
  badgeLabel,
}: PhoneInputFormProps) {
  // The field's own borders are turned off, so the box around it shows the focus from this state.
  const [isNumberFocused, setIsNumberFocused] = useState(false);
  // In a browser a pasted "+91 12345 67890" arrives through `onPhoneChange` as 1234567890, before
  // `maxLength` could cut it short. On a phone this call does nothing.
  usePastedNumber(inputRef, onPhoneChange);

  return (
    <View style={styles.formContainer}>
      <Text role="heading" style={styles.title}>
        Enter your Mobile number
      </Text>
      <View style={styles.inputRow}>
        <View style={styles.countryCodeBox}>
          <Text style={styles.countryCodeText}>{country.phone_code}</Text>
        </View>
        <View style={[styles.phoneNumberBox, isNumberFocused && styles.focusedPhoneNumberBox]}>
          <InputField
            inputRef={inputRef}
            placeholder="Enter your number"
            placeholderTextColor={theme.colors.textMuted}
            keyboardType="number-pad"
            autoComplete="tel-national"
            maxLength={country.phone_length}
            value={phoneNumber}
            onChangeText={onPhoneChange}
            returnKeyType="send"
            returnKeyLabel="send"
            // A code that could not be sent leaves the keyboard where it is.
            blurOnSubmit={false}
            onSubmitEditing={onContinue}
            onFocus={() => setIsNumberFocused(true)}
            onBlur={() => setIsNumberFocused(false)}
            showBorder={false}
            showFocusBorder={false}
            disablePaste
            inputContainerStyle={styles.inputField}
            inputStyle={styles.phoneNumberInput}
          />
        </View>
      </View>
      {badgeLabel ? (
        <View style={styles.phoneBadgeWrapper}>
          <LoginBadgePill label={badgeLabel} />
        </View>
      ) : null}
      <Button
        title="Continue"
        onPress={onContinue}
        loading={loading}
        disabled={!isValid || loading}
        style={[styles.continueButton, badgeLabel && styles.continueButtonWithBadge]}
        textStyle={styles.continueButtonText}
        disabledStyle={styles.disabledButton}
        disabledTextStyle={styles.disabledButtonText}
      />
      {showOtherMethods && (
        <OtherMethodsLink
          onPress={() => {
            // Submitting does not blur the field, so the keyboard may still be up; it goes first,
            // before the caller changes what is shown.
            keyboard.dismiss();
            onOtherMethods();
          }}
        />
      )}
    </View>
  );
});
