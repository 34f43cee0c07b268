import {
  DIRECTION_DEAD_ZONE,
  resolveSnap,
  shouldDeferSnap,
  stepAccumulate,
  TOP_THRESHOLD,
  toProgress,
} from './collapseMath';
import {
  BANNER_SCROLL_LANDING,
  BANNER_SCROLL_UNANCHORED,
  bannerFreeScroll,
  bannerScrollTuck,
  resolveBannerSnapTarget,
} from './sceneBannerReserve';

// A worklet can call only the worklets above it, so this file ends with its main function.

export const RESERVE_SETTLING_NONE = 0;
/** The banner came or went: until the next drag, scrolling is the layout's and not the user's. */
export const RESERVE_SETTLING_SHIFT = 1;
/** As above, and the chrome is springing open for the banner, so nothing snaps it. */
export const RESERVE_SETTLING_ARRIVE = 2;

/** What each scene keeps for itself. */
export interface SceneScroll {
  myOffset: number;
  /** By a finger or its fling, whose end settles the chrome. */
  isDriven: boolean;
  /** Scroll that has not left the dead zone yet. */
  pendingDelta: number;
  reserveSettling: number;
}

/** With the values of `TabBarVisibility` and the banner's scroll base, which all scenes share. */
export interface ChromeState extends SceneScroll {
  progress: number;
  accumulated: number;
  scrollY: number;
  isSnapping: boolean;
  bannerScrollY: number;
  base: number;
}

export interface ChromeInputs {
  collapsibleEnabled: boolean;
  /** Only the selected tab's scene writes what is shared. */
  isWriter: boolean;
  collapseDistance: number;
  bannerActive: boolean;
  bannerSnapDistance: number;
}

export type ChromeEvent =
  | { type: 'dragStart' | 'scroll' | 'momentumStart' | 'momentumEnd'; offset: number }
  | { type: 'dragEnd'; offset: number; velocity: number }
  | { type: 'becameWriter' | 'bannerLanding' | 'bannerToggled' | 'reanchor' | 'noContent' }
  /** The chrome has stood still for a moment. */
  | { type: 'rest' };

export type ChromeAction =
  /** Ends a running animation of `progress`, before the new state is written. */
  | { type: 'halt' }
  | { type: 'snap'; to: 0 | 1 }
  | { type: 'springOpen' | 'easeOpen' }
  | { type: 'scrollList'; offset: number };

export type ChromeStep = [state: ChromeState, action?: ChromeAction];

function isLanding({ base }: ChromeState, { bannerActive }: ChromeInputs): boolean {
  'worklet';
  return bannerActive && base === BANNER_SCROLL_LANDING;
}

function movesChrome({ collapsibleEnabled, isWriter }: ChromeInputs): boolean {
  'worklet';
  return collapsibleEnabled && isWriter;
}

/** The collapse goes on from what the chrome shows now. */
function takeOver(state: ChromeState, offset: number, inputs: ChromeInputs): ChromeStep {
  'worklet';
  if (!movesChrome(inputs)) return [state];
  const followed = { ...state, scrollY: offset, pendingDelta: 0 };
  if (isLanding(state, inputs)) return [followed];
  const accumulated = state.progress * inputs.collapseDistance;
  return [{ ...followed, isSnapping: false, accumulated }, { type: 'halt' }];
}

function collapse(state: ChromeState, offset: number, inputs: ChromeInputs): ChromeStep {
  'worklet';
  const followed = { ...state, scrollY: offset };
  if (offset <= 0) {
    return [
      { ...followed, accumulated: 0, pendingDelta: 0, progress: 0, isSnapping: false },
      { type: 'halt' },
    ];
  }
  if (isLanding(state, inputs)) return [{ ...followed, pendingDelta: 0 }];
  if (state.isSnapping) return [followed];
  if (state.reserveSettling !== RESERVE_SETTLING_NONE) return [{ ...followed, pendingDelta: 0 }];

  const { bannerActive, bannerSnapDistance: push, collapseDistance } = inputs;
  const delta = bannerActive
    ? bannerFreeScroll(offset, state.base, push) - bannerFreeScroll(state.scrollY, state.base, push)
    : offset - state.scrollY;
  const { acc, pending } = stepAccumulate(
    state.accumulated,
    state.pendingDelta,
    delta,
    collapseDistance,
    DIRECTION_DEAD_ZONE,
  );
  return [
    {
      ...followed,
      accumulated: acc,
      pendingDelta: pending,
      progress: toProgress(acc, collapseDistance),
    },
  ];
}

