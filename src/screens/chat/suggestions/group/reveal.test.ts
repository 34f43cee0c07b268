/*
 * Plays events through the pure `stepReveal` and compares, step by step, how many slots remain
 * drawn and which actions are asked for. No component, timer or animation is involved; the end of
 * a fade is an event like the others.
 */
import { initialReveal, type RevealEvent, type RevealInputs, stepReveal } from './reveal';

const THREE = [null, null, null];
const change = (inputs: Partial<RevealInputs>): RevealEvent => ({
  type: 'changed',
  items: [],
  isInstant: false,
  isDeferred: false,
  isNativeExit: false,
  ...inputs,
});
const emptied = change({});
const back = change({ items: THREE });
/**
 * The number tells which fade has ended. One that has been overtaken is expected to change
 * nothing: in the second case `faded(1)` comes too late twice, and `faded(3)` removes the group.
 */
const faded = (generation: number): RevealEvent => ({ type: 'faded', generation });

/** For each event: how many slots are drawn after it, and what is done. */
function play(events: RevealEvent[]): string[] {
  let state = initialReveal(THREE);
  return events.map((event) => {
    const [next, ...actions] = stepReveal(state, event);
    state = next;
    // The count comes first, then the values of each action's fields.
    return [next.shown.length, ...actions.flatMap(Object.values)].join(' ');
  });
}

// The 210 is what `exitDurationOf` gives for three slots: 150 + 2 × 30.
test.each<[string, RevealEvent[], string[]]>([
  [
    'fades out once, and is then removed',
    [emptied, emptied, faded(1), faded(1), emptied],
    ['3 announceExit fadeOut 210', '3', '0 announceRemoval', '0', '0'],
  ],
  [
    'that returns during its fade is not removed by it, even while it fades again',
    [emptied, back, faded(1), emptied, faded(1), faded(3)],
    [
      '3 announceExit fadeOut 210',
      '3 fadeIn cancelExit',
      '3',
      '3 announceExit fadeOut 210',
      '3',
      '0 announceRemoval',
    ],
  ],
  [
    'goes at once after a plain pick',
    [change({ isInstant: true }), back],
    ['0', '3 fadeIn cancelExit'],
  ],
  [
    'is held for the host before it fades',
    [
      change({ isNativeExit: true }),
      change({ isNativeExit: true, isDeferred: true }),
      change({ isNativeExit: true }),
    ],
    ['3 announceExit', '3', '3 announceExit fadeOut 210'],
  ],
  [
    'that goes away in its exit calls the exit off',
    [emptied, { type: 'gone' }, faded(1)],
    ['3 announceExit fadeOut 210', '3 cancelExit', '3'],
  ],
])('a group %s', (_name, events, steps) => {
  expect(play(events)).toEqual(steps);
});
