import { extendTrail, speedAt, type Trail } from './travel';

/** A release slower than this (points per millisecond) is no fling. */
const FLING_SPEED = 0.05;

export interface ScrollPhaseState {
  phase: 'idle' | 'dragging' | 'gliding';
  /** What the user moves the list with: a pointer is lifted, a burst (wheel, keys) dies away. */
  input: 'pointer' | 'burst' | null;
  offset: number;
  trail: Trail;
  /** The list moves on to a snap point after every drag, however slow. */
  snaps: boolean;
}

export type ScrollPhaseEvent =
  | { type: 'input'; input: 'pointer' | 'burst' }
  | { type: 'scroll'; offset: number; at: number }
  | { type: 'lift'; at: number }
  /** The browser says that a scroll is over; it does so between two notches of a wheel too. */
  | { type: 'scrollEnd' }
  /** Neither input nor movement for a while. */
  | { type: 'quiet' };

export interface ScrollPhaseReport {
  name: 'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollBegin' | 'onMomentumScrollEnd';
  offset: number;
  /** Points per millisecond towards larger offsets. Unless it is 0, momentum follows. */
  velocity: number;
}

type Step = [ScrollPhaseState, ScrollPhaseReport[]];

export function restingAt(offset: number, snaps = false): ScrollPhaseState {
  return { phase: 'idle', input: null, offset, trail: [], snaps };
}

/** Reads a phone's drag and momentum events out of input and movement: a drag needs both. */
export function nextScrollPhase(state: ScrollPhaseState, event: ScrollPhaseEvent): Step {
  switch (event.type) {
    case 'input': {
      const [stopped, reports] = endGlide(state);
      return [{ ...stopped, input: state.input === 'pointer' ? 'pointer' : event.input }, reports];
    }
    case 'scroll': {
      if (event.offset === state.offset) return [state, []];
      const trail = extendTrail(state.trail, event.offset, event.at);
      const moved = { ...state, offset: event.offset, trail };
      if (state.phase !== 'idle' || !state.input) return [moved, []];
      return [
        { ...moved, phase: 'dragging', trail: trail.slice(-1) },
        [report('onScrollBeginDrag', state)],
      ];
    }
    case 'lift':
      if (state.input !== 'pointer') return [state, []];
      // A flick can be over before the first of its movement is reported.
      if (state.phase === 'idle') return [{ ...state, input: 'burst' }, []];
      return endDrag(state, speedAt(state.trail, event.at));
    case 'scrollEnd':
      return endGlide(state);
    case 'quiet': {
      if (state.input === 'pointer') return [state, []];
      const [released, dragReports] = endDrag(state, 0);
      const [stopped, glideReports] = endGlide(released);
      return [stopped, [...dragReports, ...glideReports]];
    }
  }
}

function endDrag(state: ScrollPhaseState, speed: number): Step {
  const released = { ...state, input: null };
  if (state.phase !== 'dragging') return [released, []];
  const velocity = Math.abs(speed) > FLING_SPEED ? speed : 0;
  const end = report('onScrollEndDrag', state, velocity);
  if (velocity === 0 && !state.snaps) return [{ ...released, phase: 'idle' }, [end]];
  return [
    { ...released, phase: 'gliding' },
    [end, report('onMomentumScrollBegin', state, velocity)],
  ];
}

function endGlide(state: ScrollPhaseState): Step {
  if (state.phase !== 'gliding') return [state, []];
  return [{ ...state, phase: 'idle' }, [report('onMomentumScrollEnd', state)]];
}

function report(
  name: ScrollPhaseReport['name'],
  { offset }: ScrollPhaseState,
  velocity = 0,
): ScrollPhaseReport {
  return { name, offset, velocity };
}