function scroll(state: ChromeState, offset: number, inputs: ChromeInputs): ChromeStep {
  'worklet';
  const moved = { ...state, myOffset: offset };
  const step: ChromeStep = movesChrome(inputs) ? collapse(moved, offset, inputs) : [moved];
  if (!inputs.bannerActive || !inputs.isWriter) return step;
  const y = Math.max(offset, 0);
  const base = state.base === BANNER_SCROLL_UNANCHORED ? y : state.base;
  return [{ ...step[0], base, bannerScrollY: y }, step[1]];
}

/** Neither the banner nor the chrome rests half-way. A fling leaves that to its end. */
function settle(
  state: ChromeState,
  offset: number,
  isFling: boolean,
  inputs: ChromeInputs,
): ChromeStep {
  'worklet';
  const loose: ChromeStep = [{ ...state, isSnapping: false }];
  if (isFling || isLanding(state, inputs)) return loose;
  const target = inputs.bannerActive
    ? resolveBannerSnapTarget(offset, state.base, inputs.bannerSnapDistance)
    : null;
  if (target !== null) return [state, { type: 'scrollList', offset: target }];
  if (!inputs.collapsibleEnabled) return [state];
  const isHalfWay = state.progress > 0 && state.progress < 1;
  if (!isHalfWay || state.reserveSettling === RESERVE_SETTLING_ARRIVE) return loose;
  return [
    { ...state, isSnapping: true },
    { type: 'snap', to: resolveSnap(state.progress) },
  ];
}

function openForBanner(state: ChromeState): ChromeStep {
  'worklet';
  return [
    {
      ...state,
      isSnapping: false,
      accumulated: 0,
      pendingDelta: 0,
      reserveSettling: RESERVE_SETTLING_ARRIVE,
    },
    { type: 'springOpen' },
  ];
}

function becomeWriter(state: ChromeState, inputs: ChromeInputs): ChromeStep {
  'worklet';
  const { myOffset, base } = state;
  const published = { ...state, bannerScrollY: Math.max(myOffset, 0) };
  if (!inputs.collapsibleEnabled) return [published];
  const aligned = { ...published, isSnapping: false, pendingDelta: 0, scrollY: myOffset };
  if (myOffset <= TOP_THRESHOLD) return [{ ...aligned, accumulated: 0 }, { type: 'easeOpen' }];
  if (inputs.bannerActive && bannerScrollTuck(myOffset, base) < inputs.bannerSnapDistance) {
    return openForBanner(aligned);
  }
  return [{ ...aligned, accumulated: state.progress * inputs.collapseDistance }, { type: 'halt' }];
}

function reanchor(state: ChromeState, inputs: ChromeInputs): ChromeStep {
  'worklet';
  const y = Math.max(state.myOffset, 0);
  const base = inputs.bannerActive && !isLanding(state, inputs) ? y : state.base;
  return [{ ...state, base, bannerScrollY: y }];
}

/** How one scene's scrolling, and the banner's coming and going, move the home screen's chrome. */
export function nextChrome(
  state: ChromeState,
  event: ChromeEvent,
  inputs: ChromeInputs,
): ChromeStep {
  'worklet';
  const { isWriter } = inputs;
  const released = { ...state, isDriven: false };
  switch (event.type) {
    case 'dragStart':
      return takeOver(
        { ...state, isDriven: true, reserveSettling: RESERVE_SETTLING_NONE },
        event.offset,
        inputs,
      );
    case 'scroll':
      return scroll(state, event.offset, inputs);
    case 'dragEnd':
      return isWriter
        ? settle(released, event.offset, shouldDeferSnap(event.velocity), inputs)
        : [released];
    case 'momentumStart':
      return takeOver({ ...state, isDriven: true }, event.offset, inputs);
    case 'momentumEnd':
      return isWriter
        ? settle({ ...released, scrollY: event.offset }, event.offset, false, inputs)
        : [released];
    case 'rest':
      return isWriter && !state.isDriven ? settle(state, state.myOffset, false, inputs) : [state];
    case 'becameWriter':
      return becomeWriter(state, inputs);
    case 'bannerLanding':
      return movesChrome(inputs) ? openForBanner({ ...state, scrollY: state.myOffset }) : [state];
    case 'bannerToggled':
      if (inputs.bannerActive && movesChrome(inputs)) return openForBanner(state);
      return [{ ...state, reserveSettling: RESERVE_SETTLING_SHIFT }];
    case 'reanchor':
      return isWriter ? reanchor(state, inputs) : [state];
    case 'noContent':
      // The list is gone, and its successor starts at the top.
      return [{ ...released, myOffset: 0, pendingDelta: 0 }];
  }
}
