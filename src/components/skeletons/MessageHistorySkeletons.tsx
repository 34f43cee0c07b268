import { StyleSheet, View } from 'react-native';
import { S, V } from '@/platform/display/scaling';
import { spacing, theme } from '@/theme/theme';
import { countTo } from './countTo';
import { ShimmerBar } from './ShimmerBar';

export function MessageHistoryListSkeleton() {
  return (
    <View style={styles.list}>
      {countTo(5).map((date) => (
        <DateCardSkeleton key={date} />
      ))}
    </View>
  );
}

export function MessageHistoryDetailSkeleton() {
  return (
    <View style={styles.list}>
      <ShimmerBar width="100%" height={V(120)} radius={S(12)} style={styles.block} />
      <ShimmerBar width={S(200)} height={S(18)} style={styles.block} />
      {countTo(4).map((bot) => (
        <BotRowSkeleton key={bot} />
      ))}
    </View>
  );
}

function DateCardSkeleton() {
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <ShimmerBar width={S(120)} height={S(14)} style={{ marginBottom: S(8) }} />
        <ShimmerBar width={S(160)} height={S(12)} />
      </View>
      <ShimmerBar width={S(28)} height={S(28)} radius={S(14)} />
    </View>
  );
}

function BotRowSkeleton() {
  return (
    <View style={styles.botRow}>
      <ShimmerBar width={S(44)} height={S(44)} radius={S(22)} style={{ marginRight: S(12) }} />
      <View style={styles.texts}>
        <ShimmerBar width={S(100)} height={S(14)} style={{ marginBottom: S(6) }} />
        <ShimmerBar width={S(60)} height={S(12)} />
      </View>
      <ShimmerBar width={S(48)} height={S(20)} radius={S(8)} />
    </View>
  );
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
