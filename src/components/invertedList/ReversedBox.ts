import type { RefObject } from 'react';
import { flushSync } from 'react-dom';
import { scrollEventOf, watchScrollPhases } from '@/components/scrolling/watchScrollPhases';
import { keyboard } from '@/platform/input/keyboard';
import { clamp } from '@/values/clamp';
import { glideStart } from './glideStart';
import { END_REACHED_DISTANCE, type InvertedListProps } from './invertedListTypes';
import { type Anchor, type ListEvent, nextPlace } from './nextPlace';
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

/** How the list was placed last. Of the rows, the first that is left is held where it stood. */
interface Placed extends Pick<Anchor, 'offset' | 'height'> {
  rows: readonly { box: Element; above: number }[];
}

/** Scrolls and watches a `column-reverse` element as a phone does an inverted list. */
export class ReversedBox {
  private readonly watcher = new RowWatcher((heights) => this.list.current.onRest(heights));
  private element: HTMLElement | null = null;
  private content: HTMLElement | null = null;
  private placed: Placed | null = null;
  /** Where the list was last seen. From there on, others have scrolled it. */
  private seenOffset = 0;
  /** Left below the rows by what has gone. */
  private room = 0;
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

  /** Before the changed rows are painted. */
  rowsChanged(): void {
    const { rows, keepsPlace } = this.list.current;
    const hasNewRows = this.placed?.rows[0]?.box !== this.watcher.boxOf(rows[0]?.id);
    // At the very end a browser would follow the new rows, past the beginning of a long turn.
    const isHeld = keepsPlace === 'always' && hasNewRows && this.aim !== 0;
    this.settle(isHeld ? 'held' : 'resized');
    this.reportVisibleRows();
    this.approachOldest();
  }

  /** Puts the list back to where it was placed, after anything in it has got another size. */
  settle(event: ListEvent = 'resized'): void {
    const { element, placed } = this;
    // A list that is not shown has no sizes.
    if (!element?.clientHeight) return;
    const row = placed?.rows.find(({ box }) => box.isConnected);
    if (!placed || !row) {
      this.notePlace();
      return;
    }

    const { keepsRoom = false, leastOffset, rows } = this.list.current;
    const { offset, aim, room } = nextPlace(
      { ...placed, rowAbove: row.above, aim: this.aim },
      {
        height: element.clientHeight,
        rowDepth: this.depthOf(row.box) - this.room,
        newestDepth: this.depthOf(this.watcher.boxOf(rows[0]?.id)) - this.room,
        room: this.room,
        keepsRoom,
        leastOffset: leastOffset?.() ?? 0,
      },
      event,
    );
    // The browser itself has cut what a higher list puts out of reach.
    const cutOffset = Math.min(this.seenOffset, element.scrollHeight - element.clientHeight);
    const travelled = this.offset - cutOffset;
    this.setRoom(room);
    this.moveTo(Math.min(offset, this.reach) + travelled, aim);
    // A browser rounds offsets: noted anew after each change, a reader's place would drift.
    const isRead = placed.offset >= 1 && this.offset >= 1 && row === placed.rows[0];
    if (!isRead || Math.abs(travelled) >= 1 || aim !== null) this.notePlace();
  }

  /** What nobody stands on goes at once below the fold, and glides away where it is seen. */
  releaseRoom(): void {
    if (this.room === 0 || this.list.current.keepsRoom) return;
    this.glideThroughChange(RELEASE_MS);
    this.settle('rested');
  }

  /** By the microtask every render that belongs to the change is through, and none is painted. */
  glideThroughChange(duration: number): void {
    if (this.isAwaitingGlide) return;
    // What the last commit has moved, no frame has shown yet: it is no part of this change.
    this.settle();
    if (matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    // The newest rows may be what goes.
    const sights = this.newestBoxes().map((box) => ({ box, top: box.getBoundingClientRect().top }));
    this.isAwaitingGlide = true;
    queueMicrotask(() => {
      this.isAwaitingGlide = false;
      this.settle();
      const before = sights.find(({ box }) => box.isConnected);
      const jump = () => (before ? before.box.getBoundingClientRect().top - before.top : 0);
      if (Math.abs(jump()) < 1) return;
      this.glide?.cancel();
      this.glide = this.content?.animate(
        { transform: [`translateY(${-jump()}px)`, 'none'] },
        { duration, easing: 'ease-in-out' },
      );
    });
  }

  scrollToOffset(offset: number, animated = true): void {
    this.releaseRoom();
    if (!this.element) return;
    this.fitSpace();
    const target = clamp(offset, 0, this.reach);
    const isThere = Math.abs(target - this.offset) < 1;
    // Even a glide that leads nowhere would end the scroll that a key has just begun.
    const isNeedless = animated && isThere && this.aim === null;
    this.aim = animated && !isThere ? target : null;
    if (this.aim !== null) this.jumpNear(target, this.element.clientHeight);
    if (!isNeedless) this.scrollTo(target, this.aim === null ? 'instant' : 'smooth');
    this.notePlace();
  }

  /** False when the row has no box: it is not drawn yet, or folded. */
  scrollToRow(target: { index: number; viewPosition?: number; animated?: boolean }): boolean {
    this.releaseRoom();
    const box = this.watcher.boxOf(this.list.current.rows[target.index]?.id);
    if (!box || !this.element) return false;
    const height = heightOf(box);
    const space = (target.viewPosition ?? 0) * (this.element.clientHeight - height);
    this.scrollToOffset(this.depthOf(box) - height - space, target.animated);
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

  private get reach(): number {
    const { element, content } = this;
    return element && content ? Math.max(0, heightOf(content) - element.clientHeight) : 0;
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
        if (event.nativeEvent.velocity?.y === 0) this.releaseRoom();
      },
      onMomentumScrollEnd: (event) => {
        list.onMomentumScrollEnd?.(event);
        this.releaseRoom();
      },
    };
  }

