import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { InvertedListHandle, KnownLayout } from '@/components/invertedList/invertedListTypes';
import { useLatest } from '@/components/lifecycle/useLatest';
import { STREAK_HISTORY_PAGE_SIZE } from '@/screens/home/streaks/api/streakCalls';
import type { StreakItem } from '@/screens/home/streaks/api/streakRecords';
import { linkDays } from './linkedDays';
import { invertedLayout, rowHeight, toNativeStreakOffset } from './timelineGeometry';
import type { TimelineHandle } from './timelineHandle';

/** What the screen says about the list and hears from it. Offsets count from the top. */
export interface TimelineListProps {
  bottomPadding: number;
  minContentHeight: number | null;
  initialOffset: number;
  onViewportHeight(height: number): void;
  onContentHeight(height: number): void;
  onScroll(y: number): void;
  onScrollBeginDrag(y: number): void;
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Turns the timeline upside down for its list, and the list's offsets back for everyone else. */
export function useInvertedStreakList(
  items: readonly StreakItem[],
  listProps: TimelineListProps,
  viewportHeight: number,
) {
  const { bottomPadding, minContentHeight, initialOffset } = listProps;
  const { layouts, contentHeight, spaceBelow } = invertedLayout(
    items,
    bottomPadding,
    Math.max(minContentHeight ?? 0, viewportHeight),
  );
  const latestRef = useLatest({ listProps, contentHeight, viewportHeight });
  const listRef = useRef<InvertedListHandle>(null);
  const nativeOffsetRef = useRef(0);
  const glidesToRef = useRef<number | null>(null);

  const flip = (y: number) =>
    toNativeStreakOffset(latestRef.current.contentHeight, latestRef.current.viewportHeight, y);

  const scrollTo: TimelineHandle['scrollTo'] = ({ y, animated }) => {
    const offset = flip(y);
    // After a claim the anchor moves to the very row that the list is already gliding to.
    if (!animated && offset === glidesToRef.current) return;
    glidesToRef.current = animated ? offset : null;
    listRef.current?.scrollToOffset({ offset, animated });
  };

  const onScroll = ({ nativeEvent }: ScrollEvent) => {
    nativeOffsetRef.current = nativeEvent.contentOffset.y;
    latestRef.current.listProps.onScroll(flip(nativeOffsetRef.current));
  };

  // The list's own figure leaves out the far rows that it has not drawn yet.
  const onContentHeight = () => {
    const latest = latestRef.current;
    latest.listProps.onContentHeight(latest.contentHeight);
    // Older days move the top away from the reader, without any scroll.
    latest.listProps.onScroll(flip(nativeOffsetRef.current));
  };

  const onScrollBeginDrag = ({ nativeEvent }: ScrollEvent) => {
    glidesToRef.current = null;
    latestRef.current.listProps.onScrollBeginDrag(flip(nativeEvent.contentOffset.y));
  };

  const [start] = useState(() => {
    const y = toNativeStreakOffset(contentHeight, viewportHeight, initialOffset);
    const index = layouts.findIndex(({ offset, length }) => offset + length > y);
    return { contentOffset: { x: 0, y }, initialScrollIndex: Math.max(0, index) };
  });
  const pageHeight = STREAK_HISTORY_PAGE_SIZE * rowHeight(undefined);
  const knownLayout: KnownLayout = {
    ...start,
    getItemLayout: (_rows, index) => layouts[index] ?? { index, length: 0, offset: contentHeight },
    initialNumToRender: STREAK_HISTORY_PAGE_SIZE,
    maxToRenderPerBatch: STREAK_HISTORY_PAGE_SIZE,
    updateCellsBatchingPeriod: 16,
    windowSize: 1 + 2 * Math.max(2, Math.ceil(pageHeight / viewportHeight)),
  };

  return {
    listRef,
    rows: linkDays(items).reverse(),
    onContentHeight,
    spaceBelow,
    knownLayout,
    scrollTo,
    onScroll,
    onScrollBeginDrag,
  };
}
