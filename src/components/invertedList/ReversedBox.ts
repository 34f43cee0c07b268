import type { RefObject } from 'react';
import { scrollEventOf, watchScrollPhases } from '@/components/scrolling/watchScrollPhases';
import { keyboard } from '@/platform/input/keyboard';
import { END_REACHED_DISTANCE, type InvertedListProps } from './invertedListTypes';
import { RowWatcher } from './RowWatcher';

/** Older rows are drawn while the oldest is within this many heights of the list. */
const DRAW_AHEAD = 3;

interface ListState extends Omit<InvertedListProps<{ id: string }>, 'renderRow'> {
  /** Null once every row is drawn. */
  drawMore: (() => void) | null;
}

/** Where a row's top stood, counted from the newest end. */
interface Place {
  box: HTMLElement;
  fromEnd: number;
}

/** Scrolls and watches a `column-reverse` element as a phone does an inverted list. */
export class ReversedBox {
  private readonly watcher = new RowWatcher();
  private element: HTMLElement | null = null;
  private newestPlace: Place | null = null;
  private readerPlace: Place | null = null;
  private rowCount = 0;
  private isHeadingForEnd = false;
  /** The oldest row, not the length: a list that is cut keeps its length and has a new end. */
  private endToldAt: string | undefined;

  constructor(private readonly list: RefObject<ListState>) {}

  attach(element: HTMLElement): () => void {
    this.element = element;
    const listening = new AbortController();
    const options = { passive: true, signal: listening.signal };
    element.addEventListener('scroll', () => this.scrolled(element), options);
    element.addEventListener('scrollend', () => this.headForEnd(false), options);

    const sizes = new ResizeObserver((entries) => this.resized(entries));
    sizes.observe(element);
    if (element.firstElementChild) sizes.observe(element.firstElementChild);

    const stopRows = this.watcher.start(element, () => this.reportVisibleRows());
    const stopPhases = watchScrollPhases(element, () => this.dragHandlers(), { inverted: true });
    return () => {
      listening.abort();
      sizes.disconnect();
      stopRows();
      stopPhases();
      this.element = null;
    };
  }

  watchRow(id: string, box: HTMLElement, rest: (height: number | null) => void): () => void {
    return this.watcher.watch(box, { id, rest });
  }

  /** Before the changed rows are painted. */
  rowsChanged(): void {
    const { rows, keepsPlace } = this.list.current;
    const hasNewRows = this.newestPlace?.box !== this.watcher.boxOf(rows[0]?.id);
    if (!hasNewRows && rows.length > this.rowCount) this.layOutOlderPage();
    this.rowCount = rows.length;
    // At the very end a browser would follow the new rows, past the beginning of a long turn.
    if (keepsPlace && hasNewRows && this.offset < 1) this.restore(this.newestPlace);
    else this.keepReaderInPlace();
    this.notePlaces();
    this.reportVisibleRows();
    this.approachOldest();
  }

  scrollTo(offset: number, animated = true): void {
    const top = -Math.max(offset, 0);
    this.headForEnd(animated && top === 0 && this.offset >= 1);
    this.element?.scrollTo({ top, behavior: animated ? 'smooth' : 'instant' });
  }

  /** False when the row is not drawn yet. */
  scrollToRow(target: { index: number; viewPosition?: number; animated?: boolean }): boolean {
    const place = this.placeOf(this.list.current.rows[target.index]?.id);
    if (!place || !this.element) return false;
    const { height } = place.box.getBoundingClientRect();
    const room = (target.viewPosition ?? 0) * (this.element.clientHeight - height);
    this.scrollTo(place.fromEnd - height - room, target.animated);
    return true;
  }

  reportVisibleRows(): void {
    const { rows, onVisibleRowsChange } = this.list.current;
    if (!onVisibleRowsChange) return;
    const visible = Array.from(this.watcher.visibleIds, (id) => ({
      id,
      index: rows.findIndex((row) => row.id === id),
    }));
    onVisibleRowsChange(visible.sort((a, b) => a.index - b.index));
  }

  private get offset(): number {
    return 0 - (this.element?.scrollTop ?? 0);
  }

  private dragHandlers(): ListState {
    const list = this.list.current;
    return {
      ...list,
      onScrollBeginDrag: (event) => {
        this.headForEnd(false);
        void keyboard.dismiss();
        list.onScrollBeginDrag?.(event);
      },
    };
  }

  private scrolled(element: HTMLElement): void {
    const { offset } = this;
    if (offset < 1) this.headForEnd(false);
    if (!anchorsScrolls()) this.notePlaces();
    this.list.current.onScroll?.(scrollEventOf(element, 'y', { offset, velocity: 0 }));
    this.approachOldest();
  }

  private resized(entries: ResizeObserverEntry[]): void {
    const { onHeight, onContentHeight } = this.list.current;
    this.keepReaderInPlace();
    this.notePlaces();
    for (const { target, contentRect } of entries) {
      (target === this.element ? onHeight : onContentHeight)?.(contentRect.height);
    }
    this.approachOldest();
  }

  private approachOldest(): void {
    if (!this.element?.clientHeight) return;
    const { scrollHeight, clientHeight } = this.element;
    const { rows, drawMore, onEndReached } = this.list.current;
    const screensLeft = (scrollHeight - clientHeight - this.offset) / clientHeight;

    if (drawMore || screensLeft > END_REACHED_DISTANCE) {
      this.endToldAt = undefined;
      if (screensLeft < DRAW_AHEAD) drawMore?.();
    } else if (this.endToldAt !== rows.at(-1)?.id) {
      this.endToldAt = rows.at(-1)?.id;
      onEndReached?.();
    }
  }

  /** What grows meanwhile must not make a scroll to the newest end stop short of it. */
  private headForEnd(isHeading: boolean): void {
    if (!this.element || isHeading === this.isHeadingForEnd) return;
    this.isHeadingForEnd = isHeading;
    this.element.style.overflowAnchor = isHeading ? 'none' : '';
  }

  /**
   * A page takes the day label off the row that was oldest. The browser would hold that row's top
   * in place, and so move all below it; the offset must simply stay.
   */
  private layOutOlderPage(): void {
    if (!this.element) return;
    const { style } = this.element;
    const { overflowAnchor } = style;
    style.overflowAnchor = 'none';
    this.notePlaces();
    style.overflowAnchor = overflowAnchor;
  }

  private keepReaderInPlace(): void {
    if (!anchorsScrolls() && this.offset >= 1) this.restore(this.readerPlace);
  }

  private notePlaces(): void {
    const [visibleId] = this.watcher.visibleIds;
    this.newestPlace = this.placeOf(this.list.current.rows[0]?.id);
    this.readerPlace = this.placeOf(visibleId);
  }

  private placeOf(id: string | undefined): Place | null {
    const box = this.watcher.boxOf(id);
    return box ? { box, fromEnd: distanceFromEnd(box) } : null;
  }

  private restore(place: Place | null): void {
    if (!place?.box.isConnected || this.isHeadingForEnd) return;
    const growth = distanceFromEnd(place.box) - place.fromEnd;
    if (Math.abs(growth) >= 1) this.scrollTo(this.offset + growth, false);
  }
}

function distanceFromEnd(box: HTMLElement): number {
  const content = box.parentElement ?? box;
  return content.getBoundingClientRect().bottom - box.getBoundingClientRect().top;
}

/** Whether the browser keeps a reader in place by itself. */
function anchorsScrolls(): boolean {
  return 'overflowAnchor' in document.documentElement.style;
}
