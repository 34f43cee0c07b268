import { isAtPageBoundary, pageIndexFromOffset, resolveSettle } from './pagerMath';
import { NO_TARGET } from './settleController';
import type { PagerScrollState } from './types';

/** Where a scrolled row of pages stands: its distance from the first page, and its pages. */
export interface RowPlace {
  x: number;
  width: number;
  count: number;
}

interface Listeners {
  onSelected: (page: number) => void;
  onScrollState: (state: PagerScrollState) => void;
}

/** Gives a row of pages that the browser scrolls the events of a native pager. */
export function createScrollPager(firstPage: number, { onSelected, onScrollState }: Listeners) {
  let selectedPage = firstPage;
  let state: PagerScrollState = 'idle';
  let target = NO_TARGET;
  let isHeld = false;

  const enter = (next: PagerScrollState) => {
    if (state === next) return;
    state = next;
    onScrollState(next);
  };

  const rest = (page: number) => {
    target = NO_TARGET;
    if (page !== selectedPage) {
      selectedPage = page;
      onSelected(page);
    }
    enter('idle');
  };

  /** The page on which the row has come to rest, if it has. */
  const restingPage = (place: RowPlace): number | null => {
    if (isHeld) return null;
    if (target !== NO_TARGET) return resolveSettle({ ...place, pendingTarget: target });
    const page = pageIndexFromOffset(place.x, place.width, place.count);
    return isAtPageBoundary(place.x, place.width, page) ? page : null;
  };

  const restIfArrived = (place: RowPlace) => {
    const page = restingPage(place);
    if (page !== null) rest(page);
  };

  return {
    get selectedPage() {
      return selectedPage;
    },
    /** Where it rests after the move that is under way. */
    get nextPage() {
      return target === NO_TARGET ? selectedPage : target;
    },
    get isIdle() {
      return state === 'idle';
    },
    /** A finger or the mouse has taken the row. */
    hold() {
      isHeld = true;
    },
    release(place: RowPlace) {
      isHeld = false;
      if (state === 'idle') return;
      enter('settling');
      restIfArrived(place);
    },
    scrolled(place: RowPlace) {
      // A jump and a new width report a scroll too, but leave the row on its page.
      if (state === 'idle' && isAtPageBoundary(place.x, place.width, selectedPage)) return;
      if (state === 'idle' || isHeld) {
        target = NO_TARGET;
        enter('dragging');
      }
      restIfArrived(place);
    },
    /**
     * A scroll has ended, perhaps not exactly on a page. Returns the page that a move has yet to
     * reach: it was cut short, or has only ended the scroll that came before it.
     */
    stopped(place: RowPlace): number | null {
      if (state === 'idle' || isHeld) return null;
      const page = pageIndexFromOffset(place.x, place.width, place.count);
      if (target !== NO_TARGET && target !== page) return target;
      rest(page);
      return null;
    },
    /** The wheel takes the row away from a move. */
    wheeled() {
      if (target === NO_TARGET) return;
      target = NO_TARGET;
      enter('dragging');
    },
    /** An animated move begins. */
    moveTo(page: number) {
      target = page;
      enter('settling');
    },
    jumpTo(page: number) {
      rest(page);
    },
  };
}
