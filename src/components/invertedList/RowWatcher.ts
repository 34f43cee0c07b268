import { Timer } from '@/platform/lifecycle/Timer';
import { VISIBLE_SHARE } from './invertedListTypes';

/** Rows within this many heights of the list stay drawn. */
const NEAR_MARGIN = '450% 0px';
/** Far rows are put to rest together, since every change costs a layout. */
const REST_DELAY_MS = 1000;

interface WatchedRow {
  id: string;
  /** Told the row's height when it is far away, and null when it is near again. */
  rest: (height: number | null) => void;
}

/** Knows the boxes of a scroller's rows: which are near the screen, and which are on it. */
export class RowWatcher {
  readonly visibleIds = new Set<string>();
  private readonly boxes = new Map<string, HTMLElement>();
  private readonly rows = new Map<Element, WatchedRow>();
  private readonly folds = new Map<Element, () => void>();
  private readonly leaving = new Set<Element>();
  private readonly restTimer = new Timer();
  private near?: IntersectionObserver;
  private visible?: IntersectionObserver;

  constructor(private readonly onRest: (heights: ReadonlyMap<string, number>) => void) {}

  start(root: HTMLElement, onVisibleChange: () => void): () => void {
    const near = new IntersectionObserver((entries) => entries.forEach(this.noteDistance), {
      root,
      rootMargin: NEAR_MARGIN,
    });
    const visible = new IntersectionObserver(
      (entries) => {
        entries.forEach(this.noteVisibility);
        onVisibleChange();
      },
      { root, threshold: VISIBLE_SHARE },
    );
    this.near = near;
    this.visible = visible;
    for (const box of [...this.rows.keys(), ...this.folds.keys()]) near.observe(box);
    return () => {
      this.restTimer.stop();
      near.disconnect();
      visible.disconnect();
    };
  }

  watch(box: HTMLElement, row: WatchedRow): () => void {
    this.boxes.set(row.id, box);
    this.rows.set(box, row);
    this.near?.observe(box);
    return () => {
      this.boxes.delete(row.id);
      this.rows.delete(box);
      this.visibleIds.delete(row.id);
      this.near?.unobserve(box);
      this.visible?.unobserve(box);
    };
  }

  watchFold(box: HTMLElement, unfold: () => void): () => void {
    this.folds.set(box, unfold);
    this.near?.observe(box);
    return () => {
      this.folds.delete(box);
      this.near?.unobserve(box);
    };
  }

  boxOf(id: string | undefined): HTMLElement | undefined {
    return id === undefined ? undefined : this.boxes.get(id);
  }

  /** Draws the resting rows between two heights of the window at once. */
  wakeRows(top: number, bottom: number): void {
    for (const [box, row] of this.rows) {
      const place = box.getBoundingClientRect();
      if (place.bottom < top || place.top > bottom) continue;
      this.leaving.delete(box);
      row.rest(null);
    }
  }

  private readonly noteDistance = ({ target, isIntersecting }: IntersectionObserverEntry) => {
    if (isIntersecting) this.folds.get(target)?.();
    const row = this.rows.get(target);
    if (!row) return;
    if (isIntersecting) {
      this.leaving.delete(target);
      this.visible?.observe(target);
      row.rest(null);
      return;
    }
    this.leaving.add(target);
    if (!this.restTimer.isRunning) this.restTimer.start(REST_DELAY_MS, this.restFarRows);
  };

  private readonly restFarRows = () => {
    const heights = new Map<string, number>();
    for (const box of this.leaving) {
      const row = this.rows.get(box);
      const { width, height } = box.getBoundingClientRect();
      this.visible?.unobserve(box);
      // Without a width the whole list is out of the layout, and no height is true.
      if (!row || width === 0) continue;
      row.rest(height);
      heights.set(row.id, height);
    }
    this.leaving.clear();
    this.onRest(heights);
  };

  private readonly noteVisibility = (entry: IntersectionObserverEntry) => {
    const row = this.rows.get(entry.target);
    if (!row) return;
    const shows = entry.intersectionRatio >= VISIBLE_SHARE && entry.boundingClientRect.height > 0;
    if (shows) this.visibleIds.add(row.id);
    else this.visibleIds.delete(row.id);
  };
}
