/*
 * Shows a sheet whose main button leads either to the system's question or to the settings,
 * depending on a check made at each showing. Every way out goes through the same dismissal: the
 * buttons, the finished request and a grant made elsewhere. The sheet stays up while a request is
 * pending and leaves whatever its answer, which it does not pass on.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { useLatest } from '@/components/lifecycle/useLatest';
import { PromptButton } from '@/components/promptSheet/PromptButton';
import { PromptSheet } from '@/components/promptSheet/PromptSheet';
import { type PromptProps, useDismissal } from '@/components/promptSheet/useDismissal';
import { Text } from '@/components/text/Text';
import { openNotificationSettings } from '@/notifications/notificationSettings';
import { requestNotificationPermission } from '@/notifications/permissionRequest';
import { notificationLogger } from '@/platform/diagnostics/logger';
import { M, S } from '@/platform/display/scaling';
import { notificationPermission } from '@/platform/notifications/notificationPermission';
import { shouldEscalateToSettings } from '@/services/notificationPermission/permissionState';
import { globalStyles } from '@/theme/globalStyles';
import { spacing, theme } from '@/theme/theme';
import { PermissionIllustration } from './PermissionIllustration';

const HEADING = 'Don’t miss your messages';

/** Asks the user to turn notifications on. Its owner records the showing, and reads the outcome. */
export function NotificationPermissionModal(props: PromptProps) {
  const dismissal = useDismissal(props);
  const needsSettings = useSettingsMode(props.visible);
  const { bottom } = useSafeAreaInsets();
  const dismiss = () => dismissal.leave('close');

  // dismiss is made anew on each render. The pending request and the subscription outlive a
  // render, so they call the latest one through this ref.
  const dismissRef = useLatest(dismiss);
  // A ref changes at once, so a second press is stopped even before the next render.
  const isAsking = useRef(false);
  const turnOn = async () => {
    if (isAsking.current) return;
    isAsking.current = true;
    // Failures are caught inside, so the flag is reset and the sheet leaves after an error too.
    await askForPermission();
    isAsking.current = false;
    dismissRef.current();
  };

  // Listens only while visible; the function that onGranted returns is the effect's cleanup.
  // Depending on the ref instead of dismiss avoids subscribing again on each render.
  useEffect(
    () => (props.visible ? onGranted(() => dismissRef.current()) : undefined),
    [props.visible, dismissRef],
  );

  // The bottom inset is added to the sheet's own padding, which keeps the last button clear of the
  // screen's edge.
  return (
    <PromptSheet
      dismissal={dismissal}
      label={HEADING}
      stops="#340000, #111111 60%"
      style={[styles.sheet, { paddingBottom: bottom + spacing.md }]}
    >
      <PermissionIllustration />
      <Text role="heading" style={styles.heading}>
        {HEADING}
      </Text>
      <View style={styles.buttons}>
        <PromptButton
          title={needsSettings ? 'Open settings' : 'Turn on notifications'}
          style={styles.primary}
          titleStyle={styles.primaryTitle}
          onPress={turnOn}
        />
        <PromptButton title="Not now" titleStyle={styles.secondaryTitle} onPress={dismiss} />
      </View>
      <Pressable aria-label="Close" hitSlop={8} style={styles.close} onPress={dismiss}>
        <Icon name="close" size={S(24)} color={theme.colors.text} />
      </Pressable>
    </PromptSheet>
  );
}

/** Whether only the settings can grant it. Until the check answers, the last showing's holds. */
function useSettingsMode(visible: boolean): boolean {
  const [needsSettings, setNeedsSettings] = useState(false);
  useEffect(() => {
    if (!visible) return;
    // Each showing has its own flag. If the sheet is hidden before the check answers, the cleanup
    // clears the flag and the late answer is ignored.
    let isCurrent = true;
    shouldEscalateToSettings().then((answer) => {
      if (isCurrent) setNeedsSettings(answer);
    }, warn);
    return () => {
      isCurrent = false;
    };
  }, [visible]);
  return needsSettings;
}

/** The browser's own switch lies beside the sheet. */
function onGranted(close: () => void): (() => void) | undefined {
  // Where the platform offers no onChange this gives undefined, and the effect has nothing to
  // clean up. A change may also be a refusal, so the permission is read before closing.
  return notificationPermission.onChange?.(() => {
    notificationPermission.isGranted().then((isGranted) => isGranted && close(), warn);
  });
}

async function askForPermission(): Promise<void> {
  try {
    // Checked afresh on the press, because the title may still show the last showing's answer. The
    // title and the action can therefore differ for a moment.
    if (await shouldEscalateToSettings()) await openNotificationSettings();
    else await requestNotificationPermission();
  } catch (error) {
    warn(error);
  }
}

/**
 * Shared by the three checks. A failed one leaves the sheet usable: the title keeps its last value
 * and a grant beside it goes unnoticed.
 */
function warn(error: unknown): void {
  notificationLogger.warn('[NotificationPermissionModal] Permission check failed:', error);
}

/**
 * The main button swaps the theme's text and background colours to stand out. The close button's
 * radius of 15 is half its side of 30, which makes it a circle.
 */
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: S(16), borderTopRightRadius: S(16) },
  close: {
    position: 'absolute',
    top: spacing.md,
    right: spacing.md,
    width: S(30),
    height: S(30),
    borderRadius: S(15),
    alignItems: 'center',
    justifyContent: 'center',
  },
  heading: {
    marginHorizontal: spacing.md,
    fontSize: M(22),
    fontWeight: '700',
    textAlign: 'center',
    color: theme.colors.text,
  },
  buttons: {
    alignSelf: 'stretch',
    gap: spacing.xs,
    marginTop: spacing.lg,
    marginHorizontal: spacing.md,
  },
  primary: { backgroundColor: theme.colors.text },
  primaryTitle: { ...globalStyles.body, fontWeight: '700', color: theme.colors.background },
  secondaryTitle: { ...globalStyles.body, fontWeight: '500', color: theme.colors.text200 },
});
