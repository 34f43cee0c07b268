/*
 * Renders a `ScrollView` and, in layout effects, attaches to its DOM element the listeners that a
 * browser needs for phases, dragging, wheel paging, swipes and focus. Each effect hands back the
 * function that detaches its listeners, so a changed prop swaps them. The listeners read the other
 * props through `latest` when an event comes.
 */
import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet, type ViewStyle } from 'react-native';
import { useLatest } from '@/components/lifecycle/useLatest';
import { makeRowDraggable } from './draggableRow';
import { keepSwipesInRow } from './keepSwipesInRow';
import { pageByWheel } from './pageByWheel';
import { revealFocused } from './revealFocused';
import { rowKeys } from './rowKeys';
import { SnapMarks } from './SnapMarks';
import type { ScrollerProps } from './scrollerProps';
import { watchScrollPhases } from './watchScrollPhases';

/**
 * A `ScrollView` with a phone's drag and momentum events and snap offsets. A mouse drags a row, and
 * an upright list that stops at each offset.
 */
export function Scroller({ ref, style, children, ...props }: ScrollerProps) {
  const { horizontal, pagingEnabled, snapToInterval, snapToOffsets, scrollEnabled = true } = props;
  const viewRef = useRef<ScrollView>(null);
  useImperativeHandle<ScrollView | null, ScrollView | null>(ref, () => viewRef.current, []);
  // Callers often pass new arrays and handlers with each render. Read through this, they don't
  // detach listeners in the middle of a gesture.
  const latest = useLatest(props);
  const axis = horizontal ? 'x' : 'y';
  // An empty `snapToOffsets` counts as none. Paging alone snaps too, but gets no marks.
  const hasMarks = Boolean(snapToOffsets?.length || snapToInterval);
  const snaps = hasMarks || Boolean(pagingEnabled);
  const isDraggable = scrollEnabled && Boolean(horizontal || props.disableIntervalMomentum);

  useLayoutEffect(() => {
    const element: HTMLElement | undefined = viewRef.current?.getScrollableNode();
    return element && watchScrollPhases(element, () => latest.current, { axis, snaps });
  }, [axis, snaps, latest]);

  useLayoutEffect(() => {
    const row: HTMLElement | undefined = viewRef.current?.getScrollableNode();
    if (!row || !isDraggable) return;
    return makeRowDraggable(
      row,
      () => (latest.current.pagingEnabled ? { snapToInterval: row.clientWidth } : latest.current),
      axis,
    );
  }, [isDraggable, axis, latest]);

  useLayoutEffect(() => {
    const pager: HTMLElement | undefined = viewRef.current?.getScrollableNode();
    // Without `horizontal`, `isDraggable` means that `disableIntervalMomentum` is set: an upright
    // list without it keeps the browser's own wheel.
    if (pager && isDraggable && !horizontal) return pageByWheel(pager, () => latest.current);
  }, [isDraggable, horizontal, latest]);

  useLayoutEffect(() => {
    const row: HTMLElement | undefined = viewRef.current?.getScrollableNode();
    if (row && horizontal && scrollEnabled) return keepSwipesInRow(row);
  }, [horizontal, scrollEnabled]);

  useLayoutEffect(() => {
    const row: HTMLElement | undefined = viewRef.current?.getScrollableNode();
    if (row && horizontal && !pagingEnabled) return revealFocused(row, () => latest.current);
  }, [horizontal, pagingEnabled, latest]);

  // Order matters: props spread later replace the throttle and the `rowKeys` handler, but can't
  // replace `viewRef`, which all the effects need. The caller's `style` comes last and wins.
  return (
    <ScrollView
      // Without it a browser reports only the first and the last move.
      scrollEventThrottle={1}
      {...(horizontal && !pagingEnabled && rowKeys)}
      {...props}
      ref={viewRef}
      style={[hasMarks ? styles[axis] : !horizontal && clearOfPadding(props), style]}
    >
      {children}
      {hasMarks && (
        <SnapMarks
          axis={axis}
          snapToInterval={snapToInterval}
          snapToOffsets={snapToOffsets}
          stopsAtEach={props.disableIntervalMomentum}
        />
      )}
    </ScrollView>
  );
}

/** Bars cover a list where it leaves room for them. What the keyboard's focus scrolls to stays clear. */
function clearOfPadding({ contentContainerStyle }: ScrollerProps) {
  // `flatten` gives undefined where there is no style, hence the fallback.
  const { paddingTop, paddingBottom } = StyleSheet.flatten(contentContainerStyle) ?? {};
  return { scrollPaddingTop: paddingTop, scrollPaddingBottom: paddingBottom } as ViewStyle;
}

/**
 * A drag sets an inline 'none' over this, and clearing that brings the snapping back.
 */
const styles = StyleSheet.create({
  x: { scrollSnapType: 'x mandatory' } as ViewStyle,
  y: { scrollSnapType: 'y mandatory' } as ViewStyle,
});
