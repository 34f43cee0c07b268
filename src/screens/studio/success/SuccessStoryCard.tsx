/*
 * Shows a story's cover as an upright card with rounded corners and, if asked, a "Private" pill in
 * its lower right corner. The card has two widths, and its height is derived from whichever is
 * chosen.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { OptimizedImage } from '@/components/images/OptimizedImage';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing } from '@/theme/theme';
import { typographyTokens } from '@/theme/typography';

/**
 * Width divided by height: 180 wide makes 300 high, and 150 makes 250.
 */
const ASPECT_RATIO = 0.6;
/**
 * Shared by the lock and the label, so that the pill keeps one colour.
 */
const PILL_COLOR = palette.neutral[200];

interface SuccessStoryCardProps {
  uri: string;
  showPrivatePill: boolean;
  compact?: boolean;
}

export function SuccessStoryCard({ uri, showPrivatePill, compact = false }: SuccessStoryCardProps) {
  const width = S(compact ? 150 : 180);
  return (
    <View
      testID="studio-success-card"
      style={[styles.card, { width, height: width / ASPECT_RATIO }]}
    >
      <OptimizedImage uri={uri} priority="high" style={StyleSheet.absoluteFill} />
      {showPrivatePill && (
        <View style={styles.pill}>
          <PillLockGlyph />
          <Text style={styles.pillLabel}>Private</Text>
        </View>
      )}
    </View>
  );
}

function PillLockGlyph() {
  // currentColor resolves to the color set on the Svg, so one value tints the whole lock. Shackle
  // and body are hollow outlines, and only the keyhole is filled.
  const outline = { stroke: 'currentColor', strokeWidth: 1.1, fill: 'none' };
  return (
    <Svg aria-hidden color={PILL_COLOR} width={S(11)} height={S(11)} viewBox="0 0 12 12">
      <Path
        d="M4.2 5V3.6C4.2 2.61 5 1.8 6 1.8C7 1.8 7.8 2.61 7.8 3.6V5"
        strokeLinecap="round"
        {...outline}
      />
      <Rect x={2.05} y={5} width={7.9} height={5.5} rx={1.7} {...outline} />
      <Circle cx={6} cy={7.75} r={0.85} fill="currentColor" />
    </Svg>
  );
}

/**
 * flexShrink lets the card become lower than the height it was given when its column runs short.
 * The picture fills whatever remains, and overflow cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    overflow: 'hidden',
    borderRadius: S(12),
    backgroundColor: palette.neutral[900],
  },
  pill: {
    position: 'absolute',
    right: spacing.sm,
    bottom: spacing.sm,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
    borderRadius: S(12),
    backgroundColor: 'rgba(13, 13, 13, 0.72)',
  },
  pillLabel: { ...typographyTokens.body4, color: PILL_COLOR },
});
