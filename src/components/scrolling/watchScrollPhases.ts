import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';
import { isScrollKey } from './scrollKeys';
import {
  nextScrollPhase,
  restingAt,
  type ScrollPhaseEvent,
  type ScrollPhaseReport,
} from './scrollPhases';
import { followFinger } from './touchDrag';
import { type Axis, travelBetween } from './travel';

/** Without input or movement for this long, a burst or a glide is over. */
const QUIET_MS = 150;

export type ScrollPhaseHandlers = Pick<ScrollViewProps, ScrollPhaseReport['name']>;

interface WatchOptions {
  axis?: Axis;
  /** A `column-reverse` box, whose offset is minus `scrollTop`. */
  inverted?: boolean;
  /** Momentum follows every drag, since the element moves on to a snap point. */
  snaps?: boolean;
}

/**
 * Gives an element that the browser scrolls the drag and momentum events of a phone's list, until
 * the returned function is called. `readHandlers` gives the handlers of the moment.
 */
export function watchScrollPhases(
  element: HTMLElement,
  readHandlers: () => ScrollPhaseHandlers,
  { axis = 'y', inverted = false, snaps = false }: WatchOptions = {},
): () => void {
  const listening = new AbortController();
  // Capturing, so that a drag's start is told before the `onScroll` of its first move.
  const options = { passive: true, capture: true, signal: listening.signal };
  const readOffset = () => {
    const offset = axis === 'x' ? element.scrollLeft : element.scrollTop;
    return inverted ? 0 - offset : offset;
  };
  let state = restingAt(readOffset(), snaps);
  let timer: ReturnType<typeof setTimeout> | undefined;
  let frame = 0;
  let mousePress: PointerEvent | null = null;
  let isMovedByMouse = false;

  const stopWaiting = () => {
    clearTimeout(timer);
    cancelAnimationFrame(frame);
  };

  const send = (event: ScrollPhaseEvent) => {
    if (listening.signal.aborted) return;
    const [next, reports] = nextScrollPhase(state, event);
    state = next;
    stopWaiting();
    if (state.input === 'burst' || state.phase === 'gliding') {
      // A busy page runs the timer before it hears of the movement meanwhile; a frame brings that.
      timer = setTimeout(() => {
        frame = requestAnimationFrame(() => send({ type: 'quiet' }));
      }, QUIET_MS);
    }
    for (const report of reports) {
      readHandlers()[report.name]?.(scrollEventOf(element, axis, report));
    }
  };

  const push = (input: 'pointer' | 'burst', byMouse = false) => {
    isMovedByMouse = byMouse;
    send({ type: 'input', input });
  };
  const lift = ({ timeStamp }: Event) => send({ type: 'lift', at: timeStamp });

  const on = <K extends keyof HTMLElementEventMap>(
    name: K,
    listener: (event: HTMLElementEventMap[K]) => void,
  ) => element.addEventListener(name, listener, options);

  on('scroll', ({ target, timeStamp }) => {
    if (target === element) send({ type: 'scroll', offset: readOffset(), at: timeStamp });
  });
  on('scrollend', ({ target }) => {
    // Each step of a mouse drag is a scroll of its own, and the last one ends after the release.
    if (target === element && !isMovedByMouse) send({ type: 'scrollEnd' });
  });
  on('touchstart', (start) =>
    followFinger(start, axis, { onMove: () => push('pointer'), onEnd: lift }),
  );
  on('wheel', ({ deltaX, deltaY, shiftKey, ctrlKey }) => {
    const heading = shiftKey || Math.abs(deltaX) > Math.abs(deltaY) ? 'x' : 'y';
    if (heading === axis && !ctrlKey) push('burst');
  });

  on('pointerdown', (press) => {
    if (press.pointerType !== 'mouse') return;
    mousePress = press;
    if (isOnScrollbar(element, press)) push('pointer', true);
  });
  on('pointermove', (move) => {
    if (mousePress && travelBetween(mousePress, move, axis).heading === axis) push('pointer', true);
  });
  for (const name of ['pointerup', 'pointercancel'] as const) {
    addEventListener(
      name,
      (end) => {
        if (mousePress) lift(end);
        mousePress = null;
      },
      options,
    );
  }

  // Whoever tabs through a list moves it, as the browser brings each stop into view.
  on('focusin', ({ target }) => {
    if (!(target instanceof Element) || !target.matches(':focus-visible')) return;
    if (!target.matches('input, textarea')) push('burst');
  });

  // After a click on plain content the keys scroll there, while the focus is on something around it.
  addEventListener(
    'keydown',
    (key) => {
      const { target } = key;
      const isNear =
        target instanceof Node && (element.contains(target) || target.contains(element));
      if (isNear && isScrollKey(key, axis)) push('burst');
    },
    options,
  );

  return () => {
    listening.abort();
    stopWaiting();
  };
}

function isOnScrollbar(element: HTMLElement, { target, offsetX, offsetY }: PointerEvent): boolean {
  return target === element && (offsetX >= element.clientWidth || offsetY >= element.clientHeight);
}

export function scrollEventOf(
  element: HTMLElement,
  axis: Axis,
  { offset, velocity }: Omit<ScrollPhaseReport, 'name'>,
) {
  const nativeEvent: NativeScrollEvent = {
    contentOffset: { x: 0, y: 0, [axis]: offset },
    velocity: { x: 0, y: 0, [axis]: velocity },
    contentSize: { width: element.scrollWidth, height: element.scrollHeight },
    layoutMeasurement: { width: element.offsetWidth, height: element.offsetHeight },
    contentInset: { top: 0, right: 0, bottom: 0, left: 0 },
    zoomScale: 1,
  };
  return { nativeEvent, timeStamp: Date.now() } as NativeSyntheticEvent<NativeScrollEvent>;
}
