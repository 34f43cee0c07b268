import { glideBehavior } from '@/components/scrolling/draggableRow';
import { clampRow, rowAt, type WheelScrollHandle, type WheelScrollProps } from './wheelRows';

type WheelOptions = Pick<
  WheelScrollProps,
  'rowHeight' | 'rowCount' | 'onTurnStart' | 'onMove' | 'onRest'
>;

/** Without movement for this long, the wheel stands still. */
const REST_AFTER_MS = 120;

/** The mouse must travel this far before a press becomes a drag. */
const DRAG_SLOP = 4;

const KEY_ROWS: Readonly<Record<string, number>> = {
  ArrowUp: -1,
  ArrowDown: 1,
  PageUp: -5,
  PageDown: 5,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

/**
 * Lets touch, mouse, mouse wheel and keyboard turn an element whose rows the browser scrolls and
 * snaps. Until `disconnect` it tells of every movement, and of the end of those that a user made.
 */
export function connectWheel(
  element: HTMLElement,
  { rowHeight, rowCount, onTurnStart, onMove, onRest }: WheelOptions,
): WheelScrollHandle & { disconnect(): void } {
  const listening = new AbortController();
  const snapType = element.style.scrollSnapType;
  const countRows = createTravelCounter();
  let restTimer: ReturnType<typeof setTimeout> | undefined;
  let isHeld = false;
  let isUserTurning = false;
  /** Where a move that is still running ends: the next step goes on from there. */
  let target: number | null = null;

  const currentRow = () => rowAt(element.scrollTop, { rowHeight, rowCount });
  const scrollTo = (row: number, behavior: ScrollBehavior) =>
    element.scrollTo({ top: row * rowHeight, behavior });

  const beginTurn = () => {
    if (!isUserTurning) onTurnStart();
    isUserTurning = true;
  };
  const restSoon = () => {
    clearTimeout(restTimer);
    restTimer = setTimeout(rest, REST_AFTER_MS);
  };
  const scrollToRow = (row: number, isAnimated: boolean) => {
    target = row;
    scrollTo(row, isAnimated ? glideBehavior() : 'instant');
    restSoon();
  };
  const rest = () => {
    if (isHeld) return;
    const row = target ?? currentRow();
    const isAway = Math.abs(element.scrollTop - row * rowHeight) > 1;
    if (isAway && target === null) {
      scrollToRow(row, true);
      return;
    }
    // A browser gives up a smooth scroll when it lays the page out anew.
    if (isAway) scrollTo(row, 'instant');
    element.style.scrollSnapType = snapType;
    target = null;
    if (!isUserTurning) return;
    isUserTurning = false;
    onRest(currentRow());
  };

  const step = (rows: number) => {
    const from = target ?? currentRow();
    const row = clampRow(from + rows, rowCount);
    if (row === from) return;
    beginTurn();
    scrollToRow(row, true);
  };

  const on = <K extends keyof HTMLElementEventMap>(
    name: K,
    listener: (event: HTMLElementEventMap[K]) => void,
  ) => element.addEventListener(name, listener, { passive: false, signal: listening.signal });

  on('scroll', () => {
    if (isHeld) beginTurn();
    onMove(currentRow());
    restSoon();
  });
  on('touchstart', () => {
    isHeld = true;
    target = null;
  });
  const releaseTouch = (event: TouchEvent) => {
    isHeld = event.touches.length > 0;
    restSoon();
  };
  on('touchend', releaseTouch);
  on('touchcancel', releaseTouch);

  on('wheel', (event) => {
    if (event.deltaY === 0 || event.ctrlKey) return;
    event.preventDefault();
    const isInPixels = event.deltaMode === WheelEvent.DOM_DELTA_PIXEL;
    const distance = isInPixels ? event.deltaY : Math.sign(event.deltaY) * TRAVEL_PER_ROW;
    step(countRows(distance, event.timeStamp));
  });
  on('keydown', (event) => {
    const rows = KEY_ROWS[event.key];
    if (!rows || event.altKey || event.ctrlKey || event.metaKey || event.shiftKey) return;
    event.preventDefault();
    step(rows);
  });

  // Browsers scroll by touch, but not by dragging with the mouse.
  on('pointerdown', (press) => {
    if (press.pointerType !== 'mouse' || press.button !== 0) return;
    const dragging = new AbortController();
    const { signal } = dragging;
    const startOffset = element.scrollTop;
    element.addEventListener(
      'pointermove',
      ({ clientY }) => {
        const travelled = clientY - press.clientY;
        if (!isHeld && Math.abs(travelled) <= DRAG_SLOP) return;
        if (!isHeld) element.setPointerCapture(press.pointerId);
        isHeld = true;
        element.style.scrollSnapType = 'none';
        element.scrollTop = startOffset - travelled;
      },
      { signal },
    );
    const release = () => {
      dragging.abort();
      isHeld = false;
      rest();
    };
    addEventListener('pointerup', release, { signal });
    addEventListener('pointercancel', release, { signal });
  });

  return {
    scrollToRow,
    disconnect: () => {
      listening.abort();
      clearTimeout(restTimer);
    },
  };
}

/** Less than a notch of any mouse wheel. */
const TRAVEL_PER_ROW = 40;

/** Movements further apart than this are made one by one. */
const STREAM_GAP_MS = 150;

/**
 * Counts the rows that a mouse wheel or a trackpad turns. A notch is a single row, however far it
 * would scroll; a trackpad turns the first row at once, and the next ones as the fingers travel.
 */
export function createTravelCounter() {
  let last = { at: Number.NEGATIVE_INFINITY, direction: 0 };
  let travelled = 0;

  return (distance: number, at: number): number => {
    const direction = Math.sign(distance);
    const isFirst = at - last.at > STREAM_GAP_MS || direction !== last.direction;
    last = { at, direction };
    if (isFirst) {
      travelled = 0;
      return direction;
    }
    travelled += direction * Math.min(Math.abs(distance), TRAVEL_PER_ROW);
    const rows = Math.trunc(travelled / TRAVEL_PER_ROW);
    travelled -= rows * TRAVEL_PER_ROW;
    return rows;
  };
}
