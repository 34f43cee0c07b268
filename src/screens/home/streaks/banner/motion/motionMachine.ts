import type { DrawnVariant, StreakBannerVariant } from '../offer/variants';

export interface MotionState {
  /** Only a `shown` banner springs in; in every other phase it springs out. */
  phase: 'hidden' | 'shown' | 'swapping' | 'waitingForFocus' | 'exiting';
  /** Whose copy the banner carries. */
  displayedVariant: DrawnVariant;
  /** Whose copy it takes at the end of a swap. */
  nextVariant: DrawnVariant;
  focused: boolean;
  /** From the start of an entrance to the end of the hold after it: scrolling tucks nothing. */
  isLanding: boolean;
  /** The entrance has come to rest, and the scenes lay out below the banner. */
  landed: boolean;
}

interface Request {
  type: 'asked';
  variant: StreakBannerVariant;
  focused: boolean;
  /** The banner moves the content by something. */
  isPushing: boolean;
  /** It has not begun to come in, or is scrolled away. */
  isOutOfSight: boolean;
}

export type MotionEvent =
  | Request
  /** `retracted` also stands for a retreat that took too long. */
  | { type: 'arrived' | 'retracted' | 'holdEnded' };

/** What becomes of the scroll base. */
export type MotionStep = [state: MotionState, action?: 'armLanding' | 'rebase'];

export const HIDDEN: MotionState = {
  phase: 'hidden',
  displayedVariant: 'nudge',
  nextVariant: 'nudge',
  focused: true,
  isLanding: false,
  landed: false,
};

/** It rests at its full push and still ignores scrolling, until `holdEnded`. */
export const isHolding = ({ landed, isLanding }: MotionState) => landed && isLanding;

/** It waits for `retracted`. */
export const isRetracting = ({ phase }: MotionState) => phase === 'swapping' || phase === 'exiting';

/** How the banner comes in, lands, changes its copy and leaves. */
export function nextMotion(state: MotionState, event: MotionEvent): MotionStep {
  switch (event.type) {
    case 'asked':
      return event.variant === 'none'
        ? leave(state, event)
        : show({ ...state, nextVariant: event.variant, focused: event.focused }, event);
    case 'arrived':
      return [state.phase === 'shown' ? { ...state, landed: true } : state];
    case 'holdEnded':
      return [{ ...state, isLanding: false }, 'rebase'];
    case 'retracted':
      if (state.phase === 'swapping') return enterOnFocus(state);
      return state.phase === 'exiting' ? hide(state) : [state];
  }
}

function show(state: MotionState, { isOutOfSight }: Request): MotionStep {
  const { phase, displayedVariant, nextVariant, focused } = state;
  if (phase === 'hidden') return enter({ ...state, displayedVariant: nextVariant });
  if (phase === 'waitingForFocus') return enterOnFocus(state);
  if (phase === 'swapping') return [state];

  // Copy changes only where nobody sees it, and a screen without the focus waits.
  const takesNewCopy = focused && nextVariant !== displayedVariant;
  if (takesNewCopy && !isOutOfSight) return [{ ...state, phase: 'swapping' }];
  const current = takesNewCopy ? { ...state, displayedVariant: nextVariant } : state;
  return phase === 'exiting' ? enter(current) : [current];
}

function enterOnFocus(state: MotionState): MotionStep {
  const swapped = { ...state, displayedVariant: state.nextVariant };
  if (state.focused) return enter(swapped);
  const waiting = { phase: 'waitingForFocus', isLanding: false, landed: false } as const;
  return [{ ...swapped, ...waiting }, 'rebase'];
}

function enter(state: MotionState): MotionStep {
  return [{ ...state, phase: 'shown', isLanding: true, landed: false }, 'armLanding'];
}

function leave(state: MotionState, { isPushing }: Request): MotionStep {
  if (state.phase === 'hidden' || state.phase === 'exiting') return [state];
  return isPushing ? [{ ...state, phase: 'exiting' }] : hide(state);
}

function hide(state: MotionState): MotionStep {
  return [{ ...state, phase: 'hidden', isLanding: false, landed: false }];
}
