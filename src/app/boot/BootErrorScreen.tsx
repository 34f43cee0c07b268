/*
 * Shown when the account could not be loaded, with two ways on: try again or sign out. The parent
 * owns the retry and says through isRetrying whether it is running, while signing out is handled
 * and tracked here. Both buttons and the first showing leave a breadcrumb.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { WideButton } from '@/components/controls/WideButton';
import { LostConnectionDrawing } from '@/components/errors/LostConnectionDrawing';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { logError } from '@/services/crashReporting';
import { recordBreadcrumb } from '@/services/diagnostics';
import { signOut } from '@/session/signOut';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface BootErrorScreenProps {
  isRetrying: boolean;
  onRetry: () => void;
}

export function BootErrorScreen({ isRetrying, onRetry }: BootErrorScreenProps) {
  const [isSigningOut, setIsSigningOut] = useState(false);

  // The empty list ties this to mounting, so a change of isRetrying does not count as another
  // showing.
  useEffect(() => recordBreadcrumb('boot', 'boot_error_screen_shown'), []);

  const retry = () => {
    recordBreadcrumb('boot', 'boot_error_retry_tapped');
    onRetry();
  };

  const leave = async () => {
    // A second press while signing out is under way is ignored.
    if (isSigningOut) return;
    setIsSigningOut(true);
    recordBreadcrumb('boot', 'boot_error_sign_out_tapped');
    try {
      await signOut();
    } catch (error) {
      logError(error, { context: 'boot_error_sign_out' });
      // Only a failure frees the buttons again. After a success they stay busy for as long as this
      // screen is still mounted.
      setIsSigningOut(false);
    }
  };

  // Trying again is disabled during a sign-out, but signing out stays possible during a retry, so
  // a retry that hangs does not trap the user.
  return (
    <SafeAreaView style={styles.screen} edges={['top', 'bottom']}>
      <View style={styles.content}>
        <LostConnectionDrawing size={S(200)} />
        <Text style={styles.title} role="heading">
          We couldn't load your account
        </Text>
        <Text style={styles.body}>
          This is usually a connection issue. Try again, or switch between Wi-Fi and mobile data. If
          it keeps happening, signing out and back in can help.
        </Text>
      </View>
      <View style={styles.buttons}>
        <WideButton
          title="Try again"
          onPress={retry}
          loading={isRetrying}
          disabled={isSigningOut}
        />
        <WideButton
          title="Sign out"
          onPress={() => void leave()}
          loading={isSigningOut}
          isOutlined
        />
      </View>
    </SafeAreaView>
  );
}

/**
 * The content takes all the free height, which keeps the buttons at the bottom edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.background },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    paddingHorizontal: spacing.lg,
  },
  title: { ...typographyTokens.heading1, color: theme.colors.text, textAlign: 'center' },
  body: {
    ...typographyTokens.para2,
    maxWidth: S(320),
    color: theme.colors.textSecondary,
    textAlign: 'center',
  },
  buttons: { gap: spacing.sm, paddingHorizontal: spacing.md, paddingBottom: spacing.md },
});
