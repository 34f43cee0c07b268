/*
 * Feeds what the panel, the host and the user do into one pure step function, stores the resulting
 * state and passes its scroll requests to the progress object. Each source goes through the same
 * private send, which also arms the deadline and closes the progress when a transition ends. Where
 * a plain exit is supplied, callbacks other than a pick go to it as long as no transition runs
 * here.
 */
import type { LayoutChangeEvent } from 'react-native';
import { createStore } from 'zustand';
import { Timer } from '@/platform/lifecycle/Timer';
import type { ChatMessage } from '@/services/chat/chatMessage';
import type { ExitProgress } from '../exit/ExitProgress';
import type { PlainExit } from '../exit/PlainExit';
import { INLINE_SELECTION_DURATION } from '../pick';
import type { LayoutReport } from './hostTypes';
import { type ExitEvent, NO_EXIT, removedOf, stepExit } from './transition';

/** The chat waits for an exit, and must not wait for ever for a host that has gone silent. */
const DEADLINE_MS = 1500;

/** Runs the exit transition between the panel, the host and the list. */
export class NativeExit {
  readonly store = createStore(() => NO_EXIT);
  private readonly deadline = new Timer();
  private newestId: string | undefined;

  constructor(
    private readonly progress: ExitProgress,
    private readonly animatesScroll: boolean,
    /** Takes all but the picks, where the host serves these alone. */
    private readonly plain: PlainExit | null,
  ) {}

  readonly callbacks = {
    onExitStart: (height: number, duration: number) => {
      // The duration doubles as the mark of a pick, so no other exit may be started with exactly
      // this value.
      const isPick = duration === INLINE_SELECTION_DURATION;
      if (this.plainly && !isPick) return this.plainly.onExitStart(height, duration);
      // Progress is told first, because begin reads offsetToKeep from it.
      this.progress.beginFull();
      this.begin(isPick, false);
    },
    onExitFinish: (cancelled: boolean) => {
      if (this.plainly) return this.plainly.onExitFinish(cancelled);
      if (cancelled) this.progress.dismissFollow.cancel();
      this.send({ type: cancelled ? 'cancel' : 'finishVisual' });
    },
    onPartialShrinkStart: (duration: number) => {
      if (this.plainly) return this.plainly.onPartialShrinkStart(duration);
      this.progress.begin();
      this.begin(false, true);
    },
    onPartialShrinkCancel: () => {
      if (this.plainly) return this.plainly.onPartialShrinkCancel();
      this.send({ type: 'cancelPartial' });
    },
  };

  readonly onLayout = ({ nativeEvent }: LayoutChangeEvent): void =>
    this.send({ type: 'layout', height: nativeEvent.layout.height });

  /**
   * Merged straight into the store without a step, so a resize by itself neither scrolls nor ends
   * an exit.
   */
  readonly setViewportHeight = (viewportHeight: number): void =>
    this.store.setState({ viewportHeight });

  /**
   * The type is written last, and the token goes along so that a report for an earlier transition
   * can be told apart.
   */
  readonly onNativeLayoutReady = (report: LayoutReport): void =>
    this.send({ ...report, type: 'report' });

  noteMessages(messages: readonly ChatMessage[]): void {
    // The newest message comes first. Its id goes into the start of an exit, so that the expected
    // row is sought among later ones.
    this.newestId = messages[0]?.id;
  }

  /** How much of the list's end the exit itself scrolls out of view just now. */
  emptiedRoom(): number {
    const state = this.store.getState();
    const isAtEnd = state.transition?.preserveOffset === 0 && !state.transition.cleanup;
    return isAtEnd ? removedOf(state) : 0;
  }

  rejectSelection(): void {
    this.send({ type: 'rejectSelection' });
  }

  beginDrag(): void {
    this.send({ type: 'drag' });
  }

  end(): void {
    this.send({ type: 'end' });
  }

  /** A pick that is under way ends with the host. */
  private get plainly() {
    // Read at each callback: once a pick has begun a transition, its finish or cancel must come
    // here and not go to the plain exit.
    return this.store.getState().transition ? undefined : this.plain?.callbacks;
  }

  private begin(selection: boolean, partial: boolean): void {
    const { newestId, progress } = this;
    this.send({
      type: 'begin',
      selection,
      partial,
      newestId,
      preserveOffset: progress.offsetToKeep,
    });
  }

  private send(event: ExitEvent): void {
    const before = this.store.getState();
    const { state, scrollTo } = stepExit(before, event);
    // Stored before scrolling or ending, so that whatever these set off finds the new state.
    this.store.setState(state);
    if (scrollTo !== undefined) this.progress.scrollTo(scrollTo, this.animatesScroll);
    // A changed count means a newly begun transition, which gets a deadline of its own.
    if (state.count !== before.count) this.deadline.start(DEADLINE_MS, () => this.end());
    // Only the step from a transition to none closes the progress; events that arrive afterwards
    // do not close it again.
    if (before.transition && !state.transition) {
      this.deadline.stop();
      this.progress.end();
    }
  }
}
