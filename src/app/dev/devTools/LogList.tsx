/*
 * Wraps FlashList for the log viewers, which supply the entries, the row renderer and the text for
 * an empty list.
 */
import { FlashList } from '@shopify/flash-list';
import { type ReactElement, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/components/text/Text';
import { DEV_COLORS, DEV_METRICS } from '@/screens/settings/debug/panelStyle';

interface LogListProps<Entry> {
  /** Newest first. */
  entries: readonly Entry[];
  renderItem: (info: { item: Entry }) => ReactElement;
  emptyText: string;
}

/** Shows new entries as they come, unless the reader has scrolled down to older ones. */
export function LogList<Entry extends { id: string }>({
  entries,
  renderItem,
  emptyText,
}: LogListProps<Entry>) {
  // While true, position keeping is off and new entries push in at the top. Once the offset
  // exceeds 0 it is on, so the rows being read stay still. An overscroll above the top gives a
  // negative offset and still counts as the top.
  const [isAtTop, setAtTop] = useState(true);
  return (
    <FlashList
      data={entries}
      keyExtractor={keyOf}
      renderItem={renderItem}
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={{ disabled: isAtTop }}
      onScroll={({ nativeEvent }) => setAtTop(nativeEvent.contentOffset.y <= 0)}
      ListEmptyComponent={<Text style={styles.empty}>{emptyText}</Text>}
    />
  );
}

/**
 * Ids must be unique within a list, since they are how the list matches rows to entries when new
 * ones arrive.
 */
const keyOf = ({ id }: { id: string }) => id;

const styles = StyleSheet.create({
  empty: {
    paddingVertical: DEV_METRICS.emptyPadding,
    color: DEV_COLORS.textMuted,
    fontSize: DEV_METRICS.fontMd,
    textAlign: 'center',
  },
});
