/*
 * Lays out a page that fills the screen: a header with a one-line title and a close button, and
 * below it whatever children the caller passes. The caller owns the visibility, so the button and
 * the dialog merely report through the same onClose. A press on the backdrop is given no handler
 * of its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Dialog } from '@/components/dialogs/Dialog';
import { slideUp } from '@/components/dialogs/dialogMotion';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { typographyTokens } from '@/theme/typography';
import { OverlaidStatusBar } from '../OverlaidStatusBar';
import { RoundCloseButton } from '../roundButtons';

interface TitledModalProps {
  visible: boolean;
  title: string;
  onClose: () => void;
  children: ReactNode;
}

/**
 * Made once for the module, so each render hands the dialog the same motion object.
 */
const MOTION = slideUp();

/** Slides up over the whole screen, under a title and a close button. */
export function TitledModal({ visible, title, onClose, children }: TitledModalProps) {
  // The page reaches under the status bar, so its content is pushed down by this inset.
  const { top } = useSafeAreaInsets();
  return (
    <Dialog
      visible={visible}
      label={title}
      motion={MOTION}
      placement="fill"
      onClose={onClose}
      onBackdropPress={null}
      style={[styles.page, { paddingTop: top }]}
    >
      <OverlaidStatusBar />
      <View style={styles.header}>
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <RoundCloseButton onPress={onClose} />
      </View>
      {children}
    </Dialog>
  );
}

/**
 * The title takes the width left over and is cut to one line, so a long one cannot push the close
 * button off the row.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: palette.neutral[1000] },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: S(12),
    paddingHorizontal: S(16),
    paddingVertical: S(12),
  },
  title: { ...typographyTokens.heading3, flex: 1, color: palette.white },
});
