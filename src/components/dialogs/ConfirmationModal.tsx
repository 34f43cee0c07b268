/*
 * Shows a bottom card with a title, one or two messages and a confirm and cancel button, and
 * reports the choice through the caller's handlers. It holds no open or busy state of its own: the
 * caller sets visible and loading, and loading shuts both buttons and the back request at once.
 * Colours come from the caller first, then from the theme or the table of looks for the current
 * mode. Dialog supplies the layer and its motion, and ActionButton draws both buttons.
 */
import { cloneElement, isValidElement, type ReactNode } from 'react';
import { View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Loader } from '@/components/loader/Loader';
import { Text } from '@/components/text/Text';
import { Toast } from '@/components/toast/Toast';
import { MAX_COLUMN_WIDTH, S } from '@/platform/display/scaling';
import { DEFAULT_CTA_HEIGHT } from '@/theme/layout';
import { palette } from '@/theme/palette';
import { useTheme } from '@/theme/ThemeProvider';
import { spacing } from '@/theme/theme';
import { themedStyles } from '@/theme/themedStyles';
import { FontFamily, typographyTokens } from '@/theme/typography';
import { Dialog } from './Dialog';
import { rise } from './dialogMotion';

/**
 * Both handlers are optional; a button without one does nothing when pressed.
 */
interface ConfirmationModalProps {
  visible: boolean;
  title: string;
  message: string;
  subMessage?: string;
  confirmText?: string;
  cancelText?: string;
  /**
   * Falls back to the theme's error colour, so a harmless step needs a colour of its own.
   */
  confirmButtonColor?: string;
  cancelButtonColor?: string;
  confirmTextColor?: string;
  cancelTextColor?: string;
  /**
   * Puts the confirm button first. With a single action it changes nothing visible.
   */
  reverseButtonOrder?: boolean;
  /**
   * Called by the cancel button and by the dialog's own close request, such as back or Escape. The
   * card stays until the caller clears visible.
   */
  onClose?: () => void;
  onConfirm?: () => void;
  /** The confirmed step is running. */
  loading?: boolean;
  /**
   * An element is cloned with a colour that suits the mode, which overrides the colour it was
   * given; anything else is drawn as it is.
   */
  icon?: ReactNode;
  /** Only the confirm button, and no other way out. */
  singleAction?: boolean;
  /** For a card that stays open after a failure: it hides the app's toast, and so shows it above itself. */
  showsToasts?: boolean;
}

/**
 * Built once outside the component, so each render passes the same object.
 */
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
  showsToasts = false,
}: ConfirmationModalProps) {
  const { colors, mode } = useTheme();
  const styles = useStyles();

  // With a single action this is false, which React draws as nothing. The keys here and on the
  // confirm button let React match the two when their order is swapped.
  const cancelButton = !singleAction && (
    <ActionButton
      key="cancel"
      testID="confirm_no"
      text={cancelText}
      textColor={cancelTextColor ?? colors.text}
      backgroundColor={cancelButtonColor ?? LOOKS[mode].cancelBackground}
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
      backgroundColor={confirmButtonColor ?? colors.error}
      onPress={onConfirm}
      disabled={loading}
      loading={loading}
    />
  );

  // Without onClose the dialog still takes the back request but does nothing with it, so a running
  // step cannot be left. The 80 after the backdrop colour is a hex alpha of about one half, which
  // needs palette.black to be a six-digit hex colour.
  return (
    <Dialog
      visible={visible}
      label={title}
      motion={MOTION}
      placement="bottom"
      onClose={loading || singleAction ? undefined : onClose}
      backdropColor={`${palette.black}80`}
      testID="confirm_dialog"
      style={styles.card}
    >
      {icon ? (
        <View style={styles.iconCircle}>
          {isValidElement<{ color?: string }>(icon)
            ? cloneElement(icon, { color: mode === 'light' ? colors.text : palette.white })
            : icon}
        </View>
      ) : null}
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={[styles.message, Boolean(subMessage) && styles.messageBeforeAnother]}>
        {message}
      </Text>
      {subMessage ? <Text style={styles.subMessage}>{subMessage}</Text> : null}
      <View style={styles.buttons}>
        {reverseButtonOrder ? [confirmButton, cancelButton] : [cancelButton, confirmButton]}
      </View>
      {showsToasts && (
        <View style={styles.aboveCard}>
          <Toast />
        </View>
      )}
    </Dialog>
  );
}

interface ActionButtonProps {
  testID: string;
  text: string;
  textColor: string;
  backgroundColor: string;
  onPress?: () => void;
  /**
   * Blocks presses and fades the button. The card sets it on both buttons while loading, but only
   * the confirm button gets the loader.
   */
  disabled: boolean;
  /** Shows a loader in place of the text. */
  loading?: boolean;
}

/**
 * Passes each press on, without the pause that Button demands between two. What stops a second
 * confirmation is disabled, so the caller has to set loading as soon as the step starts.
 */
function ActionButton({
  testID,
  text,
  textColor,
  backgroundColor,
  onPress,
  disabled,
  loading = false,
}: ActionButtonProps) {
  const styles = useStyles();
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

/**
 * Colours that depend on the mode, read both while rendering and in the style sheet. The keys must
 * match the values of the theme's mode, and both entries need the same fields.
 */
const LOOKS = {
  light: {
    cancelBackground: '#E8E8E8',
    iconBackground: '#E8E8E8',
    message: '#6A6C6B',
    subMessage: '#6A6C6B',
  },
  dark: {
    cancelBackground: palette.ctaBackground,
    iconBackground: palette.neutral[900],
    message: palette.neutral[400],
    subMessage: palette.neutral[600],
  },
};

/**
 * The const assertion keeps 'center' a literal type, which a text style requires once this is
 * spread into it.
 */
const centredText = { textAlign: 'center', marginHorizontal: spacing.md } as const;

/**
 * Both components call this hook, so card and buttons follow the same theme. In the message styles
 * the lower margin moves with the last text: a lone message keeps S(26) below it, while one before
 * a second message drops to S(6) and leaves S(26) to that one.
 */
const useStyles = themedStyles(({ mode, colors, borderRadius, typography }) => ({
  card: {
    alignItems: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: MAX_COLUMN_WIDTH,
    padding: spacing.md,
    paddingBottom: spacing.xl,
    borderTopLeftRadius: borderRadius.xl,
    borderTopRightRadius: borderRadius.xl,
    backgroundColor: colors.cardBackground,
  },
  aboveCard: { position: 'absolute', top: 0, left: 0, right: 0 },
  iconCircle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: S(50),
    height: S(50),
    marginBottom: S(12),
    borderRadius: S(25),
    backgroundColor: LOOKS[mode].iconBackground,
  },
  title: { ...typographyTokens.heading1, marginBottom: S(8), textAlign: 'center' },
  message: {
    ...typographyTokens.body1,
    ...centredText,
    marginBottom: S(26),
    color: LOOKS[mode].message,
  },
  messageBeforeAnother: { marginBottom: S(6) },
  subMessage: {
    ...typographyTokens.body4,
    ...centredText,
    marginBottom: S(26),
    color: LOOKS[mode].subMessage,
  },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: spacing.sm },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: DEFAULT_CTA_HEIGHT,
    borderRadius: borderRadius.lg,
  },
  buttonText: {
    fontFamily: FontFamily.basierCircle.semiBold,
    fontSize: typography.fontSize.md,
    fontWeight: '700',
  },
  inert: { opacity: 0.6 },
}));
