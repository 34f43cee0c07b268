import { cloneElement, isValidElement, type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Loader } from '@/components/loader/Loader';
import { Text } from '@/components/text/Text';
import { MAX_COLUMN_WIDTH, S } from '@/platform/display/scaling';
import { lightColors } from '@/theme/colors';
import { DEFAULT_CTA_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';
import { spacing, theme as staticTheme, type Theme } from '@/theme/theme';
import { FontFamily, typographyTokens } from '@/theme/typography';
import { Dialog } from './Dialog';
import { rise } from './dialogMotion';

interface ConfirmationModalProps {
  visible: boolean;
  title: string;
  message: string;
  subMessage?: string;
  confirmText?: string;
  cancelText?: string;
  confirmButtonColor?: string;
  cancelButtonColor?: string;
  confirmTextColor?: string;
  cancelTextColor?: string;
  reverseButtonOrder?: boolean;
  onClose?: () => void;
  onConfirm?: () => void;
  /** The confirmed step is running. */
  loading?: boolean;
  icon?: ReactNode;
  /** Only the confirm button, and no other way out. */
  singleAction?: boolean;
}

const MOTION = rise(40);

/** The card on which the user confirms a final step. The caller hides it. */
export function ConfirmationModal({
  visible,
  title,
  message,
  subMessage,
  confirmText = 'Confirm',
  cancelText = 'Cancel',
  confirmButtonColor,
  cancelButtonColor,
  confirmTextColor = palette.white,
  cancelTextColor,
  reverseButtonOrder = false,
  onClose,
  onConfirm,
  loading = false,
  icon,
  singleAction = false,
}: ConfirmationModalProps) {
  const theme = useTheme();
  const look = useMemo(() => createLook(theme), [theme]);

  const cancelButton = !singleAction && (
    <ActionButton
      key="cancel"
      testID="confirm_no"
      text={cancelText}
      textColor={cancelTextColor ?? theme.colors.text}
      backgroundColor={cancelButtonColor ?? look.cancelBackground}
      onPress={onClose}
      disabled={loading}
    />
  );
  const confirmButton = (
    <ActionButton
      key="confirm"
      testID="confirm_yes"
      text={confirmText}
      textColor={confirmTextColor}
      backgroundColor={confirmButtonColor ?? theme.colors.error}
      onPress={onConfirm}
      disabled={loading}
      loading={loading}
    />
  );

  return (
    <Dialog
      visible={visible}
      label={title}
      motion={MOTION}
      placement="bottom"
      onClose={loading || singleAction ? undefined : onClose}
      backdropColor={`${palette.black}80`}
      testID="confirm_dialog"
      style={[styles.card, { backgroundColor: theme.colors.cardBackground }]}
    >
      {icon ? (
        <View style={[styles.iconCircle, { backgroundColor: look.iconBackground }]}>
          {isValidElement<{ color?: string }>(icon)
            ? cloneElement(icon, { color: look.iconColor })
            : icon}
        </View>
      ) : null}
      <Text role="heading" style={[styles.title, { color: theme.colors.text }]}>
        {title}
      </Text>
      <Text
        style={[
          styles.message,
          { color: look.messageColor },
          Boolean(subMessage) && styles.messageBeforeAnother,
        ]}
      >
        {message}
      </Text>
      {subMessage ? (
        <Text style={[styles.subMessage, { color: look.subMessageColor }]}>{subMessage}</Text>
      ) : null}
      <View style={styles.buttons}>
        {reverseButtonOrder ? [confirmButton, cancelButton] : [cancelButton, confirmButton]}
      </View>
    </Dialog>
  );
}

interface ActionButtonProps {
  testID: string;
  text: string;
  textColor: string;
  backgroundColor: string;
  onPress?: () => void;
  disabled: boolean;
  /** Shows a loader in place of the text. */
  loading?: boolean;
}

function ActionButton({
  testID,
  text,
  textColor,
  backgroundColor,
  onPress,
  disabled,
  loading = false,
}: ActionButtonProps) {
  return (
    <Pressable
      activeOpacity={0.2}
      testID={testID}
      aria-label={text}
      aria-busy={loading}
      onPress={onPress}
      disabled={disabled}
      style={[styles.button, { backgroundColor }, disabled && styles.inert]}
    >
      {loading ? (
        <Loader size="medium" color={textColor} />
      ) : (
        <Text style={[styles.buttonText, { color: textColor }]}>{text}</Text>
      )}
    </Pressable>
  );
}

function createLook({ colors }: Theme) {
  const isLight = colors.text === lightColors.text;
  return isLight
    ? {
        cancelBackground: '#E8E8E8',
        iconBackground: '#E8E8E8',
        iconColor: colors.text,
        messageColor: palette.neutral[600],
        subMessageColor: palette.neutral[500],
      }
    : {
        cancelBackground: palette.ctaBackground,
        iconBackground: palette.neutral[900],
        iconColor: palette.white,
        messageColor: palette.neutral[400],
        subMessageColor: palette.neutral[600],
      };
}

const centredText = { textAlign: 'center', marginHorizontal: spacing.md } as const;

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: MAX_COLUMN_WIDTH,
    padding: spacing.md,
    paddingBottom: spacing.xl,
    borderTopLeftRadius: staticTheme.borderRadius.xl,
    borderTopRightRadius: staticTheme.borderRadius.xl,
  },
  iconCircle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: S(50),
    height: S(50),
    marginBottom: S(12),
    borderRadius: S(25),
  },
  title: { ...typographyTokens.heading1, marginBottom: S(8), textAlign: 'center' },
  message: { ...typographyTokens.body1, ...centredText, marginBottom: S(26) },
  messageBeforeAnother: { marginBottom: S(6) },
  subMessage: { ...typographyTokens.body4, ...centredText, marginBottom: S(26) },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: spacing.sm },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: DEFAULT_CTA_HEIGHT,
    borderRadius: staticTheme.borderRadius.lg,
  },
  buttonText: {
    fontFamily: FontFamily.basierCircle.semiBold,
    fontSize: staticTheme.typography.fontSize.md,
    fontWeight: '700',
  },
  inert: { opacity: 0.6 },
});
