/*
 * Draws a text beside an icon that opens a small tooltip. A single boolean drives it: the icon
 * flips it, the cross clears it, and so does a timer after three seconds. The tooltip is placed
 * absolutely under the icon, and the sizes further down depend on each other to keep its triangle
 * at the icon's centre.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Icon } from '@/components/icons/Icon';
import { useTimeout } from '@/components/lifecycle/useTimeout';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';
import { TooltipFade } from './TooltipFade';

const AUTO_HIDE_MS = 3000;

/** The line above a day's total, with a tooltip that says what is counted. */
export function OverviewLine({ text, day }: { text: string; day: string }) {
  const [isTooltipVisible, setTooltipVisible] = useState(false);
  // The delay is null while the tooltip is hidden, as there is nothing to close then.
  useTimeout(isTooltipVisible ? AUTO_HIDE_MS : null, () => setTooltipVisible(false));

  return (
    <View style={styles.line}>
      <Text style={styles.text}>{text}</Text>
      <View>
        <Pressable
          aria-label="About this total"
          aria-expanded={isTooltipVisible}
          hitSlop={8}
          onPress={() => setTooltipVisible(!isTooltipVisible)}
        >
          <Icon name="alert-circle-outline" size={ICON} color={theme.colors.textSecondary} />
        </Pressable>
        <TooltipFade visible={isTooltipVisible} style={styles.tooltip}>
          <View style={styles.triangle} />
          <View role="tooltip" style={styles.bubble}>
            <View style={styles.texts}>
              <Text style={styles.title}>Total message sent</Text>
              <Text style={styles.day}>{day}</Text>
            </View>
            <Pressable
              aria-label="Close"
              hitSlop={8}
              onPress={() => setTooltipVisible(false)}
              style={styles.close}
            >
              <Text style={styles.cross}>×</Text>
            </Pressable>
          </View>
        </TooltipFade>
      </View>
    </View>
  );
}

/**
 * Used for drawing the icon and for placing the tooltip, so both follow a change made here.
 */
const ICON = S(15);
/** From the icon's centre to the bubble's right edge. */
const OVERHANG = S(24);
/**
 * Less the overhang, 151 − 24 = 127 of it lie to the left of the icon's centre, before scaling.
 */
const BUBBLE_WIDTH = S(151);
/**
 * One colour for bubble and triangle, so that they look like a single shape.
 */
const BUBBLE = palette.neutral[900];

/**
 * Before scaling, `right` is 15 / 2 − 24 = −16.5, which puts the bubble's right edge 24 past the
 * icon's centre. The triangle is 12 wide with a margin of 24 − 6 = 18, so its tip is at 18 + 6 =
 * 24, right under that centre. The text is at least 151 − 24 − 15 = 112 wide; with the gap of 6
 * and half the icon that makes 125.5 of the 127 needed, and the page's padding gives the rest. The
 * `zIndex` keeps the tooltip above what follows the line.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: S(6), zIndex: 1 },
  text: {
    ...typographyTokens.body2Demi,
    flexShrink: 1,
    // The bubble hangs to the left of the icon, and must stay on the screen.
    minWidth: BUBBLE_WIDTH - OVERHANG - ICON,
    color: palette.neutral[200],
  },
  tooltip: {
    position: 'absolute',
    top: ICON + spacing.xxs,
    right: ICON / 2 - OVERHANG,
    width: BUBBLE_WIDTH,
  },
  triangle: {
    alignSelf: 'flex-end',
    marginRight: OVERHANG - S(6),
    borderLeftWidth: S(6),
    borderRightWidth: S(6),
    borderBottomWidth: S(6),
    borderLeftColor: palette.transparent,
    borderRightColor: palette.transparent,
    borderBottomColor: BUBBLE,
  },
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing.sm,
    borderRadius: theme.borderRadius.md,
    backgroundColor: BUBBLE,
  },
  texts: { flex: 1 },
  title: { ...typographyTokens.body3Demi, color: palette.neutral[50] },
  day: { ...typographyTokens.body4, color: palette.neutral[300] },
  close: {
    alignItems: 'center',
    justifyContent: 'center',
    width: S(16),
    height: S(16),
    borderRadius: S(8),
    backgroundColor: palette.neutral[700],
  },
  cross: { ...typographyTokens.body3, color: palette.white },
});
