/*
 * Lists the requests held by the request inspector's store, with a count and a button that clears
 * them. The viewer subscribes to the store, so it renders again when the requests change, and
 * LogList takes care of scroll position and the empty text. Each row shows the outcome in a
 * colour, then the address, then a line of details.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/controls/Pressable';
import { Text } from '@/components/text/Text';
import { type LoggedRequest, useRequestLog } from '@/platform/network/requestInspector';
import { DEV_METRICS, MONO_FONT } from '@/screens/settings/debug/panelStyle';
import { lightColors } from '@/theme/colors';
import { palette } from '@/theme/palette';
import { formatTimestamp } from './formatTimestamp';
import { LogList } from './LogList';

/** The app's requests, newest first. */
export function RequestLogViewer() {
  const requests = useRequestLog((state) => state.requests);
  const clear = useRequestLog((state) => state.clear);
  return (
    <View style={styles.viewer}>
      <View style={styles.header}>
        <Text style={styles.count}>{requests.length} requests</Text>
        <Pressable hitSlop={8} onPress={clear}>
          <Text style={styles.clear}>Clear</Text>
        </Pressable>
      </View>
      <LogList entries={requests} renderItem={renderRequest} emptyText="No requests yet" />
    </View>
  );
}

/**
 * Kept at module level so the list gets the same function on every render and does not take it for
 * a changed renderer.
 */
const renderRequest = ({ item }: { item: LoggedRequest }) => <RequestRow request={item} />;

/**
 * The memo compares the request by reference, so a row is drawn again when its request object is
 * replaced, not when others are added around it.
 */
const RequestRow = memo(function RequestRow({ request }: { request: LoggedRequest }) {
  const { method, address, startedAt, outcome, durationMs } = request;
  // The explicit undefined check keeps a duration of 0, which shows as '0 ms'. Without a duration
  // the slot is false and is filtered out before joining, so the line reads like 'GET ·
  // 09:05:03.007' with no stray separator.
  const details = [
    method,
    durationMs !== undefined && `${durationMs} ms`,
    formatTimestamp(startedAt),
  ];
  return (
    <View style={styles.row}>
      <Text style={[styles.outcome, { color: colorOf(outcome) }]}>
        {outcome === 'pending' ? '…' : outcome}
      </Text>
      <View style={styles.request}>
        <Text selectable style={styles.address}>
          {address}
        </Text>
        <Text style={styles.details}>{details.filter(Boolean).join(' · ')}</Text>
      </View>
    </View>
  );
});

/**
 * Number('pending') is NaN, and NaN >= 400 is false, so a pending request falls through to the
 * muted colour. 404 and 'failed' give the error colour, while 200 and 302 both give the success
 * colour.
 */
function colorOf(outcome: LoggedRequest['outcome']): string {
  if (outcome === 'failed' || Number(outcome) >= 400) return palette.error[700];
  return typeof outcome === 'number' ? palette.success[700] : lightColors.textMuted;
}

const mono = { fontFamily: MONO_FONT, fontSize: DEV_METRICS.fontMd };

/**
 * The outcome column has a minimum width of 2.5 times the font size, so addresses start at the
 * same place beside '…' and '200'. Styles that spread mono put their own fontSize after it,
 * because the later value wins.
 */
const styles = StyleSheet.create({
  viewer: { flex: 1 },
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: DEV_METRICS.gutter,
    paddingBottom: DEV_METRICS.gap,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: lightColors.borderDark,
  },
  count: { ...mono, color: lightColors.textMuted },
  clear: { color: palette.error[700], fontSize: DEV_METRICS.fontMd, fontWeight: '600' },
  row: {
    flexDirection: 'row',
    gap: DEV_METRICS.gap,
    paddingHorizontal: DEV_METRICS.gutter,
    paddingVertical: DEV_METRICS.rowPaddingV,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: lightColors.border,
  },
  outcome: { ...mono, minWidth: DEV_METRICS.fontMd * 2.5, fontWeight: '700' },
  request: { flex: 1, gap: DEV_METRICS.gap / 4 },
  address: { ...mono, color: lightColors.text },
  details: { ...mono, color: lightColors.textMuted, fontSize: DEV_METRICS.fontSm },
});
