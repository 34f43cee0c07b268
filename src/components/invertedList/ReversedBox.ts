import type { RefObject } from 'react';
import { flushSync } from 'react-dom';
import { scrollEventOf, watchScrollPhases } from '@/components/scrolling/watchScrollPhases';
import { keyboard } from '@/platform/input/keyboard';
import { clamp } from '@/values/clamp';
import { glideStart } from './glideStart';
import { END_REACHED_DISTANCE, type InvertedListProps } from './invertedListTypes';
import { RowWatcher } from './RowWatcher';

/** Older rows are drawn while the oldest is within this many heights of the list. */
const DRAW_AHEAD = 3;
/** An answer that is replaced has fewer. */
const MOST_LEAVING_ROWS = 12;
const RELEASE_MS = 220;

interface ListState extends Omit<InvertedListProps<{ id: string }>, 'aria-label' | 'renderRow'> {
  /** Null once every row is drawn. */
  drawMore: (() => void) | null;
  onRest(heights: ReadonlyMap<string, number>): void;
}

/** Where a row's top stood, counted from the newest end. */
interface Place {
  box: Element;
  fromEnd: number;
}

/** Where a row's top stood on the screen. */
interface Sight {
  box: Element;
  top: number;
}

/** Where a row's top stood above the list's lower edge, while the list had that size. */
interface SizedSight {
  size: string;
  box: Element;
  aboveFoot: number;
}

/** Scrolls and watches a `column-reverse` element as a phone does an inverted list. */
export class ReversedBox {
  private readonly watcher = new RowWatcher((heights) => this.list.current.onRest(heights));
  private element: HTMLElement | null = null;
  private content: HTMLElement | null = null;
  private newestPlace: Place | null = null;
  private readerPlace: Place | null = null;
  /** Of the list when the two were noted. */
  private notedOffset = 0;
  /** Of the newest rows, while their end keeps its room. */
  private heldPlaces: readonly Place[] | null = null;
  /** Left below everything by what has gone since then, or from under a reader. */
  private room = 0;
  /** What the last correction missed by: a browser rounds offsets, which would add up to a drift. */
  private slip = 0;
  private heldSight: Sight | null = null;
  private size = '';
  /** From before the list got another size, until somebody scrolls. */
  private sightBefore: SizedSight | null = null;
  private glide: Animation | undefined;
  private isAwaitingGlide = false;
  /** The offset that an animated scroll is heading for. */
  private aim: number | null = null;
  /** The oldest row, not the length: a list that is cut keeps its length and has a new end. */
  private endToldAt: string | undefined;

  constructor(private readonly list: RefObject<ListState>) {}

