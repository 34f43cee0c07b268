/*
 * Draws one socket event as a row that opens on a press. Closed, it shows direction, name, time
 * and a one-line preview; open, it shows the whole payload in a scrolling box with a copy button.
 * Both forms come from the same stringified payload.
 */
import { useRecyclingState } from '@shopify/flash-list';
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { logger } from '@/platform/diagnostics/logger';
import { copyText } from '@/platform/sharing/clipboard';
import { DEV_COLORS, DEV_METRICS, MONO_FONT } from '@/screens/settings/debug/panelStyle';
import { type SocketEventLogEntry, safeStringifyPayload } from '@/services/socket/eventLog';
import { formatTimestamp } from './formatTimestamp';

/**
 * The memo skips rows whose event object is unchanged. When the list reuses a row for another
 * event, the new id resets expanded to false, where plain useState would carry the open state over
 * to the wrong event.
 */
export const SocketEventRow = memo(function SocketEventRow({
  item,
}: {
  item: SocketEventLogEntry;
}) {
  // The list lends this row to other events.
  const [expanded, setExpanded] = useRecyclingState(false, [item.id]);
  // This full text, line breaks included, is what the open row shows and what Copy puts on the
  // clipboard; the shortened preview is never copied.
  const text = safeStringifyPayload(item.payload);
  // Each run of white space becomes one space, so a payload laid out over several lines fits on
  // one: '{\n  "text": "hello"\n}' turns into '{ "text": "hello" }'.
  const preview = text.replace(/\s+/g, ' ').trim();
  const time = formatTimestamp(item.timestamp);
  const isOutgoing = item.direction === 'out';

  // The payload and the Copy button sit beside the toggling Pressable, not inside it, so selecting
  // text, scrolling or copying does not close the row. A failed copy is caught and logged as a
  // warning, which avoids an unhandled rejection.
  return (
    <View style={[styles.row, expanded && styles.expanded]}>
      <Pressable aria-expanded={expanded} onPress={() => setExpanded(!expanded)}>
        <View style={styles.head}>
          <Text style={[styles.arrow, isOutgoing ? styles.out : styles.in]}>
            {isOutgoing ? '↑' : '↓'}
          </Text>
          <Text numberOfLines={1} style={styles.name}>
            {item.event}
          </Text>
          <Text style={styles.time}>{time}</Text>
        </View>
        {!expanded && (
          <Text numberOfLines={1} style={styles.preview}>
            {preview}
          </Text>
        )}
      </Pressable>
      {expanded && (
        <>
          <ScrollView nestedScrollEnabled persistentScrollbar style={styles.code}>
            <Text selectable style={styles.payload}>
              {text}
            </Text>
          </ScrollView>
          <Pressable
            onPress={() =>
              copyText(text).catch((error) => logger.warn('Failed to copy text:', error))
            }
            style={styles.copy}
          >
            <Text style={styles.copyText}>Copy</Text>
          </Pressable>
        </>
      )}
    </View>
  );
});

const mono = { fontFamily: MONO_FONT, fontSize: DEV_METRICS.fontSm };

/**
 * In the code style, flexGrow 0 lets the box shrink to a short payload, and maxHeight makes a long
 * one scroll inside the row; nestedScrollEnabled allows that on Android within the outer list. The
 * name style sets fontSize after spreading mono, so it keeps the larger size.
 */
const styles = StyleSheet.create({
  row: {
    paddingHorizontal: DEV_METRICS.gutter,
    paddingVertical: DEV_METRICS.rowPaddingV,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: DEV_COLORS.border,
    backgroundColor: DEV_COLORS.rowBg,
  },
  expanded: { backgroundColor: DEV_COLORS.rowBgExpanded },
  head: { flexDirection: 'row', alignItems: 'center', gap: DEV_METRICS.gap },
  arrow: { fontSize: DEV_METRICS.glyph, fontWeight: '700' },
  out: { color: DEV_COLORS.directionOut },
  in: { color: DEV_COLORS.directionIn },
  name: { ...mono, flex: 1, color: DEV_COLORS.textPrimary, fontSize: DEV_METRICS.fontMd },
  time: { ...mono, color: DEV_COLORS.textMuted },
  preview: { ...mono, marginTop: DEV_METRICS.gap / 2, color: DEV_COLORS.textSecondary },
  code: {
    flexGrow: 0,
    maxHeight: DEV_METRICS.codeMaxHeight,
    marginTop: DEV_METRICS.gap,
    padding: DEV_METRICS.gap,
    borderRadius: DEV_METRICS.radius,
    backgroundColor: DEV_COLORS.codeBg,
  },
  payload: { ...mono, color: DEV_COLORS.textPrimary },
  copy: {
    alignSelf: 'flex-start',
    marginTop: DEV_METRICS.gap,
    paddingHorizontal: DEV_METRICS.gutter,
    paddingVertical: DEV_METRICS.rowPaddingV,
    borderRadius: DEV_METRICS.radius,
    backgroundColor: DEV_COLORS.inputBg,
  },
  copyText: { color: DEV_COLORS.accent, fontSize: DEV_METRICS.fontMd, fontWeight: '600' },
});
