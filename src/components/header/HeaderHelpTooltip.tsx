import { memo, type ReactNode, useRef, useState } from 'react';
import { Modal, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { useModalBackPress } from '@/components/dialogs/useModalBackPress';
import { HelpIcon } from '@/components/icons/lineIcons';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { Text } from '@/components/text/Text';
import { M, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { HEADER_ROW_BOX } from './headerMetrics';

interface Anchor {
  right: number;
  bottom: number;
}

/** A help button that opens a tooltip under itself. */
export const HeaderHelpTooltip = memo(function HeaderHelpTooltip({
  content,
}: {
  content: ReactNode;
}) {
  const anchorView = useRef<View>(null);
  /** Where the open tooltip hangs; null while it is closed. */
  const [anchor, setAnchor] = useState<Anchor | null>(null);
  const { width: windowWidth } = useWindowDimensions();
  const columnWidth = useColumnWidth();
  // In a wide browser window the modal covers the column in its middle, not the window.
  const rightEdge = Platform.OS === 'web' ? (windowWidth + columnWidth) / 2 : windowWidth;
  const { top: topInset } = useSafeAreaInsets();

  const close = () => setAnchor(null);
  const open = () =>
    anchorView.current?.measureInWindow((x, y, width, height) =>
      setAnchor({ right: x + width, bottom: y + height }),
    );
  useModalBackPress(anchor !== null, close);

  return (
    <View ref={anchorView} collapsable={false} style={styles.anchor}>
      <Pressable
        aria-label="Help"
        aria-expanded={anchor !== null}
        onPress={anchor ? close : open}
        style={styles.button}
      >
        <HelpIcon size={S(18)} color={theme.colors.text} />
      </Pressable>
      <Modal
        visible={anchor !== null}
        aria-label="Help text"
        transparent
        statusBarTranslucent
        animationType="fade"
        onRequestClose={close}
      >
        {anchor && (
          <>
            <Pressable aria-label="Dismiss help" onPress={close} style={styles.dimmer} />
            <View
              style={[
                styles.tooltip,
                { right: rightEdge - anchor.right, top: anchor.bottom + topInset + S(2) },
              ]}
            >
              <View style={styles.caret} />
              <View style={styles.bubble}>
                {typeof content === 'string' ? <Text style={styles.text}>{content}</Text> : content}
              </View>
            </View>
          </>
        )}
      </Modal>
    </View>
  );
});

const styles = StyleSheet.create({
  anchor: { overflow: 'visible' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: S(HEADER_ROW_BOX),
    height: S(HEADER_ROW_BOX),
  },
  dimmer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.7)' },
  tooltip: {
    position: 'absolute',
    alignItems: 'flex-end',
    width: S(220),
    elevation: 21,
    zIndex: 21,
  },
  caret: {
    width: 0,
    height: 0,
    marginRight: S(10),
    borderLeftWidth: S(6),
    borderRightWidth: S(6),
    borderBottomWidth: S(6),
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: palette.neutral[900],
  },
  bubble: {
    width: '100%',
    padding: spacing.sm,
    borderRadius: M(8),
    backgroundColor: palette.neutral[900],
  },
  text: { ...typographyTokens.body3, color: palette.white },
});
