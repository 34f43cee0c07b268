/*
 * Renders the wheel as a scrollable listbox whose rows the browser snaps to the middle, while
 * connectWheel adds the input handling and reports turns. The connection outlives renders: it is
 * made again when the row height or count changes, and reaches the listeners of the newest render
 * through a ref. Focus stays on the listbox, and aria-activedescendant points to the row in the
 * middle.
 */
import {
  Children,
  type CSSProperties,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';
import { useLatest } from '@/components/lifecycle/useLatest';
import { theme } from '@/theme/theme';
import { connectWheel } from './turnableWheel';
import type { WheelScrollHandle, WheelScrollProps } from './wheelRows';

/** Scrolled and snapped by the browser itself, so that the rows follow the finger at any load. */
export function WheelScroll({
  ref,
  label,
  autoFocus = false,
  height,
  rowHeight,
  rowCount,
  row,
  children,
  ...listeners
}: WheelScrollProps) {
  const id = useId();
  const elementRef = useRef<HTMLDivElement>(null);
  const wheel = useRef<WheelScrollHandle>(null);
  // Goes through the wheel ref, so the handle still works after a reconnection.
  useImperativeHandle(ref, () => ({
    scrollToRow: (target, isAnimated) => wheel.current?.scrollToRow(target, isAnimated),
  }));

  const latest = useLatest({ row, ...listeners });

  // React runs a child's layout effects before its parent's, so the wheel is connected by the time
  // WheelPicker's own effect calls scrollToRow.
  useLayoutEffect(() => {
    if (!elementRef.current) return;
    const connected = connectWheel(elementRef.current, {
      rowHeight,
      rowCount,
      onTurnStart: () => latest.current.onTurnStart(),
      onMove: (passed) => latest.current.onMove(passed),
      onRest: (reached) => latest.current.onRest(reached),
    });
    wheel.current = connected;
    // Another row height moves the rows to other offsets: row 4 goes from 120 to 200 when the
    // height grows from 30 to 50.
    connected.scrollToRow(latest.current.row, false);
    return connected.disconnect;
  }, [rowHeight, rowCount, latest]);

  useLayoutEffect(() => {
    if (!autoFocus) return;
    const previous = document.activeElement;
    // The wheel may still be on its way into the picture, which must not scroll to meet it.
    elementRef.current?.focus({ preventScroll: true });
    return () => {
      if (previous instanceof HTMLElement) previous.focus({ preventScroll: true });
    };
  }, [autoFocus]);

  // Under border-box the height includes the padding: 150 with rows of 30 leaves 60 above and
  // below, so row 0 is centred at scrollTop 0.
  return (
    <div
      ref={elementRef}
      role="listbox"
      tabIndex={0}
      aria-label={label}
      aria-activedescendant={`${id}-${row}`}
      style={{ ...wheelStyle, height, padding: `${(height - rowHeight) / 2}px 0` }}
    >
      {Children.map(children, (child, index) => (
        <div
          id={`${id}-${index}`}
          role="option"
          aria-selected={index === row}
          tabIndex={-1}
          style={rowStyle}
        >
          {child}
        </div>
      ))}
    </div>
  );
}

/**
 * connectWheel reads scrollSnapType from the element's inline style and puts it back after a mouse
 * drag, so it has to be set inline.
 */
const wheelStyle: CSSProperties = {
  boxSizing: 'border-box',
  overflowX: 'hidden',
  overflowY: 'scroll',
  overscrollBehaviorY: 'contain',
  scrollbarWidth: 'none',
  scrollSnapType: 'y mandatory',
  userSelect: 'none',
  borderRadius: theme.borderRadius.lg,
  outlineOffset: -2,
};

const rowStyle: CSSProperties = { scrollSnapAlign: 'center' };
