/*
 * Shows a help button and, on a press, a dialog placed just below it. Opening first measures the
 * button in its surroundings, then stores its right and bottom edges, and only then makes the
 * dialog visible. Pressing the button again or the backdrop closes it through the same function.
 */
import { memo, type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pressable } from '@/components/controls/Pressable';
import { Dialog } from '@/components/dialogs/Dialog';
import { fade } from '@/components/dialogs/dialogMotion';
import { HelpIcon } from '@/components/icons/lineIcons';
import { measureInColumn } from '@/components/layout/measureInColumn';
import { Text } from '@/components/text/Text';
import { M, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { HEADER_ROW_BOX } from './headerMetrics';

/**
 * Made once outside the component, so the dialog gets the same object on every render.
 */
const MOTION = fade();
const TOOLTIP_WIDTH = S(220);

/** A help button that opens a tooltip under itself. */
export const HeaderHelpTooltip = memo(function HeaderHelpTooltip({
  content,
}: {
  content: ReactNode;
}) {
  const anchorView = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [anchor, setAnchor] = useState({ right: 0, bottom: 0 });
  const { top: topInset } = useSafeAreaInsets();

  const close = () => setIsOpen(false);
  const open = async () => {
    // Measured at every opening, since the button may have moved since the last one. If there is
    // nothing to measure, the tooltip stays closed.
    const box = await measureInColumn(anchorView.current);
    if (!box) return;
    // The right edge is kept because the tooltip ends flush with the button and extends to the
    // left: a right edge at 350 and a width of 220 give a left of 130.
    setAnchor({ right: box.x + box.width, bottom: box.y + box.height });
    setIsOpen(true);
  };

  // Setting collapsable to false keeps Android from flattening the anchor away, which would leave
  // the ref nothing to measure.
  return (
    <View ref={anchorView} collapsable={false} style={styles.anchor}>
      <Pressable
        aria-label="Help"
        aria-expanded={isOpen}
        onPress={isOpen ? close : open}
        style={styles.button}
      >
        <HelpIcon size={S(18)} color={theme.colors.text} />
      </Pressable>
      <Dialog
        visible={isOpen}
        label="Help text"
        motion={MOTION}
        placement="top"
        onClose={close}
        backdropColor="rgba(0,0,0,0.7)"
        backdropLabel="Dismiss help"
        style={[
          styles.tooltip,
          { left: anchor.right - TOOLTIP_WIDTH, top: anchor.bottom + topInset + S(2) },
        ]}
      >
        <View style={styles.caret} />
        <View style={styles.bubble}>
          {typeof content === 'string' ? <Text style={styles.text}>{content}</Text> : content}
        </View>
      </Dialog>
    </View>
  );
});

/**
 * The caret is a box without size: its transparent side borders cut the coloured bottom border
 * into a triangle that points up. That colour has to equal the bubble's for the two to look like
 * one piece.
 */
const styles = StyleSheet.create({
  anchor: { overflow: 'visible' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: S(HEADER_ROW_BOX),
    height: S(HEADER_ROW_BOX),
  },
  tooltip: {
    position: 'absolute',
    alignItems: 'flex-end',
    width: TOOLTIP_WIDTH,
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
