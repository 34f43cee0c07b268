/*
 * Shows the reader's menu as a small dialog near the top right, with sharing as its one entry. The
 * parent owns whether it is open; the menu just asks to be closed.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Dialog } from '@/components/dialogs/Dialog';
import type { DialogMotion } from '@/components/dialogs/dialogMotion';
import { ShareIcon } from '@/components/icons/ShareIcon';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { HEADER_HEIGHT } from '@/theme/layout';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

interface ReadMenuProps {
  visible: boolean;
  onClose: () => void;
  onSharePress: () => void;
}

/**
 * Closing takes 50 ms less than opening.
 */
const MOTION: DialogMotion = { openMs: 200, closeMs: 150, from: { scale: 0.8, y: -15 } };

export function ReadMenu({ visible, onClose, onSharePress }: ReadMenuProps) {
  // The menu is asked to close first, and sharing waits for the next animation frame, so the close
  // request is out before the share action begins.
  const share = () => {
    onClose();
    requestAnimationFrame(() => onSharePress());
  };

  return (
    <Dialog
      visible={visible}
      label="Novel menu"
      motion={MOTION}
      placement="top"
      onClose={onClose}
      style={styles.panel}
    >
      <View role="menu">
        <Pressable
          role="menuitem"
          testID="read_menu_item_share"
          activeOpacity={0.7}
          onPress={share}
          style={styles.item}
        >
          <ShareIcon width={S(17)} height={S(15)} />
          <Text style={typographyTokens.body2}>Share</Text>
        </Pressable>
      </View>
    </Dialog>
  );
}

/**
 * flex-end moves the panel to the right-hand side, and taking 15 off the header height lifts its
 * top edge a little above that line.
 */
const styles = StyleSheet.create({
  panel: {
    alignSelf: 'flex-end',
    minWidth: S(150),
    marginTop: S(HEADER_HEIGHT - 15),
    marginRight: spacing.md,
    borderWidth: 1,
    borderColor: theme.colors.borderLight,
    borderRadius: theme.borderRadius.lg,
    backgroundColor: theme.colors.cardBackground,
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: S(12), padding: S(12) },
});
