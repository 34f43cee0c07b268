/*
 * Runs sequences of input, scroll, lift and quiet events through `nextScrollPhase` and checks
 * which phone-style scroll reports come out. Each sequence starts from a list at rest at offset
 * 100, and its reports are joined into one short string, so names, order, offsets and velocities
 * are compared together.
 */
import { nextScrollPhase, restingAt, type ScrollPhaseEvent } from './scrollPhases';

const finger: ScrollPhaseEvent = { type: 'input', input: 'pointer' };
const wheel: ScrollPhaseEvent = { type: 'input', input: 'burst' };
const scrollEnd: ScrollPhaseEvent = { type: 'scrollEnd' };
const quiet: ScrollPhaseEvent = { type: 'quiet' };
/**
 * Without a time a scroll counts as made at 0, which matters only where a later lift asks for the
 * speed.
 */
const to = (offset: number, at = 0): ScrollPhaseEvent => ({ type: 'scroll', offset, at });
const lift = (at: number): ScrollPhaseEvent => ({ type: 'lift', at });
const fling = [finger, to(110, 0), to(150, 20), lift(20)];

const SHORT = {
  onScrollBeginDrag: 'drag',
  onScrollEndDrag: 'lift',
  onMomentumScrollBegin: 'glide',
  onMomentumScrollEnd: 'rest',
};

/**
 * Each event is applied to the state the previous one left, so order matters. A velocity of 0 is
 * left out of the text.
 */
function reportsOf(events: ScrollPhaseEvent[], snaps = false): string {
  let state = restingAt(100, snaps);
  return events
    .flatMap((event) => {
      const [next, reports] = nextScrollPhase(state, event);
      state = next;
      return reports;
    })
    .map(
      ({ name, offset, velocity }) => `${SHORT[name]} ${offset}${velocity ? `@${velocity}` : ''}`,
    )
    .join(', ');
}

// Movement without prior input reports nothing. In the rested finger's case the lift at 400 finds
// no movement within the last 100 ms, so its speed is 0 and no glide follows.
it.each<[string, ScrollPhaseEvent[], string]>([
  ['a scroll by the app', [to(300), scrollEnd, quiet], ''],
  ['input that moves nothing, then the app', [wheel, to(100), quiet, to(300)], ''],
  ['a drag after a scroll by the app', [to(300), finger, to(310)], 'drag 300'],
  [
    'a finger that rests before it lifts',
    [finger, to(110, 0), to(150, 20), quiet, scrollEnd, lift(400), to(0), scrollEnd],
    'drag 100, lift 150',
  ],
  ['a fling', [...fling, to(400), scrollEnd, quiet], 'drag 100, lift 150@2, glide 150@2, rest 400'],
  ['a fling against the end', [...fling, quiet], 'drag 100, lift 150@2, glide 150@2, rest 150'],
  [
    'a fling that is caught',
    [...fling, to(200), finger, to(190)],
    'drag 100, lift 150@2, glide 150@2, rest 200, drag 200',
  ],
  ['a flick that moves after its lift', [finger, lift(0), to(130), quiet], 'drag 100, lift 130'],
  [
    'notches of a wheel',
    [wheel, to(200), scrollEnd, wheel, to(300), scrollEnd, quiet],
    'drag 100, lift 300',
  ],
])('%s', (_, events, expected) => {
  expect(reportsOf(events)).toBe(expected);
});

// At speed 0 a snapping list still glides, so the lift is followed by a glide and a rest.
it('ends every drag of a snapping list with a rest at its snap point', () => {
  expect(reportsOf([finger, to(130), lift(500), to(100), scrollEnd], true)).toBe(
    'drag 100, lift 130, glide 130, rest 100',
  );
  // No scroll end arrives here: the one quiet event ends both the drag and the glide.
  expect(reportsOf([wheel, to(200), quiet], true)).toBe('drag 100, lift 200, glide 200, rest 200');
});
