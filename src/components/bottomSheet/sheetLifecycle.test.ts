/*
 * Runs event sequences through the pure lifecycle function and checks the actions and the final
 * state, without animations or timers. The main concern is late events, which carry the number of
 * an earlier opening.
 */
import { CLOSED_SHEET, nextSheetStep, type SheetEvent } from './sheetLifecycle';

/**
 * Feeds each state into the next step. `actions` has one entry per event, undefined where the
 * event asked for nothing.
 */
function play(...events: SheetEvent[]) {
  let state = CLOSED_SHEET;
  const actions = events.map((event) => {
    const step = nextSheetStep(state, event);
    state = step.state;
    return step.action;
  });
  return { ...state, actions };
}

const show = { type: 'show' } as const;
const close = { type: 'close' } as const;
const restartOpen = { type: 'restartOpen' } as const;
const foreground = { type: 'foreground' } as const;
const opened = (opening: number) => ({ type: 'opened', opening }) as const;
const closed = (opening: number) => ({ type: 'closed', opening }) as const;

// The second `closed(1)` stands for the failsafe that follows a finished animation; it must not
// finish the close twice.
it('opens, and closes only once', () => {
  expect(play(show, opened(1), close, closed(1), closed(1))).toEqual({
    phase: 'closed',
    opening: 1,
    actions: ['enterFromBelow', 'reportOpen', 'leave', 'finish', undefined],
  });
});

// Showing again makes this opening 2, so both `closed(1)` events are stale and only `opened(2)`
// counts.
it.each([
  ['shown again', show],
  ['asked to open anew', restartOpen],
])('opens again from where it stands when %s while it closes', (_, again) => {
  // The end of the old close and its failsafe both arrive afterwards.
  const { phase, actions } = play(show, opened(1), close, again, closed(1), opened(2), closed(1));
  expect(phase).toBe('open');
  expect(actions.slice(3)).toEqual(['enterFromHere', undefined, 'reportOpen', undefined]);
});

// Three entries raise the number to 3, so `opened(2)` is ignored.
it('plays an unfinished opening again, and a finished one never', () => {
  expect(
    play(show, restartOpen, foreground, opened(2), opened(3), restartOpen, foreground),
  ).toEqual({
    phase: 'open',
    opening: 3,
    actions: [
      'enterFromBelow',
      'enterFromBelow',
      'enterFromBelow',
      undefined,
      'reportOpen',
      undefined,
      undefined,
    ],
  });
});

it('has nothing to close before it was opened', () => {
  expect(play(close, { type: 'closeAtOnce' }, closed(0), foreground).actions).toEqual([
    undefined,
    undefined,
    undefined,
    undefined,
  ]);
});
