/*
 * Shows a bottom dialog with the text to share and lets the reader copy it or cancel. Both ways
 * out go through one `result` state: setting it hides the dialog, and only when the dialog reports
 * itself closed does `onClosed` pass that result to the parent. A failed copy sets no result, so
 * the dialog stays and shows an alert instead.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WideButton } from '@/components/controls/WideButton';
import { Dialog } from '@/components/dialogs/Dialog';
import { slideUp } from '@/components/dialogs/dialogMotion';
import { Text } from '@/components/text/Text';
import { logger } from '@/platform/diagnostics/logger';
import { S, V } from '@/platform/display/scaling';
import { showSystemToast } from '@/platform/feedback/systemToast';
import { copyText } from '@/platform/sharing/clipboard';
import type { SharedText } from '@/platform/sharing/ownShareSheet';
import type { ShareResult } from '@/platform/sharing/shareTypes';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

const MOTION = slideUp(220, 160);
/**
 * A copy counts as a completed share, so whoever awaits the result can tell it from a dismissal.
 */
const COPIED: ShareResult = { action: 'sharedAction', activityType: 'copy' };
const DISMISSED: ShareResult = { action: 'dismissedAction' };

interface ShareSheetProps extends SharedText {
  /**
   * Called after the dialog has closed, not at the press of a button, so the parent can unmount
   * the sheet here without cutting its closing short.
   */
  onClosed: (result: ShareResult) => void;
}

/** Opens when it is mounted. It stays open when copying fails: the text can be selected by hand. */
export function ShareSheet({ title, text, onClosed }: ShareSheetProps) {
  // Undefined for as long as the sheet is open; `visible` is derived from it, so there is no
  // second flag to keep in step.
  const [result, setResult] = useState<ShareResult>();
  const [hasFailed, setHasFailed] = useState(false);
  const { bottom } = useSafeAreaInsets();
  // `||` rather than `??`, so that an empty title falls back to 'Share' too.
  const heading = title || 'Share';

  const dismiss = () => setResult(DISMISSED);
  const copy = async () => {
    try {
      // The result is set only after this has succeeded. Setting it earlier would close the sheet
      // and take away the text that the reader needs when copying fails.
      await copyText(text);
      setResult(COPIED);
      showSystemToast('Copied');
    } catch (error) {
      logger.warn('[ShareSheet] The text could not be copied', error);
      // Leaves `result` untouched, which keeps the sheet open with its selectable text below the
      // heading.
      setHasFailed(true);
    }
  };

  return (
    <Dialog
      visible={!result}
      label={heading}
      motion={MOTION}
      placement="bottom"
      onClose={dismiss}
      onClosed={() => onClosed(result ?? DISMISSED)}
      style={[styles.sheet, { paddingBottom: spacing.md + bottom }]}
    >
      <Text role="heading" style={styles.heading}>
        {heading}
      </Text>
      <ScrollView style={styles.textBox}>
        <Text selectable style={styles.text}>
          {text}
        </Text>
      </ScrollView>
      {hasFailed && (
        <Text role="alert" style={styles.failure}>
          Couldn't copy. Select the text and copy it yourself.
        </Text>
      )}
      <View style={styles.buttons}>
        <WideButton title="Cancel" onPress={dismiss} style={[styles.button, styles.cancel]} />
        <WideButton title="Copy" onPress={copy} style={styles.button} />
      </View>
    </Dialog>
  );
}

/**
 * `flexGrow: 0` lets the text box stay as low as a short text, while `maxHeight` makes a long one
 * scroll inside it and keeps the buttons in reach.
 */
const styles = StyleSheet.create({
  sheet: {
    width: '100%',
    gap: spacing.md,
    paddingTop: S(20),
    paddingHorizontal: spacing.md,
    borderTopLeftRadius: theme.borderRadius.xl,
    borderTopRightRadius: theme.borderRadius.xl,
    backgroundColor: theme.colors.cardBackground,
  },
  heading: { ...typographyTokens.heading2, color: palette.white },
  textBox: {
    flexGrow: 0,
    maxHeight: V(180),
    borderRadius: theme.borderRadius.md,
    backgroundColor: palette.background,
  },
  text: { ...typographyTokens.para2, padding: S(12), color: palette.neutral[300] },
  failure: { ...typographyTokens.para3, color: theme.colors.errorText },
  buttons: { flexDirection: 'row', gap: spacing.sm },
  button: { flex: 1 },
  cancel: { backgroundColor: palette.ctaBackground },
});
