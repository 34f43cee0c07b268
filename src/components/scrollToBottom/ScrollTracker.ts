import type { RefObject } from 'react';
import { createStore } from 'zustand';
import {
  type InvertedListHandle,
  NEAR_END_OFFSET,
} from '@/components/invertedList/invertedListTypes';
import { Timer } from '@/platform/lifecycle/Timer';

/** Between the two the button stays as it is. */
const SHOW_BUTTON_OFFSET = 150;
const JITTER = 5;
const SETTLE_MS = 20;
/** A momentum end this soon after a drag still belongs to it. */
const DRAG_GRACE_MS = 1500;
const ARRIVAL = { offset: 10, firstCheckMs: 100, nextCheckMs: 50, mostChecks: 20 };

interface ScrollEvent {
  nativeEvent: {
    contentOffset?: { y?: number };
    velocity?: { y?: number };
    contentSize?: { height?: number };
  };
}

type ListRef = RefObject<Pick<InvertedListHandle, 'scrollToOffset'> | null>;

/**
 * Who placed a list last, the app or its reader, and how far it stands from its offset 0. Whoever moves
 * the list asks here first. Whoever plans a scroll notes one of the two versions, and drops the scroll
 * when that has moved.
 */
export class ScrollTracker {
  readonly store = createStore(() => ({ showScrollToBottom: false }));
  /** What decisions go by: 0 from the start of a scroll to the bottom. */
  private offset = 0;
  /** Where the list really is. */
  private reportedOffset = 0;
  private contentHeight = 0;
  private gestureVersion = 0;
  private scrollAwayVersion = 0;
  private isDragging = false;
  private isMoving = false;
  private wasLeftAway = false;
  private height = 0;
  /** How the app had placed the list when its reader took it over. */
  private appPlace = { offset: 0, height: 0 };
  private readonly grace = new Timer();
  private readonly settling = new Timer();
  /** Runs for as long as a scroll to the bottom is under way. */
  private readonly arrival = new Timer();

  /** Rises as soon as the user moves the list. */
  readonly getUserScrollGestureVersion = (): number => this.gestureVersion;

  /** Rises when a gesture leaves the list away from the bottom. */
  readonly getScrollAwayVersion = (): number => this.scrollAwayVersion;

  /**
   * Whether the reader has moved the list away from its newest end, and has not come back. What they
   * read must not move then. A list that the app itself has placed far from that end is still the app's.
   */
  readonly isPlacedByReader = (): boolean =>
    this.wasLeftAway || (this.isMoving && !this.isNearBottom());

  /** Any nearer to its end, a list counts as left there by its reader. */
  readonly leastOffset = (): number => (this.isPlacedByReader() ? NEAR_END_OFFSET + 1 : 0);

  /**
   * Whether the reader has gone back by more than a screen from where the app had placed the list. For
   * everybody else, saying something is coming back.
   */
  readonly isReadingBack = (): boolean => {
    const { offset, height } = this.appPlace;
    const wayBack = this.offset - offset;
    // A keyboard that has come or gone since has moved one of the list's edges, but no reader.
    const leastWayBack = Math.min(wayBack, wayBack + this.height - height);
    return this.isPlacedByReader() && leastWayBack > Math.max(this.height, height);
  };

  readonly isNearBottom = (): boolean => this.offset <= NEAR_END_OFFSET;

  /** Near the bottom, not on the way to somewhere else under a finger, nor left by the reader. */
  readonly restsNearBottom = (): boolean =>
    this.isNearBottom() && !this.isMoving && !this.wasLeftAway;

  readonly noteHeight = (height: number): void => {
    this.height = height;
  };

  readonly handleScroll = (event: ScrollEvent): void => {
    const height = event.nativeEvent.contentSize?.height ?? 0;
    const growth = height - this.contentHeight;
    this.contentHeight = height;
    this.reportedOffset = offsetOf(event);
    if (!this.arrival.isRunning) this.track(this.reportedOffset, growth);
  };

