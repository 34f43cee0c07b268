import { useImperativeHandle, useRef, useState } from 'react';
import { FlatList, StyleSheet, View, type ViewToken } from 'react-native';
import { useLatest } from '@/components/lifecycle/useLatest';
import { glideStart } from './glideStart';
import {
  END_REACHED_DISTANCE,
  FIRST_ROWS,
  type InvertedListProps,
  VISIBLE_SHARE,
} from './invertedListTypes';
import { useKeptRoom } from './useKeptRoom';

const VIEWABILITY = { itemVisiblePercentThreshold: VISIBLE_SHARE * 100 };
const KEPT_PLACES = {
  away: { minIndexForVisible: 1, autoscrollToTopThreshold: 100 },
  always: { minIndexForVisible: 1 },
};

/** A list that grows at its bottom and pages at its top. A short one begins at the top. */
export function InvertedList<Row extends { id: string }>({
  ref,
  rows,
  renderRow,
  header,
  footer,
  keepsPlace,
  sidePadding,
  minContentHeight = 0,
  keepsRoom = false,
  knownLayout,
  onVisibleRowsChange,
  onScroll,
  onHeight,
  onContentHeight,
  ...props
}: InvertedListProps<Row>) {
  const list = useRef<FlatList<Row>>(null);
  const view = useRef({ offset: 0, height: 0, contentHeight: 0 });
  const { keptHeight, noteRoom } = useKeptRoom(keepsRoom, view);
  useImperativeHandle(
    ref,
    () => ({
      scrollToOffset: ({ offset, animated = true }) => {
        const start = glideStart(view.current.offset, offset, view.current.height);
        if (animated && start !== view.current.offset) {
          list.current?.scrollToOffset({ offset: start, animated: false });
        }
        list.current?.scrollToOffset({ offset, animated });
      },
      scrollToIndex: (target) => list.current?.scrollToIndex(target),
      recordInteraction: () => list.current?.recordInteraction(),
    }),
    [],
  );

  // The list refuses a handler that changes.
  const latestReport = useLatest(onVisibleRowsChange);
  const [reportVisible] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ViewToken<Row>[] }) =>
        latestReport.current?.(
          viewableItems.map(({ item, index }) => ({ id: item.id, index: index ?? -1 })),
        ),
  );

  return (
    <FlatList
      {...props}
      ref={list}
      inverted
      data={rows}
      keyExtractor={(row) => row.id}
      renderItem={({ item, index }) => renderRow(item, index)}
      ListHeaderComponent={
        header && (
          <>
            {header}
            {keptHeight !== null && (
              <View
                testID="kept_room"
                style={styles.room}
                onLayout={({ nativeEvent }) => noteRoom(nativeEvent.layout.height)}
              />
            )}
          </>
        )
      }
      ListHeaderComponentStyle={keptHeight !== null && styles.room}
      ListFooterComponent={footer}
      contentContainerStyle={[
        styles.content,
        {
          paddingHorizontal: sidePadding,
          minHeight: Math.max(minContentHeight, keptHeight ?? 0),
        },
      ]}
      initialNumToRender={FIRST_ROWS}
      maxToRenderPerBatch={15}
      windowSize={10}
      updateCellsBatchingPeriod={50}
      {...knownLayout}
      onEndReachedThreshold={END_REACHED_DISTANCE}
      scrollEventThrottle={16}
      removeClippedSubviews={false}
      automaticallyAdjustKeyboardInsets={false}
      showsVerticalScrollIndicator={false}
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={keepsPlace && KEPT_PLACES[keepsPlace]}
      viewabilityConfig={VIEWABILITY}
      onViewableItemsChanged={reportVisible}
      onScroll={(event) => {
        view.current.offset = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
      onLayout={({ nativeEvent }) => {
        view.current.height = nativeEvent.layout.height;
        onHeight?.(nativeEvent.layout.height);
      }}
      onContentSizeChange={(_width, height) => {
        view.current.contentHeight = height;
        onContentHeight?.(height);
      }}
      onScrollToIndexFailed={({ index, averageItemLength }) =>
        list.current?.scrollToOffset({
          offset: Math.max(0, index * averageItemLength),
          animated: false,
        })
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'flex-end' },
  room: { flexGrow: 1 },
});
