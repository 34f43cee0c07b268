/*
 * Draws the streak number with an outline by laying eight shifted dark copies under one white
 * text. The copies are absolute, so the white text alone sets the size, and they are hidden from
 * screen readers, which would otherwise read the number nine times.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { M, S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { FontFamily } from '@/theme/typography';

/** The streak in large figures with a dark outline, made of copies behind the white ones. */
export function StreakCount({ value }: { value: string }) {
  return (
    <View>
      {streakCountStrokeStyles.map((shift) => (
        <Text
          key={`${shift.left},${shift.top}`}
          aria-hidden
          allowFontScaling={false}
          style={[styles.figures, styles.stroke, shift]}
        >
          {value}
        </Text>
      ))}
      <Text allowFontScaling={false} style={styles.figures}>
        {value}
      </Text>
    </View>
  );
}

export const STREAK_COUNT_HEIGHT = M(57);

const STROKE_WIDTH = S(3);

/**
 * The pair -1, 0 gives left -3 and right 3 before scaling: opposite insets keep the width, so the
 * centred copy moves without wrapping differently.
 */
const streakCountStrokeStyles = [-1, 0, 1]
  .flatMap((dy) => [-1, 0, 1].map((dx) => ({ dx, dy })))
  .filter(({ dx, dy }) => dx !== 0 || dy !== 0)
  .map(({ dx, dy }) => ({
    left: dx * STROKE_WIDTH,
    right: -dx * STROKE_WIDTH,
    top: dy * STROKE_WIDTH,
  }));

const styles = StyleSheet.create({
  figures: {
    fontFamily: FontFamily.archivo.extraBold,
    fontSize: M(70),
    lineHeight: STREAK_COUNT_HEIGHT,
    textAlign: 'center',
    color: palette.white,
  },
  stroke: { position: 'absolute', color: palette.neutral[1000] },
});
