import type { RefObject } from 'react';
import type { TextInput } from 'react-native';
import { fieldHabits } from '@/components/fields/fieldHabits';
import { useAndroidSpeechToText } from '@/components/fields/useAndroidSpeechToText';
import { useLatest } from '@/components/lifecycle/useLatest';
import { chatLogger } from '@/platform/diagnostics/logger';
import { type ActionFace, actionLookOf, type BarConditions, bulbLookOf } from './barRules';
import type { ChatInputProps } from './chatInputProps';
import { useBulbCoachmark } from './smartReplies/useBulbCoachmark';
import { useSuggestionsPanel } from './smartReplies/useSuggestionsPanel';
import { useVoiceMessage } from './voice/useVoiceMessage';

/** What the bar shows, and what each of its controls does. */
export function useChatInput(props: ChatInputProps, inputRef: RefObject<TextInput | null>) {
  const { onInputChange, onSend, onSendVoiceMessage, sttEnabled, disabled } = props;
  const panel = useSuggestionsPanel(props);
  const closePanel = () => {
    if (!props.isSmartReplyMode) panel.close();
  };
  const coachmark = useBulbCoachmark({
    mayShow:
      props.autoReplyEnabled &&
      props.hasUsefulBulb &&
      !disabled &&
      !props.isReplyGenerationBlocked &&
      !props.forceBulbGlow,
    expectsCards: props.isInlineSuggestionsLayout,
  });

  const isReplyPendingRef = useLatest(props.isReplyGenerationBlocked);
  const isStartBlocked = () => isReplyPendingRef.current;
  const voice = useVoiceMessage({
    isStartBlocked,
    onSend(filePath, duration) {
      closePanel();
      onSendVoiceMessage(filePath, duration);
    },
  });
  const dictation = useAndroidSpeechToText({
    enabled: !sttEnabled,
    inputRef,
    onInputChange,
    isStartBlocked,
  });

  const conditions: BarConditions = {
    hasText: props.input.trim() !== '',
    disabled,
    mustPick: props.mustPick,
    isReplyGenerationBlocked: props.isReplyGenerationBlocked,
    allowActiveVoiceActionWhenDisabled: props.allowActiveVoiceActionWhenDisabled,
    capture: captureOf(voice.motion.showRecordingUI, dictation),
  };
  const action = actionLookOf(conditions);
  const { face, takesPresses } = action;

  const actions: Record<ActionFace, () => void> = {
    microphone: sttEnabled ? voice.handleMicPress : dictation.handleMicPress,
    voiceSend: voice.handleSendVoiceRecording,
    stop: dictation.handleStopRecording,
    send() {
      chatLogger.log('Send button pressed');
      onSend();
    },
  };
  const onActionPress = () => {
    closePanel();
    actions[face]();
  };
  // As after a sending, but the field has to come back first.
  const onDeleteRecording = async () => {
    const isKeyPress = fieldHabits.isKeyPress();
    await voice.handleCancelRecording();
    if (isKeyPress) inputRef.current?.focus();
  };
  const onSendKey = () => {
    if (face === 'send' && takesPresses) onActionPress();
  };
  const onEdit = (text: string) => {
    closePanel();
    onInputChange(text);
  };
  // A browser lets a read-only field take the focus, which must not put the only choices away.
  const onFocus = () => {
    if (!disabled) closePanel();
  };
  const onRowTouch = () => {
    coachmark.dismiss();
    voice.hideHint();
  };

  const hasSuggestions = panel.isOpen || props.forceBulbGlow;
  return {
    panel,
    voice,
    action,
    bulb: {
      ...bulbLookOf(conditions, hasSuggestions),
      isExpanded: hasSuggestions,
      onPress: props.onBulbPressOverride ?? panel.toggle,
    },
    showsCoachmark: coachmark.isShown,
    onActionPress,
    onDeleteRecording,
    onSendKey,
    onEdit,
    onFocus,
    onRowTouch,
  };
}

function captureOf(
  showRecordingUI: boolean,
  dictation: { isRecording: boolean; isProcessing: boolean },
): BarConditions['capture'] {
  if (showRecordingUI) return 'recording';
  if (dictation.isRecording) return 'dictating';
  return dictation.isProcessing ? 'dictationStarting' : 'none';
}
