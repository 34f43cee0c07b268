import type { ChatMessage } from '@/services/chat/chatMessage';
import type { LayoutReport } from './hostTypes';
import { messageNativeId } from './nativeIds';

/**
 * While suggestions leave, the list's header holds its height and the list scrolls the emptied room
 * out of view. Dropping that room at the end then moves nothing.
 */
export interface Transition {
  token: string;
  /** A pick began it, whose card is handed over. */
  selection: boolean;
  /** Only surplus slots leave. */
  partial: boolean;
  /** The header's height at the start. */
  held: number;
  /** The list's offset at the start; 0 at the newest message. */
  preserveOffset: number;
  /** The newest row at the start. */
  newestId: string | undefined;
  /** A scroll target taken from the host's report. */
  nativeTarget: number | null;
  /** Suggestions are back; the header's next height decides whether anything is left to do. */
  waitingForLayout: boolean;
  visualStarted: boolean;
  visualDone: boolean;
  settled: boolean;
  /** The heights are dropped, and the host's next report ends the transition. */
  cleanup: boolean;
}

export interface ExitState {
  transition: Transition | null;
  /** How many there have been. */
  count: number;
  /** Of what the header holds in its flow. */
  liveHeight: number;
  viewportHeight: number;
}

export type ExitStart = Pick<Transition, 'selection' | 'partial' | 'preserveOffset' | 'newestId'>;

export type ExitEvent =
  | ({ type: 'begin' } & ExitStart)
  | ({ type: 'report' } & LayoutReport)
  | { type: 'layout'; height: number }
  | { type: 'cancel' | 'cancelPartial' | 'rejectSelection' | 'finishVisual' | 'drag' | 'end' };

export interface ExitStep {
  state: ExitState;
  scrollTo?: number;
}

export const NO_EXIT: ExitState = { transition: null, count: 0, liveHeight: 0, viewportHeight: 0 };

export function stepExit(state: ExitState, event: ExitEvent): ExitStep {
  if (event.type === 'begin') return { state: begin(state, event) };
  if (event.type === 'layout') return { state: layOut(state, event.height) };
  const { transition } = state;
  if (!transition) return { state };

  switch (event.type) {
    case 'report':
      return report(state, transition, event);
    case 'cancel':
      return change(state, cancelInlineExit(transition, state.liveHeight));
    case 'cancelPartial':
      return transition.partial ? stepExit(state, { type: 'cancel' }) : { state };
    case 'rejectSelection':
      return change(state, { ...transition, selection: false });
    case 'finishVisual':
      if (transition.partial || transition.cleanup) return { state };
      return change(state, { ...transition, visualDone: true, cleanup: transition.settled });
    case 'drag':
      return change(state, { ...transition, cleanup: true });
    case 'end':
      return change(state, null);
  }
}

/** What the host is told, and how much height the header has lost. */
export function getInlineExitNativeState(state: ExitState, messages: readonly ChatMessage[]) {
  const { transition } = state;
  const expected = transition?.selection ? rowSince(messages, transition.newestId) : undefined;
  return {
    removed: removedOf(state),
    targetOffset: targetOf(state),
    transactionToken: transition?.token,
    expectedMessageNativeId: expected && messageNativeId(expected.id),
  };
}

export function describeExit(transition: Transition | null) {
  const running = transition?.cleanup ? null : transition;
  const isFullExit = running !== null && !running.partial;
  return {
    held: running?.held,
    isSelection: running?.selection === true,
    isFullExit,
    deferVisual: isFullExit && !running.visualStarted,
  };
}

function change(state: ExitState, transition: Transition | null): ExitStep {
  return { state: { ...state, transition } };
}

function begin(state: ExitState, start: ExitStart): ExitState {
  const { held, isFullExit } = describeExit(state.transition);
  if (isFullExit && !start.selection) return state;
  const count = state.count + 1;
  const transition: Transition = {
    token: `${count}`,
    selection: start.selection,
    partial: start.partial,
    preserveOffset: start.preserveOffset,
    newestId: start.newestId,
    held: Math.max(held ?? 0, state.liveHeight),
    nativeTarget: null,
    waitingForLayout: false,
    visualStarted: false,
    visualDone: false,
    settled: false,
    cleanup: false,
  };
  // A pick takes all that the header holds out of its flow; no need to wait for the layout to say so.
  return { ...state, count, transition, liveHeight: start.selection ? 0 : state.liveHeight };
}

function layOut(state: ExitState, liveHeight: number): ExitState {
  const { transition } = state;
  if (!transition?.waitingForLayout) return { ...state, liveHeight };
  const cleanup = transition.cleanup || liveHeight >= transition.held;
  return { ...state, liveHeight, transition: { ...transition, waitingForLayout: false, cleanup } };
}

/** The suggestions return to the flow. If they are shorter than before, the rest is a shrink. */
function cancelInlineExit(transition: Transition, liveHeight: number): Transition {
  if (transition.cleanup || liveHeight >= transition.held) return { ...transition, cleanup: true };
  return { ...transition, selection: false, partial: true, waitingForLayout: true };
}

function report(state: ExitState, transition: Transition, event: LayoutReport): ExitStep {
  if (event.token !== transition.token) return { state };
  if (transition.cleanup) return change(state, null);

  const target = targetOf(state);
  const measured = Math.max(removedOf(state), event.offset);
  if (transition.nativeTarget === null && isReadingAbove(transition) && measured !== target) {
    return change(state, { ...transition, nativeTarget: measured });
  }
  const started = { ...transition, visualStarted: true };
  if (event.phase !== 'settled') return { ...change(state, started), scrollTo: target };
  // Surplus slots have left before their transition begins.
  const cleanup = transition.visualDone || transition.partial;
  return change(state, { ...started, settled: true, cleanup });
}

export function removedOf({ transition, liveHeight }: ExitState): number {
  return transition ? Math.max(0, transition.held - liveHeight) : 0;
}

function targetOf(state: ExitState): number {
  const { transition } = state;
  const removed = removedOf(state);
  if (!transition || !isReadingAbove(transition)) return removed;
  return Math.max(removed, transition.nativeTarget ?? transition.preserveOffset);
}

function isReadingAbove({ preserveOffset }: Transition): boolean {
  return preserveOffset > 0;
}

/** The user's row among those that have come since that one was the newest. */
function rowSince(messages: readonly ChatMessage[], newestId: string | undefined) {
  const row = messages.find(({ id, isUser }) => id === newestId || isUser);
  return row?.id === newestId ? undefined : row;
}
