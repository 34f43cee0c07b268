/*
 * Shows a dialog with a dimmed backdrop, a copy of the anchor's icon in its old place, and a
 * bubble whose arrow points at it. Opening takes two steps: isOpen starts a measurement of the
 * anchor, and the dialog becomes visible once a usable frame has arrived. The frame then places
 * the icon, the bubble and the arrow. The parent owns isOpen, so closing goes through onDismiss.
 */
import { type ReactNode, type RefObject, useEffect, useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Pressable } from '@/components/controls/Pressable';
import { Dialog } from '@/components/dialogs/Dialog';
import { Icon } from '@/components/icons/Icon';
import { measureInColumn } from '@/components/layout/measureInColumn';
import { useColumnWidth } from '@/components/layout/useColumnWidth';
import { useVisibilityTransition } from '@/components/motion/animated';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { clamp } from '@/values/clamp';

const TRANSITION = { duration: 220, slideOffset: -8 };
/**
 * The dialog opens and closes in the same time as the fade and slide of its contents, so neither
 * is cut short by the other.
 */
const MOTION = { openMs: TRANSITION.duration, closeMs: TRANSITION.duration };
const WIDTH = S(180);
const MARGIN = S(8);
const ARROW_SIZE = S(8);

interface ThemeTooltipProps {
  isOpen: boolean;
  anchor: RefObject<View | null>;
  text: string;
  onDismiss: () => void;
  /** Drawn in the anchor's place, above the backdrop. */
  children: ReactNode;
}

/** Dims the chat and points at the toggle. */
export function ThemeTooltip({ isOpen, anchor, text, onDismiss, children }: ThemeTooltipProps) {
  const columnWidth = useColumnWidth();
  // The last frame is kept after closing. The contents are drawn from it, so clearing it at once
  // would empty the dialog in the middle of its closing motion.
  const [frame, setFrame] = useState<LayoutRectangle | null>(null);
  const isVisible = isOpen && frame !== null;
  const { fadeStyle, slideStyle } = useVisibilityTransition(isVisible, TRANSITION);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the anchor moves with the column's edge
  useEffect(() => {
    if (!isOpen) return;
    // Measuring is asynchronous, so the frame arrives after the render that opened the tooltip. A
    // missing box or one without area is dropped: an earlier frame stays in use, and without one
    // the dialog remains hidden.
    void measureInColumn(anchor.current).then((box) => {
      if (box && box.width > 0 && box.height > 0) setFrame(box);
    });
  }, [isOpen, anchor, columnWidth]);

  // The bubble starts S(14) below the anchor and its arrow rises about S(8) into that gap, which
  // leaves some S(6) free under the icon.
  return (
    <Dialog
      isUnasked
      visible={isVisible}
      label={text}
      motion={MOTION}
      placement="top"
      onClose={onDismiss}
      backdropColor="rgba(0, 0, 0, 0.7)"
    >
      {frame && (
        <>
          <Animated.View style={[styles.promoted, { left: frame.x, top: frame.y }, fadeStyle]}>
            {children}
          </Animated.View>
          <Animated.View
            style={[styles.tooltip, { top: frame.y + frame.height + S(14) }, slideStyle]}
          >
            <View
              testID="chat_theme_tooltip_arrow"
              style={[styles.arrow, { right: arrowInset(frame, columnWidth) }]}
            />
            <Text style={styles.text}>{text}</Text>
            <Pressable
              aria-label="Dismiss theme tooltip"
              hitSlop={8}
              onPress={onDismiss}
              style={styles.close}
            >
              <Icon name="close" size={S(14)} color="#666" />
            </Pressable>
          </Animated.View>
        </>
      )}
    </Dialog>
  );
}

/** How far from the tooltip's right edge its arrow points at the middle of the frame. */
function arrowInset({ x, width }: LayoutRectangle, columnWidth: number): number {
  // With a scale of 1, a column of 390 and a frame at x 300 that is 22 wide, the middle is 311 and
  // the inset is 390 - 8 - 311 - 8 = 63. The bubble's right edge is at 382, so the arrow, 16 wide,
  // spans 303 to 319 and centres on 311.
  const inset = columnWidth - MARGIN - (x + width / 2) - ARROW_SIZE;
  // The bounds keep the arrow off the rounded corners. At the upper one, 180 - 20 = 160, the 16
  // wide arrow still ends 4 short of the left edge, the same distance as the lower bound leaves on
  // the right.
  return clamp(inset, S(4), WIDTH - S(20));
}

/**
 * The arrow is a box without content: its side borders are transparent and meet the white bottom
 * border at a slant, which leaves a triangle that points up.
 */
const styles = StyleSheet.create({
  promoted: { position: 'absolute' },
  tooltip: {
    position: 'absolute',
    right: MARGIN,
    flexDirection: 'row',
    alignItems: 'center',
    width: WIDTH,
    padding: spacing.sm,
    borderRadius: S(12),
    backgroundColor: palette.white,
  },
  arrow: {
    position: 'absolute',
    // Without the overlap a rounded pixel leaves a seam.
    top: 1 - ARROW_SIZE,
    borderLeftWidth: ARROW_SIZE,
    borderRightWidth: ARROW_SIZE,
    borderBottomWidth: ARROW_SIZE,
    borderColor: palette.transparent,
    borderBottomColor: palette.white,
  },
  text: {
    ...typographyTokens.body1Demi,
    flex: 1,
    marginRight: S(8),
    color: palette.black,
    textAlign: 'center',
  },
  close: {
    alignItems: 'center',
    justifyContent: 'center',
    width: S(20),
    height: S(20),
    borderRadius: S(12),
    backgroundColor: '#E5E5E5',
  },
});
