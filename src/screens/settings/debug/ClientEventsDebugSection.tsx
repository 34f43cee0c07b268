/*
 * Shows the state of the client event queue and offers buttons to flush it, add a test event or
 * empty it. The buttons hand their work to the event services and show no result of their own; the
 * effect appears in the figures once `useDebugStats` delivers new ones. Below them stands the path
 * of the database file.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/text/Text';
import { S } from '@/platform/display/scaling';
import { CLIENT_EVENTS_DB_NAME, dbFilePath } from '@/services/clientEvents/database';
import { requestFlush } from '@/services/clientEvents/dispatcher';
import { deleteAll } from '@/services/clientEvents/store';
import { globalStyles } from '@/theme/globalStyles';
import { theme } from '@/theme/theme';
import {
  type ClientEventStats,
  recordTestEvent,
  truncateId,
  useDebugStats,
} from './clientEventStats';
import { CaptionedValue, DebugCard, MonoText, PressableCard, SectionHeading } from './DebugCard';

/** The queue of the app's own events, live, with the means to act on it. */
export function ClientEventsDebugSection() {
  const stats = useDebugStats();
  return (
    <>
      <SectionHeading title="Client Events" />
      <StatsCard stats={stats} />
      <ActionButton label="Flush now" onPress={() => requestFlush('debug')} />
      <ActionButton label="Record test event" onPress={recordTestEvent} />
      <ActionButton label="Delete all rows" onPress={deleteAll} />
      <DebugCard>
        <Text style={styles.caption}>DB file path</Text>
        <MonoText>{dbFilePath(CLIENT_EVENTS_DB_NAME)}</MonoText>
      </DebugCard>
    </>
  );
}

/**
 * Takes the figures as a prop and reads nothing itself, so it draws whatever snapshot it is given.
 */
export function StatsCard({ stats }: { stats: ClientEventStats }) {
  // `??` replaces only null and undefined, so an empty queue reads '0' while an unknown count
  // reads '—'. Ids over 12 characters are shortened: 'user-12345678' becomes 'user-1…5678'. The
  // captions double as React keys and must differ.
  const rows = [
    ['User id', truncateId(stats.userId)],
    ['Socket connected', stats.socketConnected],
    ['Total rows (user)', stats.totalRows ?? '—'],
    ['Pending now', stats.pendingNow ?? '—'],
    ['Dispatcher pending', stats.pending],
    ['Inflight', stats.inflight],
    ['Consecutive failures', stats.consecutiveFailures],
    ['Effective max events', stats.effectiveMaxEvents],
    ['Last flush reason', stats.lastFlushReason ?? '(none)'],
  ] as const;
  // The values are turned into strings because React would render a bare `false` as nothing,
  // leaving 'Socket connected' blank.
  return (
    <DebugCard style={styles.stats}>
      {rows.map(([caption, value]) => (
        <CaptionedValue key={caption} caption={caption} value={String(value)} />
      ))}
    </DebugCard>
  );
}

/**
 * The arrow is part of the button's text and so of its accessible name, by which the tests find
 * it.
 */
export function ActionButton({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <PressableCard onPress={onPress}>
      <Text style={styles.action}>{label} →</Text>
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  stats: { gap: S(8) },
  caption: { ...globalStyles.caption, color: theme.colors.textMuted },
  action: { ...globalStyles.body, ...globalStyles.textSemibold, color: theme.colors.text },
});
