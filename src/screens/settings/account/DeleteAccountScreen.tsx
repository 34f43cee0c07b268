/*
 * Warns that deletion is final, asks for confirmation and then has `deleteMyAccount` carry it out.
 * One `step` value drives both the button and the dialog. Unlike the erase dialog of the account
 * screen, this one stays open with a loading state until the server has answered.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WideButton } from '@/components/controls/WideButton';
import { ConfirmationModal } from '@/components/dialogs/ConfirmationModal';
import { deleteAccountConfirmation } from '@/components/dialogs/confirmationCopy';
import { Text } from '@/components/text/Text';
import { SettingsPage } from '@/screens/settings/SettingsPage';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { deleteMyAccount } from './erasure';

/**
 * Shared by the button on the page and the confirm button of the dialog, so both look alike.
 */
const DANGER = '#ff4d4f';

export function DeleteAccountScreen() {
  const [step, setStep] = useState<'idle' | 'confirming' | 'deleting'>('idle');
  const confirm = async () => {
    setStep('deleting');
    await deleteMyAccount();
    // Reached after a success and a refusal alike, because `deleteMyAccount` catches a failed
    // request and shows the alert itself. After a success the sign-out may still be running at
    // this point.
    setStep('idle');
  };

  return (
    <SettingsPage title="Delete Account">
      <View style={styles.content}>
        <Text role="heading" style={styles.title}>
          This action is irreversible
        </Text>
        <Text style={styles.text}>
          Deleting your account will permanently remove your data and it cannot be recovered.
        </Text>
        <WideButton
          title="Delete my account"
          loading={step === 'deleting'}
          onPress={() => setStep('confirming')}
          style={styles.button}
        />
      </View>
      <ConfirmationModal
        {...deleteAccountConfirmation}
        visible={step !== 'idle'}
        loading={step === 'deleting'}
        confirmButtonColor={DANGER}
        onClose={() => setStep('idle')}
        onConfirm={confirm}
      />
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: spacing.sm, padding: spacing.md },
  title: { ...typographyTokens.heading3, color: theme.colors.text },
  text: { ...typographyTokens.body2, color: theme.colors.textSecondary },
  button: { marginTop: spacing.md, backgroundColor: DANGER },
});
