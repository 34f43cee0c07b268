/*
 * Scrolls the picker's rows in a native scroll view and translates its events into turn start,
 * movement and rest. A released wheel either rolls on and rests when its momentum ends, or stands
 * still and rests when a short timer runs out; a new drag or roll stops that timer. Offsets and
 * rows convert by the row height alone, because the padding puts row 0 in the middle at offset 0.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useTimer } from '@/components/lifecycle/useTimer';
import { AnimatedScrollViewWithChildren } from '@/components/motion/animated';
import { clampRow, rowAt, type WheelScrollProps } from './wheelRows';

/** How long a released wheel may take to begin rolling out; most do, some stand still at once. */
const ROLL_OUT_DELAY_MS = 100;

/** A rest this close to its row needs no correction. */
const REST_TOLERANCE = 2;

export function WheelScroll({
  ref,
  label,
  valueText,
  height,
  rowHeight,
  rowCount,
  row,
  onTurnStart,
  onMove,
  onRest,
  children,
}: WheelScrollProps) {
  const scrollRef = useRef<ScrollView>(null);
  // Kept from the first render, so that later changes of row do not alter contentOffset; those
  // moves go through scrollToRow.
  const [firstOffset] = useState({ x: 0, y: row * rowHeight });
  const restTimer = useTimer();

  const scrollToRow = (target: number, isAnimated: boolean) =>
    scrollRef.current?.scrollTo({ y: target * rowHeight, animated: isAnimated });
  useImperativeHandle(ref, () => ({ scrollToRow }));

  const restAt = (offset: number) => {
    const target = rowAt(offset, { rowHeight, rowCount });
    // With rows of 50, offset 112 belongs to row 2 and glides back to 100, while 101 is left as it
    // is. The row is reported at once, without waiting for the glide.
    if (Math.abs(offset - target * rowHeight) > REST_TOLERANCE) scrollToRow(target, true);
    onRest(target);
  };

  const step = (rows: number) => {
    const target = clampRow(row + rows, rowCount);
    // Has to come before onRest, because the picker ignores a rest outside a turn.
    onTurnStart();
    scrollToRow(target, true);
    onRest(target);
  };

  return (
    <AnimatedScrollViewWithChildren
      ref={scrollRef}
      accessible
      role="slider"
      aria-label={label}
      aria-valuetext={valueText}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        step(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      contentOffset={firstOffset}
      contentContainerStyle={{ paddingVertical: (height - rowHeight) / 2 }}
      showsVerticalScrollIndicator={false}
      scrollsToTop={false}
      snapToInterval={rowHeight}
      snapToAlignment="start"
      decelerationRate="fast"
      scrollEventThrottle={16}
      onScroll={(event) => onMove(rowAt(offsetOf(event), { rowHeight, rowCount }))}
      onScrollBeginDrag={() => {
        restTimer.stop();
        onTurnStart();
      }}
      onScrollEndDrag={(event) => {
        const offset = offsetOf(event);
        // A wheel that does not roll out sends no momentum events, so this timer is then what ends
        // the turn.
        restTimer.start(ROLL_OUT_DELAY_MS, () => restAt(offset));
      }}
      onMomentumScrollBegin={() => restTimer.stop()}
      onMomentumScrollEnd={(event) => restAt(offsetOf(event))}
    >
      {children}
    </AnimatedScrollViewWithChildren>
  );
}

const offsetOf = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
  nativeEvent.contentOffset.y;
