/*
 * Waits until the reported heights hold still, scrolls the list by its overflow and then marks the
 * run as settled in the store. A poll and a quiet timer race to do this, and the first to finish
 * stops the other. After that, content reports move the offset along until the list is touched,
 * the overflow becomes slight or the chip is disarmed.
 */
import { createStore } from 'zustand';
import { chatLogger } from '@/platform/diagnostics/logger';
import { Frame } from '@/platform/lifecycle/Frame';
import { Timer } from '@/platform/lifecycle/Timer';
import { type FollowedList, untouchedFromNow } from '../scroll/followedList';

const TICK_MS = 80;
const STABLE_TICKS = 2;
const QUIET_MS = 160;
const LONGEST_MS = 480;
const REVEAL_MS = 16;
/** Content that overflows by no more than this is shown as it lies. */
const SLIGHT_OVERFLOW = 24;

/** Each field holds the seed of the list for which it is true. */
interface AnchorState {
  settledFor: number | null;
  chipArmedFor: number | null;
}

interface Run {
  token: number;
  hasSeenContent: boolean;
  isAnchored: boolean;
}

/** Scrolls a hidden list to the first line of a long opening, and holds it there while it grows. */
export class IntroAnchor {
  readonly store = createStore<AnchorState>(() => ({ settledFor: null, chipArmedFor: null }));
  private listHeight = 0;
  private contentHeight = 0;
  private appliedOffset = 0;
  private run: Run | null = null;
  /** Present while the anchor is kept; it is given up once this says no. */
  private isUntouched: (() => boolean) | null = null;
  private readonly tick = new Timer();
  private readonly quiet = new Timer();
  private readonly revealTimer = new Timer();
  private readonly revealFrame = new Frame();

  constructor(
    private readonly list: FollowedList,
    private readonly onAnchored: (offset: number) => void,
  ) {}

  readonly isPositioning = (): boolean => this.run !== null;

  readonly reportListHeight = (height: number): void => {
    this.listHeight = height;
    this.awaitQuiet();
  };

  readonly reportContentHeight = (height: number): void => {
    this.contentHeight = height;
    if (this.run) this.run.hasSeenContent = true;
    this.awaitQuiet();
    this.keepAnchored();
  };

  readonly disarmChip = (): void => {
    // Gives up the hold as well, so later growth no longer moves the list.
    this.isUntouched = null;
    if (this.store.getState().chipArmedFor !== null) this.store.setState({ chipArmedFor: null });
  };

  start(token: number): void {
    this.isUntouched = null;
    // Heights outlast a run, so hasSeenContent makes the quiet timer wait for a content report of
    // this one.
    this.run = { token, hasSeenContent: false, isAnchored: false };
    this.watchHeights(this.run, TICK_MS, -1, 0);
  }

  stop(): void {
    // The hold and the store stay as they are: finish calls this too, and the anchor must be kept
    // beyond the run.
    this.run = null;
    for (const timer of [this.tick, this.quiet, this.revealTimer]) timer.stop();
    this.revealFrame.cancel();
  }

  private get hasHeights(): boolean {
    return this.listHeight > 0 && this.contentHeight > 0;
  }

  private get overflow(): number {
    return this.contentHeight - this.listHeight;
  }

  private watchHeights(run: Run, elapsedMs: number, lastHeight: number, stableBefore: number) {
    this.tick.start(TICK_MS, () => {
      const height = this.hasHeights ? this.contentHeight : -1;
      // With a height of 900 from the start, the ticks at 80, 160 and 240 ms count 0, 1 and 2, and
      // the third anchors. Heights that keep changing are cut off at 480 ms.
      const stable = this.hasHeights && height === lastHeight ? stableBefore + 1 : 0;
      if (stable >= STABLE_TICKS || elapsedMs >= LONGEST_MS) this.anchor(run);
      else this.watchHeights(run, elapsedMs + TICK_MS, height, stable);
    });
  }

  private awaitQuiet(): void {
    const { run } = this;
    if (!run?.hasSeenContent || run.isAnchored || !this.hasHeights) return;
    this.quiet.start(QUIET_MS, () => this.anchor(run));
  }

  private anchor(run: Run): void {
    // Set first, because the run lasts until the reveal and a height report in between must not
    // start the quiet timer again.
    run.isAnchored = true;
    this.tick.stop();
    this.quiet.stop();
    const finish = () => {
      this.stop();
      this.store.setState({ settledFor: run.token });
    };
    if (!this.hasHeights || this.overflow <= SLIGHT_OVERFLOW || !this.applyOverflow()) {
      finish();
      return;
    }
    this.onAnchored(this.overflow);
    this.isUntouched = untouchedFromNow(this.list);
    this.store.setState({ chipArmedFor: run.token });
    // Whichever of frame and timer comes first settles the run; its stop cancels the other.
    this.revealFrame.request(finish);
    this.revealTimer.start(REVEAL_MS, finish);
  }

  private keepAnchored(): void {
    // A drift of up to 1 is left alone: with 600 applied, an overflow of 640 scrolls again and
    // 600.5 does not.
    if (!this.isUntouched?.() || this.overflow <= SLIGHT_OVERFLOW) this.isUntouched = null;
    else if (Math.abs(this.overflow - this.appliedOffset) > 1) this.applyOverflow();
  }

  private applyOverflow(): boolean {
    try {
      this.list.flatListRef.current?.scrollToOffset({ offset: this.overflow, animated: false });
      this.appliedOffset = this.overflow;
      return true;
    } catch (error) {
      chatLogger.warn('intro reader anchor scroll failed', error);
      return false;
    }
  }
}
