/*
 * Checks the motion machine as a pure reducer: each case replays a list of events from a banner at
 * rest and compares the phase, the copy on show and the landing flag. The scroll action that a
 * step may return is dropped here.
 */
import type { StreakBannerVariant } from '../offer/variants';
import { HIDDEN, type MotionEvent, nextMotion } from './motionMachine';

/**
 * By default the banner is focused and in plain sight; `facts` overrides that for a single
 * request.
 */
const ask = (variant: StreakBannerVariant, facts = {}): MotionEvent => ({
  type: 'asked',
  variant,
  focused: true,
  isPushing: true,
  isOutOfSight: false,
  ...facts,
});
const TUCKED = { isPushing: false, isOutOfSight: true };
const AWAY = { focused: false };
const RETRACTED: MotionEvent = { type: 'retracted' };

const after = (events: MotionEvent[], from = HIDDEN) =>
  events.reduce((state, event) => nextMotion(state, event)[0], from);
/**
 * Entered, arrived and past its hold: shown, landed and no longer landing, with the `nudge` copy.
 */
const ANCHORED = after([ask('nudge'), { type: 'arrived' }, { type: 'holdEnded' }]);

// The columns are name, events, phase, displayed variant and `isLanding`. In the second case
// `claim` starts a swap, `broken` only replaces the copy that is due, and `retracted` brings in
// `broken` with a new landing.
test.each<[string, MotionEvent[], string, string, boolean]>([
  ['new copy in sight', [ask('claim')], 'swapping', 'nudge', false],
  ['the end of a swap', [ask('claim'), ask('broken'), RETRACTED], 'shown', 'broken', true],
  ['new copy out of sight', [ask('claim', TUCKED)], 'shown', 'claim', false],
  ['new copy without the focus', [ask('claim', AWAY)], 'shown', 'nudge', false],
  ['the focus after that', [ask('claim', AWAY), ask('claim')], 'swapping', 'nudge', false],
  [
    'a swap that ends without the focus',
    [ask('claim'), ask('claim', AWAY), RETRACTED],
    'waitingForFocus',
    'claim',
    false,
  ],
  [
    'the focus after that swap',
    [ask('claim'), ask('claim', AWAY), RETRACTED, ask('claim', TUCKED)],
    'shown',
    'claim',
    true,
  ],
  ['an exit in sight', [ask('none')], 'exiting', 'nudge', false],
  ['an exit out of sight', [ask('none', TUCKED)], 'hidden', 'nudge', false],
  ['an exit during a swap', [ask('claim'), ask('none'), RETRACTED], 'hidden', 'nudge', false],
  ['a return during an exit', [ask('none'), ask('nudge'), RETRACTED], 'shown', 'nudge', true],
  ['other copy during an exit', [ask('none'), ask('claim')], 'swapping', 'nudge', false],
])('%s', (_name, events, phase, displayedVariant, isLanding) => {
  expect(after(events, ANCHORED)).toMatchObject({ phase, displayedVariant, isLanding });
});
