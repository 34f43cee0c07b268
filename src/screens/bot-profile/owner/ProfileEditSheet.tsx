/*
 * Shows a bottom sheet with a heading, a close button and two choices, to edit the story or to
 * delete it. The sheet holds no state: visibility comes in as a prop and each press goes out
 * through a callback. Its exit time is exported because useOwnerActions waits that long between
 * hiding the sheet and carrying out a choice.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { GlyphName } from '@/assets/icons/glyphs';
import { Pressable } from '@/components/controls/Pressable';
import { Dialog } from '@/components/dialogs/Dialog';
import { rise } from '@/components/dialogs/dialogMotion';
import { CircleCloseIcon } from '@/components/icons/CircleCloseIcon';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';

/**
 * The motion below and the timer in useOwnerActions both use this number. If they parted, a choice
 * could take effect while the sheet was still leaving, or after a needless pause.
 */
export const PROFILE_EDIT_SHEET_EXIT_MS = 200;

/**
 * Made once for the module, so renders share one motion object.
 */
const MOTION = rise(40, PROFILE_EDIT_SHEET_EXIT_MS);

/**
 * The two choices do not close the sheet by themselves; whoever passes onEditStory and onDelete
 * must also set visible to false.
 */
interface ProfileEditSheetProps {
  visible: boolean;
  onClose: () => void;
  onEditStory: () => void;
  onDelete: () => void;
}

export function ProfileEditSheet({
  visible,
  onClose,
  onEditStory,
  onDelete,
}: ProfileEditSheetProps) {
  // With an inset of 34 the sheet's bottom padding is 34 + S(12), which replaces the S(16) of the
  // style on that side and keeps the last row clear of the system's bottom area.
  const { bottom } = useSafeAreaInsets();
  return (
    <Dialog
      visible={visible}
      label="Edit"
      motion={MOTION}
      placement="bottom"
      backdropColor={palette.modalBackdrop}
      onClose={onClose}
      style={[styles.sheet, { paddingBottom: bottom + S(12) }]}
    >
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          Edit
        </Text>
        <Pressable aria-label="Close" activeOpacity={0.8} hitSlop={S(12)} onPress={onClose}>
          <CircleCloseIcon size={S(22)} circleFill={palette.neutral[900]} xFill={palette.white} />
        </Pressable>
      </View>
      <Row label="Edit Story" icon="pencil-outline" onPress={onEditStory} />
      <View style={styles.divider} />
      <Row label="Delete" icon="delete-outline" onPress={onDelete} />
    </Dialog>
  );
}

/**
 * The label serves as both the visible text and the accessible name, so the two cannot drift
 * apart.
 */
function Row({ label, icon, onPress }: { label: string; icon: GlyphName; onPress: () => void }) {
  return (
    <Pressable aria-label={label} activeOpacity={0.7} onPress={onPress} style={styles.row}>
      <Icon name={icon} size={S(20)} color={palette.white} />
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

/**
 * The divider uses the thinnest line the platform draws, so it is deliberately left out of the
 * scaling that the other sizes go through.
 */
const styles = StyleSheet.create({
  sheet: {
    padding: S(16),
    borderTopLeftRadius: S(16),
    borderTopRightRadius: S(16),
    backgroundColor: palette.background,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: S(8),
  },
  title: { ...typographyTokens.heading1, color: palette.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: S(12), paddingVertical: S(14) },
  label: { ...typographyTokens.body1, color: palette.white },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: palette.neutral[900] },
});
