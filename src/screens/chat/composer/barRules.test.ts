/*
 * Pins down the rules for the action button and the bulb as tables of mode, conditions and
 * expected look. The rules are pure functions, so nothing is rendered or mocked. Each row names
 * just the conditions that differ from an empty, idle bar.
 */
import { actionLookOf, type BarConditions, bulbLookOf } from './barRules';
import type { BarMode } from './composerMode';

const WRITING: BarMode = { name: 'writing', isAnswering: false };
const ANSWERING: BarMode = { name: 'writing', isAnswering: true };
const PICKING: BarMode = { name: 'picking', isAnswering: false };
const PICKED: BarMode = { name: 'picking', isAnswering: true };
const CLOSED: BarMode = { name: 'closed' };
const REGENERATING: BarMode = { name: 'regenerating' };

/**
 * The three looks are told apart by what is dimmed: nothing when free, the whole circle when
 * blocked, the icon alone when waiting. Blocked and waiting both refuse presses.
 */
const FREE = { takesPresses: true, circleOpacity: 1, iconOpacity: 1 };
const BLOCKED = { takesPresses: false, circleOpacity: 0.6, iconOpacity: 1 };
const WAITING = { takesPresses: false, circleOpacity: 1, iconOpacity: 0.6 };

// The pairs show which rule wins. Closed blocks even a recording, regenerating does not, and an
// answer under way blocks the microphone but not the sending of text.
test.each<[BarMode, Partial<BarConditions>, string, object]>([
  [WRITING, {}, 'microphone', FREE],
  [WRITING, { capture: 'dictationStarting' }, 'microphone', WAITING],
  [CLOSED, { hasText: true }, 'send', BLOCKED],
  [CLOSED, { capture: 'recording' }, 'voiceSend', BLOCKED],
  [PICKING, {}, 'microphone', WAITING],
  [PICKED, {}, 'microphone', BLOCKED],
  [ANSWERING, {}, 'microphone', BLOCKED],
  [ANSWERING, { hasText: true }, 'send', FREE],
  [REGENERATING, { hasText: true }, 'send', BLOCKED],
  [REGENERATING, { capture: 'recording', hasText: true }, 'voiceSend', FREE],
  [REGENERATING, { capture: 'dictating', hasText: true }, 'stop', FREE],
])('the action button in mode %j under %j is "%s"', (mode, conditions, face, look) => {
  const bar: BarConditions = { mode, hasText: false, capture: 'none', ...conditions };
  expect(actionLookOf(bar)).toMatchObject({ face, ...look });
});

test.each<[BarMode, boolean, boolean]>([
  [WRITING, true, true],
  [PICKING, true, false],
  [CLOSED, false, false],
  [ANSWERING, false, false],
])('the bulb in mode %j takes presses: %s, may glow: %s', (mode, takesPresses, glows) => {
  // Suggestions are passed as present in each row, which is why greyed is the exact opposite of
  // glowing here. Without suggestions a bulb could be neither.
  expect(bulbLookOf(mode, true)).toEqual({ takesPresses, glows, isGreyed: !glows });
});
