/*
 * Draws the bottom sheet shared by the wizard's confirmations: a warning icon, a title, a body,
 * two choices and a close button of its own in place of the overlay's. It holds no state, so the
 * owner decides through visible when it shows, and pressing a choice runs its handler without
 * closing the sheet here.
 */
import { StyleSheet, View } from 'react-native';
import { BottomSheetOverlay } from '@/components/bottomSheet/BottomSheetOverlay';
import { Pressable } from '@/components/controls/Pressable';
import { WideButton } from '@/components/controls/WideButton';
import { Frozen } from '@/components/dialogs/Frozen';
import { CircleCloseIcon } from '@/components/icons/CircleCloseIcon';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { M, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface SheetChoice {
  label: string;
  /**
   * For labels that read badly aloud, such as one with an ampersand. The label itself stands in
   * when this is left out.
   */
  accessibilityLabel?: string;
  onPress: () => void;
}

interface StudioConfirmSheetProps {
  visible: boolean;
  /** Called as a closing begins, so that nothing is carried out while the sheet slides away. */
  onClose: () => void;
  title: string;
  body: string;
  /**
   * Filled, and the one of the two that shows the loading state while busy.
   */
  primary: SheetChoice;
  secondary: SheetChoice;
  /** Holds both buttons; the sheet can still be closed. */
  busy?: boolean;
}

export function StudioConfirmSheet({
  visible,
  onClose,
  title,
  body,
  primary,
  secondary,
  busy = false,
}: StudioConfirmSheetProps) {
  // Both buttons get their disabled state here, so neither choice can be pressed twice during a
  // save. The close button is not built by this and stays usable.
  const buttonOf = ({ label, accessibilityLabel, onPress }: SheetChoice) => ({
    title: label,
    'aria-label': accessibilityLabel ?? label,
    disabled: busy,
    onPress,
  });

  // onClose is handed over for the start and for the end of a closing, and to the close button
  // too, so it must bear being called more than once. Frozen takes hold as soon as visible turns
  // false, while the overlay may still be sliding away.
  return (
    <BottomSheetOverlay
      visible={visible}
      aria-label={title}
      onCloseStart={onClose}
      onClose={onClose}
      wrapContent
      showCloseButton={false}
      showGrabber={false}
      sheetBackgroundColor={palette.background}
    >
      <Frozen isFrozen={!visible}>
        <View style={styles.content}>
          <Icon name="alert-circle-outline" size={M(48)} color={palette.warning[500]} />
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.body}>{body}</Text>
          <WideButton {...buttonOf(primary)} loading={busy} />
          <WideButton {...buttonOf(secondary)} isOutlined />
          <Pressable aria-label="Close" hitSlop={S(12)} onPress={onClose} style={styles.close}>
            <CircleCloseIcon
              size={S(24)}
              circleFill={palette.neutral[900]}
              xFill={palette.neutral[100]}
            />
          </Pressable>
        </View>
      </Frozen>
    </BottomSheetOverlay>
  );
}

/**
 * The close button is positioned absolutely and so takes no room in the centred column. Colours
 * come after the typography tokens, so that they win over any set there.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: S(12), padding: spacing.md, paddingTop: spacing.xl },
  close: { position: 'absolute', top: spacing.md, right: spacing.md },
  title: { ...typographyTokens.heading1, color: palette.white, textAlign: 'center' },
  body: {
    ...typographyTokens.para2,
    marginBottom: spacing.sm,
    paddingHorizontal: spacing.md,
    color: palette.neutral[300],
    textAlign: 'center',
  },
});
