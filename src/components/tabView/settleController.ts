import { clampIndex } from './pagerMath';
import type { PagerHandle, PagerScrollState } from './types';

/** The pending target while no programmatic move is under way. */
export const NO_TARGET = -1;

/** After this long a programmatic move counts as done even if the pager has sent no event. */
const BACKSTOP_MS = 400;

export interface SettleInputs {
  /** The caller's current page. */
  index: number;
  count: number;
  /** The pager rests on a page other than the caller's. */
  onIndexChange: (page: number) => void;
  /** The pager rests on a page. */
  onIndexSettled?: (page: number) => void;
}

export type SettleController = ReturnType<typeof createSettleController>;

/**
 * Decides when the pager has come to rest on a page, and reports each rest once. `readInputs` gives
 * the caller's values of the moment; `onReport` follows every report.
 */
export function createSettleController(readInputs: () => SettleInputs, onReport: () => void) {
  const settledPageRef = { current: readInputs().index };
  const pendingTargetRef = { current: NO_TARGET };
  let lastReported: number | undefined;
  let hasReportedFirst = false;
  let isMounted = true;
  let backstop: ReturnType<typeof setTimeout> | undefined;

  const cancelBackstop = () => {
    clearTimeout(backstop);
    backstop = undefined;
  };

  const settle = (requested: number) => {
    cancelBackstop();
    if (!isMounted) return;
    const { index, count, onIndexChange, onIndexSettled } = readInputs();
    const page = clampIndex(requested, count);
    if (page === lastReported) return;

    lastReported = page;
    settledPageRef.current = page;
    pendingTargetRef.current = NO_TARGET;
    if (page !== index) onIndexChange(page);
    onIndexSettled?.(page);
    onReport();
  };

  const armTarget = (page: number) => {
    cancelBackstop();
    pendingTargetRef.current = page;
    lastReported = undefined;
    backstop = setTimeout(() => {
      backstop = undefined;
      if (pendingTargetRef.current === page) settle(page);
    }, BACKSTOP_MS);
  };

  const beginDrag = () => {
    cancelBackstop();
    pendingTargetRef.current = NO_TARGET;
    lastReported = undefined;
  };

  /** The page shown at start counts as a rest as soon as the pager has a width. */
  const reportFirst = (width: number) => {
    if (hasReportedFirst || width <= 0) return;
    hasReportedFirst = true;
    const { index, onIndexSettled } = readInputs();
    settledPageRef.current = index;
    lastReported = index;
    onIndexSettled?.(index);
  };

  /** Returns the function that ends all reporting. */
  const mount = () => {
    isMounted = true;
    return () => {
      isMounted = false;
      cancelBackstop();
    };
  };

  return {
    settledPageRef,
    pendingTargetRef,
    settle,
    armTarget,
    beginDrag,
    cancelBackstop,
    reportFirst,
    mount,
  };
}

/** Reads the rests of the pager out of the order of its native events. */
export function createNativePagerEvents(
  firstPage: number,
  {
    settle,
    beginDrag,
    cancelBackstop,
  }: Pick<SettleController, 'settle' | 'beginDrag' | 'cancelBackstop'>,
) {
  let selectedPage = firstPage;
  let scrollState: PagerScrollState = 'idle';

  return {
    pageSelected(page: number) {
      selectedPage = page;
      if (scrollState === 'idle') settle(page);
    },
    scrollStateChanged(state: PagerScrollState) {
      scrollState = state;
      if (state === 'dragging') beginDrag();
      // The pager is moving and will report its rest itself.
      else if (state === 'settling') cancelBackstop();
      else settle(selectedPage);
    },
  };
}

type TargetController = Pick<SettleController, 'settledPageRef' | 'pendingTargetRef' | 'armTarget'>;

/** Puts the pager back in place after its width or its pages have changed; returns the page. */
export function reseatPager(
  { settledPageRef, pendingTargetRef, armTarget }: TargetController,
  count: number,
  pager: PagerHandle | null,
): number {
  const isMoving = pendingTargetRef.current !== NO_TARGET;
  const target = clampIndex(isMoving ? pendingTargetRef.current : settledPageRef.current, count);
  if (isMoving) armTarget(target);
  pager?.setPageWithoutAnimation(target);
  return target;
}

/** Moves the pager to the caller's page, unless it rests there or is on its way. */
export function followIndex(
  { settledPageRef, pendingTargetRef, armTarget }: TargetController,
  index: number,
  count: number,
  pager: PagerHandle | null,
): void {
  const target = clampIndex(index, count);
  const isMoving = pendingTargetRef.current !== NO_TARGET;
  if (target === pendingTargetRef.current) return;
  if (target === settledPageRef.current && !isMoving) return;
  armTarget(target);
  pager?.setPage(target);
}
