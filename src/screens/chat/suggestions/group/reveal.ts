import type { Slot } from './groupProps';
import { exitDurationOf } from './motion';

export interface Reveal {
  /** Outlasts the items for as long as the group leaves. */
  shown: readonly Slot[];
  /** A fade that ends in another generation counts for nothing. */
  generation: number;
  isFading: boolean;
  /** An exit was begun, of which the list may still keep something. */
  isHeld: boolean;
}

export interface RevealInputs {
  items: readonly Slot[];
  /** Leaves without a fade. */
  isInstant: boolean;
  isDeferred: boolean;
  /** The list hears of an exit before it begins, and may defer it. */
  isNativeExit: boolean;
}

export type RevealEvent =
  ({ type: 'changed' } & RevealInputs) | { type: 'faded'; generation: number } | { type: 'gone' };

export type RevealAction =
  | { type: 'fadeIn' | 'announceExit' | 'announceRemoval' | 'cancelExit' }
  | { type: 'fadeOut'; duration: number };

type Step = [Reveal, ...RevealAction[]];

export function initialReveal(items: readonly Slot[]): Reveal {
  return { shown: items, generation: 0, isFading: false, isHeld: false };
}

export function stepReveal(state: Reveal, event: RevealEvent): Step {
  if (event.type === 'changed') {
    return event.items.length > 0 ? show(state, event.items) : leave(state, event);
  }
  if (event.type === 'gone') {
    const next = { ...state, generation: state.generation + 1 };
    return state.isHeld ? [next, { type: 'cancelExit' }] : [next];
  }
  if (!state.isFading || event.generation !== state.generation) return [state];
  return [{ ...state, isFading: false, shown: [] }, { type: 'announceRemoval' }];
}

function show(state: Reveal, items: readonly Slot[]): Step {
  const next = { ...initialReveal(items), generation: state.generation + 1 };
  return state.isHeld || state.shown.length === 0
    ? [next, { type: 'fadeIn' }, { type: 'cancelExit' }]
    : [next, { type: 'fadeIn' }];
}

function leave(state: Reveal, { isInstant, isDeferred, isNativeExit }: RevealInputs): Step {
  const count = state.shown.length;
  const held = { ...state, isHeld: true };
  if (count > 0 && isNativeExit && !state.isHeld) return [held, { type: 'announceExit' }];
  if (isDeferred) return [held];
  if (state.isFading || count === 0) return [state];

  const generation = state.generation + 1;
  if (isInstant) return [{ ...held, generation, shown: [] }];
  return [
    { ...held, generation, isFading: true },
    { type: 'announceExit' },
    { type: 'fadeOut', duration: exitDurationOf(count) },
  ];
}
