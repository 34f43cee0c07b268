/*
 * Placeholders for the message history: a list of date cards, and a detail page with a banner, a
 * heading and rows of bots. Both are ordinary flex layouts made of pulsing bars, so no positions
 * are computed. Every bar goes through Bar, which gives them all one colour.
 */
import { StyleSheet, View } from 'react-native';
import { S, V } from '@/platform/display/scaling';
import { palette } from '@/theme/palette';
import { spacing, theme } from '@/theme/theme';
import { countTo } from './countTo';
import { ShimmerBar, type ShimmerBarProps } from './ShimmerBar';

export function MessageHistoryListSkeleton() {
  return (
    <View style={styles.list}>
      {countTo(5).map((date) => (
        <DateCardSkeleton key={date} />
      ))}
    </View>
  );
}

/**
 * The banner takes the full width inside the list's padding; the bars below it have fixed widths.
 */
export function MessageHistoryDetailSkeleton() {
  return (
    <View style={styles.list}>
      <Bar width="100%" height={V(120)} borderRadius={S(12)} style={styles.block} />
      <Bar width={S(200)} height={S(18)} style={styles.block} />
      {countTo(4).map((bot) => (
        <BotRowSkeleton key={bot} />
      ))}
    </View>
  );
}

/**
 * The text column takes all free width, which pushes the last bar to the card's right edge. That
 * bar is a circle, as its radius is half its side.
 */
function DateCardSkeleton() {
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Bar width={S(120)} height={S(14)} style={{ marginBottom: S(8) }} />
        <Bar width={S(160)} height={S(12)} />
      </View>
      <Bar width={S(28)} height={S(28)} borderRadius={S(14)} />
    </View>
  );
}

/**
 * Built like the date card, but with a round picture in front and no frame.
 */
function BotRowSkeleton() {
  return (
    <View style={styles.botRow}>
      <Bar width={S(44)} height={S(44)} borderRadius={S(22)} style={{ marginRight: S(12) }} />
      <View style={styles.texts}>
        <Bar width={S(100)} height={S(14)} style={{ marginBottom: S(6) }} />
        <Bar width={S(60)} height={S(12)} />
      </View>
      <Bar width={S(48)} height={S(20)} borderRadius={S(8)} />
    </View>
  );
}

/**
 * The colour comes after the spread, so it wins over any backgroundColor in the props.
 */
function Bar(props: ShimmerBarProps) {
  return <ShimmerBar {...props} backgroundColor={palette.neutral[900]} />;
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing.md, paddingTop: spacing.md },
  block: { marginBottom: spacing.md },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spacing.sm,
    padding: spacing.md,
    borderWidth: 1,
    borderColor: theme.colors.border,
    borderRadius: theme.borderRadius.lg,
    backgroundColor: theme.colors.background,
  },
  texts: { flex: 1 },
  botRow: { flexDirection: 'row', alignItems: 'center', marginBottom: spacing.sm },
});
