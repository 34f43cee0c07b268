import { glideBehavior } from '@/components/scrolling/draggableRow';
import { scrollWithMouse, takePress } from '@/components/scrolling/mouseDrag';
import { clamp } from '@/values/clamp';
import {
  clampIndex,
  logicalOffsetFromPager,
  pageIndexFromOffset,
  pagerOffsetForIndex,
  positionFromOffset,
} from './pagerMath';
import { createScrollPager, type RowPlace } from './scrollPager';
import type { PagerHandle, PagerScrollState, PageScrollEvent } from './types';

/** A drag released faster than this (points per millisecond) turns the page, however short it was. */
const FLING_SPEED = 0.4;

/** An animated move passes at most this many pages; from further away it begins closer by. */
const LONGEST_MOVE = 3;

interface RowListeners {
  canSwipe: () => boolean;
  onScroll: (place: PageScrollEvent) => void;
  onSelected: (page: number) => void;
  onScrollState: (state: PagerScrollState) => void;
}

export interface ConnectedRow extends PagerHandle {
  /** By so many pages, also while it still moves. */
  turn: (step: number) => void;
  /** After the pages have changed places: the browser would follow the one that it had snapped to. */
  keepPlace: () => void;
  disconnect: () => void;
}

/** Makes a pager of an element that scrolls its children, the pages, sideways. */
export function connectRow(
  row: HTMLElement,
  firstPage: number,
  { canSwipe, onScroll, onSelected, onScrollState }: RowListeners,
): ConnectedRow {
  const isMirrored = getComputedStyle(row).direction === 'rtl';
  const listening = new AbortController();
  const pager = createScrollPager(firstPage, {
    onSelected,
    onScrollState: (state) => {
      if (state === 'idle') row.style.scrollSnapType = snapType;
      onScrollState(state);
    },
  });
  const snapType = row.style.scrollSnapType;

  // A mirrored row counts its scroll offset from the right edge, downwards from 0.
  const leftEdge = ({ width, count }: Omit<RowPlace, 'x'>) =>
    isMirrored ? (count - 1) * width : 0;

  const readPlace = (): RowPlace => {
    const size = { width: row.getBoundingClientRect().width, count: row.childElementCount };
    const x = row.scrollLeft + leftEdge(size);
    return { ...size, x: logicalOffsetFromPager(x, size.width, size.count, isMirrored) };
  };

  const scrollToPage = (page: number, behavior: ScrollBehavior) => {
    const { width, count } = readPlace();
    const left = pagerOffsetForIndex(page, width, count, isMirrored) - leftEdge({ width, count });
    row.scrollTo({ left, behavior });
  };

  const setPage = (requested: number) => {
    const place = readPlace();
    const page = clampIndex(requested, place.count);
    // A hidden row cannot scroll, and one that shows the page already has nothing to report.
    if (place.width === 0 || place.x === page * place.width) return;
    pager.moveTo(page);
    const distance = page - place.x / place.width;
    if (Math.abs(distance) > LONGEST_MOVE) {
      scrollToPage(page - Math.sign(distance) * LONGEST_MOVE, 'instant');
    }
    scrollToPage(page, glideBehavior());
  };

  const setPageWithoutAnimation = (requested: number) => {
    const { width, count } = readPlace();
    if (width === 0) return;
    const page = clampIndex(requested, count);
    scrollToPage(page, 'instant');
    pager.jumpTo(page);
  };

  const turn = (step: number) => setPage(pager.nextPage + step);

  const keepPlace = () => {
    if (pager.isIdle) setPageWithoutAnimation(pager.selectedPage);
  };

  const on = <K extends keyof HTMLElementEventMap>(
    name: K,
    listener: (event: HTMLElementEventMap[K]) => void,
  ) => row.addEventListener(name, listener, { passive: true, signal: listening.signal });

  on('scroll', () => {
    const place = readPlace();
    const progress = positionFromOffset(place.x, place.width, place.count);
    const position = Math.floor(progress);
    onScroll({ position, offset: progress - position });
    pager.scrolled(place);
  });
  on('scrollend', () => {
    // The browser scrolls by itself too, such as to an element that gets the focus back.
    const missedPage = pager.stopped(readPlace());
    if (missedPage !== null) setPage(missedPage);
  });
  on('wheel', ({ deltaX, deltaY }) => {
    if (Math.abs(deltaX) > Math.abs(deltaY)) pager.wheeled();
  });
  on('touchstart', () => pager.hold());
  const releaseTouch = (event: TouchEvent) => {
    if (event.touches.length === 0) pager.release(readPlace());
  };
  on('touchend', releaseTouch);
  on('touchcancel', releaseTouch);

  // Browsers scroll by touch and by wheel, but not by dragging with the mouse.
  on('pointerdown', (press) => {
    if (!canSwipe() || !takePress(row, press, 'x')) return;
    scrollWithMouse(row, press, {
      onStart: () => {
        row.style.scrollSnapType = 'none';
        pager.hold();
      },
      onEnd: (speed) => {
        const place = readPlace();
        const page = pageAfterDrag(place, pager.selectedPage, isMirrored ? -speed : speed);
        pager.release(place);
        setPage(page);
      },
    });
  });

  setPageWithoutAnimation(firstPage);
  const disconnect = () => listening.abort();
  return { setPage, setPageWithoutAnimation, turn, keepPlace, disconnect };
}

/** The page to rest on when a drag ends at `place`; `speed` is positive towards later pages. */
export function pageAfterDrag(
  { x, width, count }: RowPlace,
  startPage: number,
  speed: number,
): number {
  const flung = speed > 0 ? Math.floor(x / width) + 1 : Math.ceil(x / width) - 1;
  const page = Math.abs(speed) < FLING_SPEED ? pageIndexFromOffset(x, width, count) : flung;
  return clampIndex(clamp(page, startPage - 1, startPage + 1), count);
}
