import { actionLookOf, type BarConditions, bulbLookOf } from './barRules';

const IDLE: BarConditions = {
  hasText: false,
  disabled: false,
  mustPick: false,
  isReplyGenerationBlocked: false,
  allowActiveVoiceActionWhenDisabled: false,
  capture: 'none',
};
const REGENERATING = {
  disabled: true,
  isReplyGenerationBlocked: true,
  allowActiveVoiceActionWhenDisabled: true,
};

const FREE = { takesPresses: true, circleOpacity: 1, iconOpacity: 1 };
const BLOCKED = { takesPresses: false, circleOpacity: 0.6, iconOpacity: 1 };
const WAITING = { takesPresses: false, circleOpacity: 1, iconOpacity: 0.6 };

test.each<[Partial<BarConditions>, string, object]>([
  [{}, 'microphone', FREE],
  [{ disabled: true, hasText: true }, 'send', BLOCKED],
  [{ disabled: true, capture: 'recording' }, 'voiceSend', BLOCKED],
  [{ disabled: true, mustPick: true }, 'microphone', BLOCKED],
  [{ mustPick: true }, 'microphone', WAITING],
  [{ isReplyGenerationBlocked: true }, 'microphone', BLOCKED],
  [{ isReplyGenerationBlocked: true, hasText: true }, 'send', FREE],
  [{ capture: 'dictationStarting' }, 'microphone', WAITING],
  [{ ...REGENERATING, hasText: true }, 'send', BLOCKED],
  [{ ...REGENERATING, capture: 'recording', hasText: true }, 'voiceSend', FREE],
  [{ ...REGENERATING, capture: 'dictating', hasText: true }, 'stop', FREE],
])('the action button under %j is "%s"', (conditions, face, look) => {
  expect(actionLookOf({ ...IDLE, ...conditions })).toMatchObject({ face, ...look });
});

test.each<[Partial<BarConditions>, boolean, boolean]>([
  [{}, true, true],
  [{ mustPick: true }, true, false],
  [{ disabled: true }, false, false],
  [{ isReplyGenerationBlocked: true }, false, false],
])('the bulb under %j takes presses: %s, may glow: %s', (conditions, takesPresses, glows) => {
  const look = bulbLookOf({ ...IDLE, ...conditions }, true);
  expect(look).toEqual({ takesPresses, glows, isGreyed: !glows });
});
