import { useImperativeHandle, useRef, useState } from 'react';
import { FlatList, StyleSheet, type ViewToken } from 'react-native';
import { useLatest } from '@/components/lifecycle/useLatest';
import {
  END_REACHED_DISTANCE,
  FIRST_ROWS,
  type InvertedListProps,
  VISIBLE_SHARE,
} from './invertedListTypes';

const VIEWABILITY = { itemVisiblePercentThreshold: VISIBLE_SHARE * 100 };
const KEEP_PLACE = { minIndexForVisible: 1 };

/** A list that grows at its bottom and pages at its top. A short one begins at the top. */
export function InvertedList<Row extends { id: string }>({
  ref,
  rows,
  renderRow,
  header,
  footer,
  keepsPlace,
  sidePadding,
  minContentHeight,
  knownLayout,
  onVisibleRowsChange,
  onHeight,
  onContentHeight,
  ...props
}: InvertedListProps<Row>) {
  const list = useRef<FlatList<Row>>(null);
  useImperativeHandle(
    ref,
    () => ({
      scrollToOffset: (target) => list.current?.scrollToOffset(target),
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
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      contentContainerStyle={[
        styles.content,
        { paddingHorizontal: sidePadding, minHeight: minContentHeight },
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
      maintainVisibleContentPosition={keepsPlace ? KEEP_PLACE : undefined}
      viewabilityConfig={VIEWABILITY}
      onViewableItemsChanged={reportVisible}
      onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}
      onContentSizeChange={(_width, height) => onContentHeight?.(height)}
      onScrollToIndexFailed={({ index, averageItemLength }) =>
        list.current?.scrollToOffset({
          offset: Math.max(0, index * averageItemLength),
          animated: false,
        })
      }
    />
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, justifyContent: 'flex-end' } });