  readonly handleScrollBeginDrag = (): void => {
    this.noteAppPlace();
    this.gestureVersion += 1;
    this.isDragging = true;
    this.isMoving = true;
    this.grace.stop();
    this.arrival.stop();
  };

  readonly handleScrollEndDrag = (event: ScrollEvent): void => {
    this.recordGestureEnd(offsetOf(event));
    this.isMoving = Boolean(event.nativeEvent.velocity?.y);
    this.grace.start(DRAG_GRACE_MS, () => this.endGesture());
  };

  readonly handleMomentumScrollEnd = (event: ScrollEvent): void => {
    if (!this.isDragging) return;
    this.endGesture();
    this.recordGestureEnd(offsetOf(event));
  };

  /** For a glide that the reader has asked for: where it leads is their own place. */
  readonly leaveToReader = (): void => {
    this.noteAppPlace();
    this.gestureVersion += 1;
    this.scrollAwayVersion += 1;
    this.wasLeftAway = true;
  };

  /** For a scroll of the app's own to the newest end. */
  readonly takeBack = (): void => {
    this.wasLeftAway = false;
  };

  /** For a list that the app has placed, and without a scroll event. */
  readonly markScrolledAway = (offset: number): void => {
    this.wasLeftAway = false;
    this.offset = offset;
    this.reportedOffset = offset;
    if (!this.isNearBottom()) this.showButton(true);
  };

  readonly scrollToBottom = ({ current: list }: ListRef): void => {
    if (!list || this.arrival.isRunning) return;
    this.awaitArrival(1);
    this.endGesture();
    this.showButton(false);
    this.wasLeftAway = false;
    this.offset = 0;
    this.settling.stop();
    list.scrollToOffset({ offset: 0, animated: true });
  };

  readonly clearScrollTimeout = (): void => {
    this.settling.stop();
    this.arrival.stop();
    this.endGesture();
  };

  /** For a list that is drawn anew, and so stands at 0 without having said so. */
  readonly resetScroll = (): void => {
    this.clearScrollTimeout();
    this.markScrolledAway(0);
    this.showButton(false);
  };

  private noteAppPlace(): void {
    const { offset, height } = this;
    if (!this.isPlacedByReader()) this.appPlace = { offset, height };
  }

  /** Content that comes or goes below a reader carries the offset along: that is no coming back. */
  private track(offset: number, growth = 0): void {
    if (Math.abs(offset - this.offset) < JITTER) return;
    const isComingBack = offset < this.offset && growth === 0 && offset <= NEAR_END_OFFSET;
    // What has come below a reader at rest has come below the app's place, too.
    const hasComeBelow = !this.isMoving && Math.abs(offset - this.offset - growth) < JITTER;
    if (hasComeBelow) this.appPlace.offset += growth;
    this.offset = offset;
    if (isComingBack || offset < JITTER) this.wasLeftAway = false;
    this.settling.start(SETTLE_MS, () => {
      if (offset <= NEAR_END_OFFSET) this.showButton(false);
      else if (offset > SHOW_BUTTON_OFFSET) this.showButton(true);
    });
  }

  private awaitArrival(check: number): void {
    this.arrival.start(check === 1 ? ARRIVAL.firstCheckMs : ARRIVAL.nextCheckMs, () => {
      if (this.reportedOffset <= ARRIVAL.offset) return;
      if (check < ARRIVAL.mostChecks) this.awaitArrival(check + 1);
      else this.track(this.reportedOffset);
    });
  }

  private recordGestureEnd(offset: number): void {
    const isAway = offset > NEAR_END_OFFSET;
    this.offset = isAway ? offset : 0;
    this.wasLeftAway = isAway;
    if (isAway) this.scrollAwayVersion += 1;
  }

  private endGesture(): void {
    this.isDragging = false;
    this.isMoving = false;
    this.grace.stop();
  }

  private showButton(showScrollToBottom: boolean): void {
    if (showScrollToBottom === this.store.getState().showScrollToBottom) return;
    this.store.setState({ showScrollToBottom });
  }
}

function offsetOf({ nativeEvent }: ScrollEvent): number {
  return nativeEvent.contentOffset?.y ?? 0;
}
