import { isScrollKey, scrollsVertically } from './scrollKeys';

const LINE = 40;
/** Of the list's height: a page key leaves a strip of what was there. */
const PAGE = 0.875;

const DISTANCES: Record<string, (height: number) => number> = {
  ArrowUp: () => -LINE,
  ArrowDown: () => LINE,
  PageUp: (height) => -PAGE * height,
  PageDown: (height) => PAGE * height,
  ' ': (height) => PAGE * height,
  Home: () => -Number.MAX_SAFE_INTEGER,
  End: () => Number.MAX_SAFE_INTEGER,
};

/** The share of the rest that each frame covers. */
const SOFTNESS = 0.25;

export function scrollListInFront(): void {
  addEventListener('wheel', scrollByWheel, { passive: true });
  addEventListener('keydown', scrollByKey);
}

function scrollByWheel({ target, deltaX, deltaY, ctrlKey }: WheelEvent): void {
  if (ctrlKey || Math.abs(deltaY) <= Math.abs(deltaX) || listAround(target)) return;
  const list = listInFront();
  // A pager turns by the wheel itself, and a list tells a reader's scrolling by it.
  const wheel = new WheelEvent('wheel', { deltaX, deltaY, cancelable: true });
  if (list?.dispatchEvent(wheel)) scrollSoftly(list, deltaY);
}

function scrollByKey(event: KeyboardEvent): void {
  const { key, defaultPrevented, altKey, ctrlKey, metaKey, shiftKey } = event;
  // The focus may just have been given to a list, which the browser then scrolls.
  const focused = document.activeElement;
  if (defaultPrevented || altKey || ctrlKey || metaKey || shiftKey || listAround(focused)) return;
  const isPageKey = key === 'PageUp' || key === 'PageDown';
  if (!isPageKey && !isScrollKey(event, 'y')) return;
  const list = listInFront();
  const distance = list && DISTANCES[key]?.(list.clientHeight);
  if (!distance) return;
  event.preventDefault();
  scrollSoftly(list, distance);
}

/** Nothing scrolls under a dialog, which lies over the list there. */
function listInFront(): HTMLElement | undefined {
  const { left, width } = document.body.getBoundingClientRect();
  for (const share of [0.5, 0.75]) {
    const list = listAround(document.elementFromPoint(left + width / 2, innerHeight * share));
    if (list) return list;
  }
  return undefined;
}

function listAround(target: EventTarget | null): HTMLElement | undefined {
  let box = target instanceof Element ? target : null;
  while (box && !scrollsVertically(box)) box = box.parentElement;
  return box instanceof HTMLElement ? box : undefined;
}

let moving: { list: HTMLElement; rest: number } | null = null;

function scrollSoftly(list: HTMLElement, distance: number): void {
  const isUnderWay = moving?.list === list;
  moving = { list, rest: (isUnderWay && moving ? moving.rest : 0) + distance };
  if (!isUnderWay) requestAnimationFrame(moveOn);
}

function moveOn(): void {
  if (!moving) return;
  const { list, rest } = moving;
  const isFar = Math.abs(rest) > list.scrollHeight;
  // Browsers round offsets, and what each frame misses would add up.
  const step = isFar ? rest : Math.round(rest * SOFTNESS) || rest;
  const before = list.scrollTop;
  list.scrollTop += step;
  const isOver = step === rest || list.scrollTop === before;
  moving = isOver ? null : { list, rest: rest - step };
  if (!isOver) requestAnimationFrame(moveOn);
}
