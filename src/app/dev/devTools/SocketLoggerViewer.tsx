/*
 * Shows the captured socket events with a filter on name and direction, a count and a clear
 * button. The events live in the shared store, while the two filter values are local to the viewer
 * and vanish with it. Every render derives the visible events from these three, and LogList draws
 * them as SocketEventRow items.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { TextInput } from '@/components/fields/TextInput';
import { Text } from '@/components/text/Text';
import { DEV_COLORS, DEV_METRICS, MONO_FONT } from '@/screens/settings/debug/panelStyle';
import {
  type SocketEventDirection,
  type SocketEventLogEntry,
  useSocketLoggerStore,
} from '@/services/socket/eventLog';
import { LogList } from './LogList';
import { SocketEventRow } from './SocketEventRow';

/**
 * Widens the stored directions with 'all', a choice of the viewer that no comparison with an
 * entry's direction ever uses.
 */
type DirectionFilter = 'all' | SocketEventDirection;

/**
 * Each pair holds the filter value and its button label, in the order the buttons appear. The
 * value also serves as the React key, so it must not occur twice.
 */
const SEGMENTS: readonly (readonly [DirectionFilter, string])[] = [
  ['all', 'All'],
  ['in', 'In'],
  ['out', 'Out'],
];

/** What went over the socket, newest first. */
export function SocketLoggerViewer() {
  const events = useSocketLoggerStore((state) => state.events);
  // Clear belongs to the store and is given no filter, so it is not limited to the events now
  // listed. The typed text and chosen direction stay as they were.
  const clear = useSocketLoggerStore((state) => state.clear);
  const [filterText, setFilterText] = useState('');
  const [directionFilter, setDirectionFilter] = useState<DirectionFilter>('all');
  // Computed on each render rather than kept in state, so it cannot fall behind the store or the
  // filters. The count and the list both use it and therefore agree.
  const listed = filterEvents(events, filterText, directionFilter);

  return (
    <View style={styles.viewer}>
      <View style={styles.header}>
        <View style={styles.headerRow}>
          <TextInput
            aria-label="Filter by event name"
            autoCapitalize="none"
            autoCorrect={false}
            onChangeText={setFilterText}
            placeholder="Filter by event name…"
            placeholderTextColor={DEV_COLORS.textMuted}
            style={styles.field}
            value={filterText}
          />
          <Pressable onPress={clear} style={styles.clear}>
            <Text style={styles.clearText}>Clear</Text>
          </Pressable>
        </View>
        <View style={styles.headerRow}>
          {SEGMENTS.map(([direction, label]) => {
            // One value drives both the look and aria-pressed, so what is seen and what a screen
            // reader announces stay the same. Exactly one segment is selected at a time.
            const isSelected = direction === directionFilter;
            return (
              <Pressable
                key={direction}
                aria-pressed={isSelected}
                onPress={() => setDirectionFilter(direction)}
                style={[styles.segment, isSelected && styles.segmentActive]}
              >
                <Text style={[styles.segmentText, isSelected && styles.segmentTextActive]}>
                  {label}
                </Text>
              </Pressable>
            );
          })}
          <Text style={styles.count}>{listed.length} events</Text>
        </View>
      </View>
      <LogList
        entries={listed}
        renderItem={renderEvent}
        emptyText="No socket events captured yet"
      />
    </View>
  );
}

/**
 * Defined outside the component so that typing in the filter does not hand the list a new renderer
 * with every key.
 */
const renderEvent = ({ item }: { item: SocketEventLogEntry }) => <SocketEventRow item={item} />;

/**
 * An entry must pass both tests, and the order of the input is kept. With 'chat' and 'in', an
 * incoming chat:message stays, while an outgoing chat:send fails on direction and an incoming
 * connect fails on name.
 */
function filterEvents(
  events: readonly SocketEventLogEntry[],
  filterText: string,
  direction: DirectionFilter,
): SocketEventLogEntry[] {
  // Trimming means a stray space around the text does not hide everything, and lowercasing both
  // sides makes the match ignore case. Text of spaces alone becomes empty, which every name
  // includes, so it filters nothing out.
  const wanted = filterText.trim().toLowerCase();
  // filter builds a new array, which leaves the store's own list untouched.
  return events.filter(
    (entry) =>
      (direction === 'all' || entry.direction === direction) &&
      entry.event.toLowerCase().includes(wanted),
  );
}

/**
 * On the field, minWidth 0 lets the input shrink so that Clear keeps its room in the row. On the
 * count, the automatic left margin takes up the free space and pushes it to the right end, away
 * from the segments.
 */
const styles = StyleSheet.create({
  viewer: { flex: 1, backgroundColor: DEV_COLORS.panelBg },
  header: {
    gap: DEV_METRICS.gap,
    paddingHorizontal: DEV_METRICS.gutter,
    paddingVertical: DEV_METRICS.gap,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: DEV_COLORS.border,
    backgroundColor: DEV_COLORS.headerBg,
  },
  headerRow: { flexDirection: 'row', alignItems: 'center', gap: DEV_METRICS.gap },
  field: {
    flex: 1,
    minWidth: 0,
    height: DEV_METRICS.inputHeight,
    paddingHorizontal: DEV_METRICS.gap,
    paddingVertical: 0,
    borderRadius: DEV_METRICS.radius,
    backgroundColor: DEV_COLORS.inputBg,
    color: DEV_COLORS.textPrimary,
    fontFamily: MONO_FONT,
    fontSize: DEV_METRICS.fontMd,
  },
  clear: {
    justifyContent: 'center',
    height: DEV_METRICS.inputHeight,
    paddingHorizontal: DEV_METRICS.gutter,
    borderWidth: 1,
    borderColor: DEV_COLORS.danger,
    borderRadius: DEV_METRICS.radius,
  },
  clearText: { color: DEV_COLORS.danger, fontSize: DEV_METRICS.fontMd, fontWeight: '600' },
  segment: {
    paddingHorizontal: DEV_METRICS.gutter,
    paddingVertical: DEV_METRICS.rowPaddingV,
    borderRadius: DEV_METRICS.radius,
    backgroundColor: DEV_COLORS.inputBg,
  },
  segmentActive: { backgroundColor: DEV_COLORS.segmentActiveBg },
  segmentText: { color: DEV_COLORS.textSecondary, fontSize: DEV_METRICS.fontMd, fontWeight: '600' },
  segmentTextActive: { color: DEV_COLORS.segmentActiveText },
  count: {
    marginLeft: 'auto',
    paddingHorizontal: DEV_METRICS.gap,
    paddingVertical: DEV_METRICS.rowPaddingV / 2,
    borderRadius: DEV_METRICS.radius,
    backgroundColor: DEV_COLORS.inputBg,
    color: DEV_COLORS.textSecondary,
    fontFamily: MONO_FONT,
    fontSize: DEV_METRICS.fontSm,
  },
});
