/*
 * Turns the state of the input bar into what its controls show, as pure functions without React.
 * The mode, the presence of text and the current capture go in; faces, test IDs, opacities and
 * press permission come out. ActionButton's props are built on the derived type, so a field added
 * to a look reaches the component by type.
 */
import { type BarMode, isReady } from './composerMode';

export const DEFAULT_CHAT_PLACEHOLDER = 'Message...';
const DISABLED_PLACEHOLDER = 'Before typing, watch video ...';
const DIMMED = 0.6;

export interface BarConditions {
  mode: BarMode;
  hasText: boolean;
  capture: 'none' | 'recording' | 'dictationStarting' | 'dictating';
}

export type ActionFace = 'microphone' | 'send' | 'voiceSend' | 'stop';

export type ActionLook = ReturnType<typeof actionLookOf>;

/** What the button beside the field shows, and whether it takes a press. */
export function actionLookOf(bar: BarConditions) {
  const { mode, hasText, capture } = bar;
  const isBlocked = isActionBlocked(bar);
  // Waiting is a passing state that dims the icon alone. Where the button is blocked as well, the
  // blocked look wins, so the two dimmings never multiply.
  const isWaiting = mode.name === 'picking' || capture === 'dictationStarting';
  const textTestID = hasText ? 'chat_send_button' : 'chat_voice_record';

  return {
    face: faceOf(bar),
    testID: capture === 'recording' ? 'voice_send_button' : textTestID,
    isBlocked,
    takesPresses: !isBlocked && !isWaiting,
    circleOpacity: isBlocked ? DIMMED : 1,
    iconOpacity: isWaiting && !isBlocked ? DIMMED : 1,
  };
}

export type BulbLook = ReturnType<typeof bulbLookOf>;

/** `hasSuggestions`: the panel is open, or suggestions stand in the list. */
export function bulbLookOf(mode: BarMode, hasSuggestions: boolean) {
  const takesPresses = isReady(mode);
  // Picking greys the bulb but leaves it open to presses when the mode is ready, so greyed does
  // not imply disabled.
  const isGreyed = !takesPresses || mode.name === 'picking';
  return { takesPresses, isGreyed, glows: hasSuggestions && !isGreyed };
}

export function placeholderOf(given: string | undefined, isShut: boolean): string {
  // An empty given text falls through to a default as well, which ?? would not do.
  return given || (isShut ? DISABLED_PLACEHOLDER : DEFAULT_CHAT_PLACEHOLDER);
}

function faceOf({ capture, hasText }: BarConditions): ActionFace {
  // Capture is looked at before text: dictation puts text in the field while it runs, and the
  // button must still offer to stop it.
  if (capture === 'recording') return 'voiceSend';
  if (capture === 'dictating') return 'stop';
  return hasText ? 'send' : 'microphone';
}

function isActionBlocked({ mode, hasText, capture }: BarConditions): boolean {
  // The order decides. Closed blocks everything, a running capture can then always be finished,
  // and only after that do regenerating or an answer under way block. With an answer coming, text
  // 'hi' leaves the button free, while an empty field blocks it.
  if (mode.name === 'closed') return true;
  const isCapturing = capture === 'recording' || capture === 'dictating';
  if (isCapturing) return false;
  return mode.name === 'regenerating' || (mode.isAnswering && !hasText);
}
