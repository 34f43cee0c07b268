export const DEFAULT_CHAT_PLACEHOLDER = 'Message...';
const DISABLED_PLACEHOLDER = 'Before typing, watch video ...';
const DIMMED = 0.6;

export interface BarConditions {
  hasText: boolean;
  disabled: boolean;
  /** Nothing may be written before a suggestion is picked. */
  mustPick: boolean;
  isReplyGenerationBlocked: boolean;
  allowActiveVoiceActionWhenDisabled: boolean;
  capture: 'none' | 'recording' | 'dictationStarting' | 'dictating';
}

export type ActionFace = 'microphone' | 'send' | 'voiceSend' | 'stop';

export type ActionLook = ReturnType<typeof actionLookOf>;

/** What the button beside the field shows, and whether it takes a press. */
export function actionLookOf(bar: BarConditions) {
  const { hasText, capture } = bar;
  const isVoiceSessionActive = capture === 'recording' || capture === 'dictating';
  const isBlocked =
    isActionInputDisabled({ ...bar, isInputDisabled: bar.disabled, isVoiceSessionActive }) ||
    isIdleVoiceActionBlocked({ ...bar, isVoiceSessionActive });
  const isWaiting = bar.mustPick || capture === 'dictationStarting';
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
export function bulbLookOf(bar: BarConditions, hasSuggestions: boolean) {
  const takesPresses = !bar.disabled && !bar.isReplyGenerationBlocked;
  const isGreyed = !takesPresses || bar.mustPick;
  return { takesPresses, isGreyed, glows: hasSuggestions && !isGreyed };
}

export function placeholderOf(given: string | undefined, disabled: boolean): string {
  return given || (disabled ? DISABLED_PLACEHOLDER : DEFAULT_CHAT_PLACEHOLDER);
}

function faceOf({ capture, hasText }: BarConditions): ActionFace {
  if (capture === 'recording') return 'voiceSend';
  if (capture === 'dictating') return 'stop';
  return hasText ? 'send' : 'microphone';
}

function isIdleVoiceActionBlocked(bar: {
  hasText: boolean;
  isReplyGenerationBlocked: boolean;
  isVoiceSessionActive: boolean;
}): boolean {
  return bar.isReplyGenerationBlocked && !bar.hasText && !bar.isVoiceSessionActive;
}

function isActionInputDisabled(bar: {
  allowActiveVoiceActionWhenDisabled: boolean;
  isInputDisabled: boolean;
  isVoiceSessionActive: boolean;
}): boolean {
  return (
    bar.isInputDisabled && !(bar.allowActiveVoiceActionWhenDisabled && bar.isVoiceSessionActive)
  );
}
