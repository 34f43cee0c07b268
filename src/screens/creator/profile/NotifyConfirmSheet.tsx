/*
 * Asks for confirmation before a subscription to a creator starts or ends. `mode` picks one entry
 * from a table holding the glyph and the wording that differ, so both directions share one layout.
 * The sheet keeps no state: closing and confirming are reported to the owner, who controls
 * `visible`. Confirming does not call `onClose`, so the handler of `onConfirm` has to hide the
 * sheet as well.
 */
import { StyleSheet, View } from 'react-native';
import { BottomSheetOverlay } from '@/components/bottomSheet/BottomSheetOverlay';
import { Pressable } from '@/components/controls/Pressable';
import { WideButton } from '@/components/controls/WideButton';
import { CircleCloseIcon } from '@/components/icons/CircleCloseIcon';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { hasDisplayName } from '@/values/displayName';
import { CreatorAvatar } from './CreatorAvatar';

/**
 * Derived from the keys of the table, so a further mode begins with an entry there.
 */
export type NotifyMode = keyof typeof WORDING;

interface NotifyConfirmSheetProps {
  visible: boolean;
  mode: NotifyMode;
  onClose: () => void;
  onConfirm: () => void;
  creatorName: string;
  creatorAvatar?: string | null;
}

/**
 * `as const` keeps each glyph a literal type instead of widening it to string, so it can be
 * checked as an icon name.
 */
const WORDING = {
  subscribe: {
    glyph: 'bell',
    question: 'Subscribe to',
    body: 'Get all the stories and new updates as soon as they drop.',
    confirm: 'Subscribe',
  },
  unsubscribe: {
    glyph: 'bell-off',
    question: 'Unsubscribe from',
    body: "You'll stop getting new stories and updates as soon as they drop.",
    confirm: 'Unsubscribe',
  },
} as const;

/**
 * Both discs take their size from this. The bell is shifted left by a third of it to overlap the
 * avatar, and rounded by half of it to make a circle.
 */
const DISC_SIZE = S(56);

export function NotifyConfirmSheet({
  visible,
  mode,
  onClose,
  onConfirm,
  creatorName,
  creatorAvatar,
}: NotifyConfirmSheetProps) {
  const { glyph, question, body, confirm } = WORDING[mode];
  // With mode 'subscribe', ' Nova ' gives "Subscribe to Nova?", and a name that `hasDisplayName`
  // turns down gives "Subscribe to this creator?". The same string is the heading and the
  // accessible label of the sheet.
  const title = `${question} ${hasDisplayName(creatorName) ? creatorName.trim() : 'this creator'}?`;

  // The overlay's own close button is switched off in favour of the one drawn here. That button,
  // Cancel and the overlay's dismissal all end in `onClose`, so the owner has one way out to
  // handle.
  return (
    <BottomSheetOverlay
      visible={visible}
      aria-label={title}
      onClose={onClose}
      wrapContent
      showCloseButton={false}
      showGrabber={false}
      sheetBackgroundColor={palette.background}
    >
      <View style={styles.content}>
        <Pressable aria-label="Close" hitSlop={12} onPress={onClose} style={styles.close}>
          <CircleCloseIcon
            size={S(24)}
            circleFill={palette.neutral[900]}
            xFill={palette.neutral[400]}
          />
        </Pressable>
        <View style={styles.pair}>
          <CreatorAvatar uri={creatorAvatar} name={creatorName} size={DISC_SIZE} />
          <View style={styles.bell}>
            <Icon name={glyph} size={S(24)} color={palette.white} />
          </View>
        </View>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.body}>{body}</Text>
        <View style={styles.buttons}>
          <WideButton title="Cancel" onPress={onClose} style={styles.button} />
          <WideButton
            title={confirm}
            onPress={onConfirm}
            style={[styles.button, styles.confirm]}
            textStyle={styles.confirmLabel}
          />
        </View>
      </View>
    </BottomSheetOverlay>
  );
}

/**
 * `confirm` follows `button` in the style array, so its white background overrides the dark one;
 * `confirmLabel` then darkens the text to keep it readable.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', padding: spacing.md, paddingBottom: spacing.lg },
  close: { alignSelf: 'flex-end' },
  pair: { flexDirection: 'row', marginBottom: spacing.md },
  bell: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC_SIZE,
    height: DISC_SIZE,
    marginLeft: -DISC_SIZE / 3,
    borderRadius: DISC_SIZE / 2,
    // Sets it off from an avatar without a picture, which has the same colour.
    boxShadow: `0 0 0 2px ${palette.background}`,
    backgroundColor: palette.neutral[900],
  },
  title: {
    ...typographyTokens.heading2,
    maxWidth: '100%',
    textAlign: 'center',
    color: palette.white,
  },
  body: {
    ...typographyTokens.body1,
    marginTop: spacing.sm,
    textAlign: 'center',
    color: palette.neutral[400],
  },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: S(12), marginTop: spacing.lg },
  button: { flex: 1, backgroundColor: palette.neutral[900] },
  confirm: { backgroundColor: palette.white },
  confirmLabel: { color: palette.neutral[1000] },
});