  private scrolled(element: HTMLElement): void {
    this.settle();
    const { offset } = this;
    if (Math.abs(offset - (this.aim ?? offset)) < 1) this.aim = null;
    this.list.current.onScroll?.(scrollEventOf(element, 'y', { offset, velocity: 0 }));
    this.approachOldest();
  }

  /** An animated scroll aims at where the end was when it began. */
  private scrollEnded(): void {
    if (this.aim === 0) this.scrollToOffset(0);
    else this.aim = null;
  }

  private resized(entries: ResizeObserverEntry[]): void {
    const { onHeight, onContentHeight } = this.list.current;
    // Less space would first take a reader near the oldest row along.
    this.settle();
    this.fitSpace();
    for (const { target, contentRect } of entries) {
      (target === this.element ? onHeight : onContentHeight)?.(contentRect.height);
    }
    this.approachOldest();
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

  /** The rows that a shortened glide will cross are drawn before anything moves. */
  private jumpNear(target: number, clientHeight: number): void {
    const start = glideStart(this.offset, target, clientHeight);
    if (start === this.offset) return;
    const end = this.content?.getBoundingClientRect().bottom ?? 0;
    const [from, to] = [Math.min(start, target), Math.max(start, target) + clientHeight];
    flushSync(() => this.watcher.wakeRows(end - to, end - from));
    this.scrollTo(start, 'instant');
  }

  /** An animated scroll goes on from there. */
  private moveTo(offset: number, aim: number | null): void {
    const isThere = Math.abs(offset - this.offset) <= 0.5;
    const isOnCourse = Math.abs((aim ?? 0) - (this.aim ?? 0)) <= 0.5;
    if (isThere && isOnCourse) return;
    this.fitSpace();
    this.scrollTo(offset, 'instant');
    if (aim === null) return;
    this.aim = Math.min(aim, this.reach);
    this.scrollTo(this.aim, 'smooth');
  }

  private scrollTo(offset: number, behavior: ScrollBehavior): void {
    this.element?.scrollTo({ top: -offset, behavior });
    this.seenOffset = this.offset;
  }

  /**
   * Chromium counts a running scroll from the top. If the scrolled height changed between two frames,
   * a finger's next move would throw the list by the difference; so it changes only within a frame.
   */
  private fitSpace(): void {
    const space = this.content?.parentElement;
    if (this.content && space) space.style.height = `${heightOf(this.content)}px`;
  }

  private setRoom(room: number): void {
    if (room === this.room) return;
    this.room = room;
    if (this.content) this.content.style.paddingBottom = `${room}px`;
  }

  private notePlace(): void {
    const { element, content, offset } = this;
    this.seenOffset = offset;
    if (!element || !content) return;
    const read = offset < 1 ? null : rowInMiddle(element, content);
    const boxes = [...(read ? [read] : []), ...this.newestBoxes()];
    const rows = boxes.map((box) => ({ box, above: this.depthOf(box) - offset }));
    this.placed = { offset, height: element.clientHeight, rows };
  }

  private newestBoxes(): HTMLElement[] {
    const newest = this.list.current.rows.slice(0, MOST_LEAVING_ROWS);
    return newest.flatMap(({ id }) => this.watcher.boxOf(id) ?? []);
  }

  private depthOf(box: Element | undefined): number {
    if (!box || !this.content) return 0;
    return this.content.getBoundingClientRect().bottom - box.getBoundingClientRect().top;
  }
}

function heightOf(box: Element): number {
  return box.getBoundingClientRect().height;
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