  attach(element: HTMLElement, content: HTMLElement): () => void {
    this.element = element;
    this.content = content;
    const listening = new AbortController();
    const options = { passive: true, signal: listening.signal };
    element.addEventListener('scroll', () => this.scrolled(element), options);
    element.addEventListener('scrollend', () => this.scrollEnded(), options);

    const sizes = new ResizeObserver((entries) => this.resized(entries));
    sizes.observe(element);
    sizes.observe(content);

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

  watchFold(box: HTMLElement, unfold: () => void): () => void {
    return this.watcher.watchFold(box, unfold);
  }

  /** After a long jump the reader stands on a fold, which then gives way to its rows. */
  foldsChanged(): void {
    if (this.readerPlace?.box.isConnected === false) this.notePlaces();
  }

  /** Before the changed rows are painted. */
  rowsChanged(): void {
    this.keepRoom();
    const { rows, keepsPlace } = this.list.current;
    const hasNewRows = this.newestPlace?.box !== this.watcher.boxOf(rows[0]?.id);
    if (this.heldSight) this.returnTo(this.heldSight);
    // At the very end a browser would follow the new rows, past the beginning of a long turn.
    else if (keepsPlace === 'always' && hasNewRows && this.offset < 1)
      this.restore(this.newestPlace);
    this.newestPlace = this.placeOf(rows[0]?.id);
    this.reportVisibleRows();
    this.approachOldest();
  }

  /** Before the content gets another least height, which is to move no row, at the very end either. */
  holdThroughChange(): void {
    this.heldSight = this.sightOf(this.list.current.rows[0]?.id);
  }

  /** From now on what leaves the rows' end leaves its room there, for what comes in its place. */
  holdRoom(): void {
    this.heldPlaces = this.newestPlaces();
  }

  releaseRoom(): void {
    if (!this.heldPlaces) return;
    this.keepRoom();
    this.heldPlaces = null;
    this.dropRoom();
  }

  /** By the microtask every render that belongs to the change is through, and none is painted. */
  glideThroughChange(duration: number): void {
    this.keepRoom();
    // What the last commit has moved, no frame has shown yet: it is no part of this change.
    if (!this.isAwaitingGlide && this.offset >= 1) this.keepReaderInPlace();
    if (this.isAwaitingGlide || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    // The newest rows may be what goes.
    const sights = this.newestRows().map(({ id }) => this.sightOf(id));
    this.isAwaitingGlide = true;
    queueMicrotask(() => {
      this.isAwaitingGlide = false;
      this.keepRoom();
      const before = sights.find((sight) => sight?.box.isConnected);
      if (!before || this.jumpSince(before) === 0) return;
      this.glide?.cancel();
      this.glide = this.content?.animate(
        { transform: [`translateY(${-this.jumpSince(before)}px)`, 'none'] },
        { duration, easing: 'ease-in-out' },
      );
    });
  }

  scrollToOffset(offset: number, animated?: boolean): void {
    this.sightBefore = null;
    this.dropRoom();
    this.scrollTo(offset, animated);
  }

  private scrollTo(offset: number, animated = true): void {
    if (!this.element) return;
    this.fitSpace();
    const { scrollHeight, clientHeight } = this.element;
    const target = Math.max(0, Math.min(offset, scrollHeight - clientHeight));
    const isThere = Math.abs(target - this.offset) < 1;
    // Even a glide that leads nowhere would end the scroll that a key has just begun.
    const isNeedless = animated && isThere && this.aim === null;
    this.aim = animated && !isThere ? target : null;
    if (animated && !isThere) this.jumpNear(target, clientHeight);
    if (!isNeedless)
      this.element.scrollTo({ top: -target, behavior: animated ? 'smooth' : 'instant' });
    this.notePlaces();
  }

  /** The rows that a shortened glide will cross are drawn before anything moves. */
  private jumpNear(target: number, clientHeight: number): void {
    const start = glideStart(this.offset, target, clientHeight);
    if (start === this.offset || !this.element) return;
    const end = this.content?.getBoundingClientRect().bottom ?? 0;
    const [from, to] = [Math.min(start, target), Math.max(start, target) + clientHeight];
    flushSync(() => this.watcher.wakeRows(end - to, end - from));
    this.element.scrollTo({ top: -start, behavior: 'instant' });
  }

  /** False when the row has no box: it is not drawn yet, or folded. */
  scrollToRow(target: { index: number; viewPosition?: number; animated?: boolean }): boolean {
    this.sightBefore = null;
    this.dropRoom();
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

  private get leastOffset(): number {
    return Math.min(this.offset, this.list.current.leastOffset?.() ?? 0);
  }

  private dragHandlers(): ListState {
    const list = this.list.current;
    return {
      ...list,
      onScrollBeginDrag: (event) => {
        this.aim = null;
        void keyboard.dismiss();
        list.onScrollBeginDrag?.(event);
      },
      onScrollEndDrag: (event) => {
        list.onScrollEndDrag?.(event);
        if (event.nativeEvent.velocity?.y === 0) this.dropRoom();
      },
      onMomentumScrollEnd: (event) => {
        list.onMomentumScrollEnd?.(event);
        this.dropRoom();
      },
    };
  }

  private scrolled(element: HTMLElement): void {
    if (Math.abs(this.offset - this.notedOffset) >= 1) this.sightBefore = null;
    this.keepReaderInPlace();
    const { offset } = this;
    if (Math.abs(offset - (this.aim ?? offset)) < 1) this.aim = null;
    this.list.current.onScroll?.(scrollEventOf(element, 'y', { offset, velocity: 0 }));
    this.approachOldest();
  }

  /** An animated scroll aims at where the end was when it began. */
  private scrollEnded(): void {
    if (this.aim === 0) this.scrollTo(0);
    else this.aim = null;
  }

  /**
   * Chromium counts a running scroll from the top. If the scrolled height changed between two frames,
   * a finger's next move would throw the list by the difference; so it changes only within a frame.
   */
  private fitSpace(): void {
    const space = this.content?.parentElement;
    if (space) space.style.height = `${this.content?.getBoundingClientRect().height}px`;
  }

  private resized(entries: ResizeObserverEntry[]): void {
    const { onHeight, onContentHeight } = this.list.current;
    this.keepRoom();
    const sight = this.sizedSight();
    // Less space would first take a reader near the oldest row along.
    this.keepReaderInPlace();
    this.fitSpace();
    this.noteSize(sight);
    for (const { target, contentRect } of entries) {
      (target === this.element ? onHeight : onContentHeight)?.(contentRect.height);
    }
    this.approachOldest();
  }

  private sizedSight(): SizedSight | null {
    const { readerPlace: place, size, notedOffset } = this;
    return place && size ? { size, box: place.box, aboveFoot: place.fromEnd - notedOffset } : null;
  }

  /** In another width texts break elsewhere. Whoever turns the device back finds their place again. */
  private noteSize(lastSight: SizedSight | null): void {
    const { element, size, sightBefore } = this;
    this.size = `${element?.clientWidth} ${element?.clientHeight}`;
    if (this.size === size) return;
    if (sightBefore?.size !== this.size) {
      this.sightBefore ??= lastSight;
      return;
    }
    this.sightBefore = null;
    const { box, aboveFoot } = sightBefore;
    if (box.isConnected && this.offset >= 1) this.scrollTo(distanceFromEnd(box) - aboveFoot, false);
  }

  private approachOldest(): void {
    if (!this.element?.clientHeight || !this.content) return;
    const { clientHeight } = this.element;
    const { rows, drawMore, onEndReached } = this.list.current;
    const screensLeft = (this.content.offsetHeight - clientHeight - this.offset) / clientHeight;

    if (drawMore || screensLeft > END_REACHED_DISTANCE) {
      this.endToldAt = undefined;
      if (screensLeft < DRAW_AHEAD) drawMore?.();
    } else if (this.endToldAt !== rows.at(-1)?.id) {
      this.endToldAt = rows.at(-1)?.id;
      onEndReached?.();
    }
  }

  private newestRows() {
    return this.list.current.rows.slice(0, MOST_LEAVING_ROWS);
  }

  private newestPlaces(): Place[] {
    return this.newestRows().flatMap(({ id }) => this.placeOf(id) ?? []);
  }

  private keepRoom(): void {
    const { heldPlaces, element, room } = this;
    if (!heldPlaces || !element) return;
    const kept = heldPlaces.find(({ box }) => box.isConnected);
    const lost = kept ? kept.fromEnd - distanceFromEnd(kept.box) : 0;
    // A long answer leaves more than a screen, from which the line that it answered must not be gone.
    const newestHeight = (this.placeOf(this.list.current.rows[0]?.id)?.fromEnd ?? 0) - room;
    const most = Math.max(0, this.offset + element.clientHeight - newestHeight);
    this.setRoom(clamp(room + lost, 0, most));
    this.heldPlaces = this.newestPlaces();
  }

  /** What nobody stands on goes at once below the fold, and glides away where it is seen. */
  private dropRoom(): void {
    if (this.heldPlaces || this.room === 0) return;
    this.glideThroughChange(RELEASE_MS);
    this.setRoom(0);
    this.keepReaderInPlace();
  }

  private setRoom(room: number): void {
    this.room = room;
    if (this.content) this.content.style.paddingBottom = `${room}px`;
  }

  private sightOf(id: string | undefined): Sight | null {
    const box = this.watcher.boxOf(id);
    return box ? { box, top: box.getBoundingClientRect().top } : null;
  }

  private returnTo(sight: Sight): void {
    this.heldSight = null;
    const moved = movedSince(sight);
    if (moved !== 0) this.scrollTo(this.offset - moved, false);
  }

  /** What is left of a row's move once its reader has been kept in place. */
  private jumpSince(sight: Sight): number {
    const { readerPlace: place, offset } = this;
    const isKept = place?.box.isConnected && offset >= 1 && this.aim !== 0;
    const growth = isKept ? distanceFromEnd(place.box) - place.fromEnd : 0;
    const jump = movedSince(sight) + (this.leastOffset > 0 ? growth : Math.max(growth, -offset));
    return Math.abs(jump) < 1 ? 0 : jump;
  }

  private keepReaderInPlace(): void {
    if (this.offset >= 1) this.restore(this.readerPlace);
    this.notePlaces();
  }

  private notePlaces(): void {
    const read = this.element && this.content && rowInMiddle(this.element, this.content);
    this.newestPlace = this.placeOf(this.list.current.rows[0]?.id);
    this.readerPlace = read && { box: read, fromEnd: distanceFromEnd(read) };
    this.notedOffset = this.offset;
  }

  private placeOf(id: string | undefined): Place | null {
    const box = this.watcher.boxOf(id);
    return box ? { box, fromEnd: distanceFromEnd(box) } : null;
  }

  /**
   * What has gone from below a reader leaves the room that they stand on, which is filled by what comes
   * next. Returns by how much the room has grown.
   */
  private adaptRoom(change: number): number {
    const { offset, leastOffset, room } = this;
    if (this.heldPlaces || leastOffset === 0) return 0;
    const missing = Math.max(0, leastOffset - offset - change);
    const growth = clamp(-change, -room, missing);
    this.setRoom(room + growth);
    return growth;
  }

  private restore(place: Place | null): void {
    const { aim, offset } = this;
    if (!place?.box.isConnected || aim === 0) return;
    const change = distanceFromEnd(place.box) - place.fromEnd + this.slip;
    const isSeen = Math.abs(change) >= 0.5;
    const growth = isSeen ? change + this.adaptRoom(change) : change;
    if (isSeen) this.scrollTo(offset + growth, false);
    const missed = offset + growth - this.offset;
    this.slip = Math.abs(missed) < 1 ? missed : 0;
    if (isSeen && aim !== null) this.scrollTo(aim + growth);
  }
}

function movedSince({ box, top }: Sight): number {
  const moved = box.isConnected ? box.getBoundingClientRect().top - top : 0;
  return Math.abs(moved) < 0.5 ? 0 : moved;
}

function distanceFromEnd(box: Element): number {
  const content = box.parentElement ?? box;
  return content.getBoundingClientRect().bottom - box.getBoundingClientRect().top;
}

/** The last row that begins above the middle of the list. The first and last child are no rows. */
function rowInMiddle(element: HTMLElement, { children }: HTMLElement): Element | null {
  const middle = element.getBoundingClientRect().top + element.clientHeight / 2;
  let [first, last] = [1, children.length - 2];
  while (first < last) {
    const tried = Math.ceil((first + last) / 2);
    if ((children.item(tried)?.getBoundingClientRect().top ?? 0) <= middle) first = tried;
    else last = tried - 1;
  }
  return first === last ? children.item(first) : null;
}
