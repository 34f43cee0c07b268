/*
 * Draws the streak's days in an inverted list and offers a handle for scrolling it. The outer
 * component measures its viewport and mounts the list only when the height is above zero. The
 * inner one draws a deferred copy of the items, while claims and the handle work from the newest
 * ones. The two can differ for a moment, so days are matched by id and not by index.
 */
import {
  type Ref,
  useDeferredValue,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { InvertedList } from '@/components/invertedList/InvertedList';
import { useLatest } from '@/components/lifecycle/useLatest';
import type { StreakItem } from '@/screens/home/streaks/api/streakRecords';
import { TIMELINE_TOP_GAP } from '@/screens/home/streaks/screen/cards/cardGeometry';
import type { LinkedDay } from './linkedDays';
import { revealRow } from './revealRow';
import { TimelineRow } from './TimelineRow';
import { streakAnchorOffset } from './timelineGeometry';
import type { TimelineHandle } from './timelineHandle';
import { type TimelineListProps, useInvertedStreakList } from './useInvertedStreakList';

interface TimelineProps {
  ref?: Ref<TimelineHandle>;
  /** Oldest first. */
  items: readonly StreakItem[];
  isCommitPending: boolean;
  isClaimLocked: boolean;
  /** The row whose coin is handed to `coinAnchorRef`. */
  launchIndex: number | null;
  onClaim: (index: number) => void;
  coinAnchorRef: (coin: View | null) => void;
  listProps: TimelineListProps;
}

/** The days from top to bottom. The list is made once its height is known, so it opens in place. */
export function DailyStreakTimelineList(props: TimelineProps) {
  const [viewportHeight, setViewportHeight] = useState(0);
  const viewportRef = useRef<View>(null);
  // The height goes to the local state, which lets the list mount, and to the screen, which needs
  // it to place the anchor.
  const noteHeight = (height: number) => {
    setViewportHeight(height);
    props.listProps.onViewportHeight(height);
  };

  // `onLayout` comes after the first frame, which would show no days.
  const noteHeightRef = useLatest(noteHeight);
  useLayoutEffect(() => {
    // A layout effect runs before the paint, so the list can already be in the first frame. A
    // missing view counts as 0 and leaves the list unmounted until `onLayout` reports a height.
    noteHeightRef.current(Math.round(viewportRef.current?.getBoundingClientRect().height ?? 0));
  }, [noteHeightRef]);

  return (
    <View
      ref={viewportRef}
      onLayout={({ nativeEvent }) => noteHeight(nativeEvent.layout.height)}
      style={styles.viewport}
    >
      {viewportHeight > 0 && <MeasuredTimeline {...props} viewportHeight={viewportHeight} />}
    </View>
  );
}

function MeasuredTimeline({
  ref,
  items,
  isCommitPending,
  isClaimLocked,
  launchIndex,
  onClaim,
  coinAnchorRef,
  listProps,
  viewportHeight,
}: TimelineProps & { viewportHeight: number }) {
  // Older days are drawn between the user's keys and touches, not before them.
  const settledItems = useDeferredValue(items);
  const {
    listRef,
    rows,
    onContentHeight,
    spaceBelow,
    knownLayout,
    scrollTo,
    onScroll,
    onScrollBeginDrag,
  } = useInvertedStreakList(settledItems, listProps, viewportHeight);
  // Holds the items as they came in, not the deferred ones, because `launchIndex` and the index
  // given to `onClaim` refer to those.
  const latestRef = useLatest({ items, launchIndex, onClaim });
  const coinRef = useRef<View | null>(null);

  // A ref callback gets null when its view goes away, so `coinRef` also tells `revealClaimSource`
  // that the coin is not drawn.
  const bindCoin = (coin: View | null) => {
    coinRef.current = coin;
    coinAnchorRef(coin);
  };

  useImperativeHandle(ref, () => ({
    scrollTo,
    revealClaimSource(isCancelled) {
      // The id is fixed here, since older days that come in at the front would shift the index.
      // With no launch row, -1 finds no item, and the reveal ends at its first reading.
      const id = latestRef.current.items[latestRef.current.launchIndex ?? -1]?.id;
      return revealRow({
        // Worked out anew at each reading: if two older days arrive, the row at index 3 is found
        // at 5, and the list follows it.
        readOffset: () => anchorOffsetOf(latestRef.current.items, id),
        jumpTo: (y) => scrollTo({ y, animated: false }),
        isDrawn: () => coinRef.current !== null,
        isCancelled,
      });
    },
  }));

  // A drawn row may lag behind the items, so its id is looked up again. A day drawn at index 0 is
  // claimed as 1 if one older day has come in since, and a day that is gone is ignored.
  const claim = (id: string) => {
    const index = latestRef.current.items.findIndex((item) => item.id === id);
    if (index >= 0) latestRef.current.onClaim(index);
  };
  const launchId = launchIndex === null ? undefined : items[launchIndex]?.id;
  // It stays the same while older days come in, or each of them would redraw every row.
  const renderRow = (day: LinkedDay) => (
    <TimelineRow
      day={day}
      isCommitPending={isCommitPending}
      isClaimLocked={isClaimLocked}
      onClaim={claim}
      coinAnchorRef={day.id === launchId ? bindCoin : undefined}
    />
  );

  return (
    <InvertedList
      ref={listRef}
      testID="streak_timeline"
      aria-label="Days of the streak"
      rows={rows}
      renderRow={renderRow}
      header={<View style={{ height: spaceBelow }} />}
      footer={<View style={styles.topGap} />}
      knownLayout={knownLayout}
      onContentHeight={onContentHeight}
      onScroll={onScroll}
      onScrollBeginDrag={onScrollBeginDrag}
    />
  );
}

function anchorOffsetOf(items: readonly StreakItem[], id: string | undefined): number | null {
  const index = items.findIndex((item) => item.id === id);
  return index < 0 ? null : streakAnchorOffset(items, index);
}

const styles = StyleSheet.create({
  viewport: { flex: 1 },
  topGap: { height: TIMELINE_TOP_GAP },
});
