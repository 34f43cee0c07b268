/*
 * Joins the draft, the suggestions, voice messages and dictation into one set of values and
 * handlers for the bar. The mode, the text and whatever is being captured decide the face of the
 * action button, and that face decides what a press does. Suggestions live either in the panel or
 * in the message list, and the bulb is wired to whichever is in use. Most ways of moving on, such
 * as sending, typing or focusing an open field, also ask the panel to close.
 */
import { fieldHabits } from '@/components/fields/fieldHabits';
import { useAndroidSpeechToText } from '@/components/fields/useAndroidSpeechToText';
import { useLatest } from '@/components/lifecycle/useLatest';
import { chatLogger } from '@/platform/diagnostics/logger';
import { useDraftText } from '../exchange/draft';
import { type ActionFace, actionLookOf, type BarConditions, bulbLookOf } from './barRules';
import type { ChatInputProps } from './chatInputProps';
import { isReady, isShut } from './composerMode';
import { useBulbCoachmark } from './smartReplies/useBulbCoachmark';
import { useInlineReplies } from './smartReplies/useInlineReplies';
import { useSuggestionsPanel } from './smartReplies/useSuggestionsPanel';
import { useVoiceMessage } from './voice/useVoiceMessage';

/** What the bar shows, and what each of its controls does. */
export function useChatInput(props: ChatInputProps) {
  const { inputRef, mode, replies, onInputChange, onSend, onSendVoiceMessage } = props;
  const { autoReplyEnabled, sttEnabled } = props.chatFlags;
  const text = useDraftText(props.draft);
  const panel = useSuggestionsPanel(replies, autoReplyEnabled);
  const inline = useInlineReplies(replies);
  const coachmark = useBulbCoachmark({
    mayShow: autoReplyEnabled && replies.areOffered && isReady(mode) && !inline.areShown,
    expectsCards: replies.areInline,
  });

  // Kept in a ref so that `isStartBlocked` answers for the mode at the time it is called, not for
  // the render in which a recorder was handed it.
  const isReadyRef = useLatest(isReady(mode));
  const isStartBlocked = () => !isReadyRef.current;
  const voice = useVoiceMessage({
    isStartBlocked,
    onSend(filePath, duration) {
      panel.close();
      onSendVoiceMessage(filePath, duration);
    },
  });
  // Enabled exactly when `sttEnabled` is off, matching the choice of microphone handler below.
  // Change one and the other has to follow.
  const dictation = useAndroidSpeechToText({
    enabled: !sttEnabled,
    inputRef,
    onInputChange,
    isStartBlocked,
  });

  // Text is trimmed for this test, so a draft of three spaces counts as empty.
  const action = actionLookOf({
    mode,
    hasText: text.trim() !== '',
    capture: captureOf(voice.motion.showRecordingUI, dictation),
  });
  const { face, takesPresses } = action;

  // The Record type demands a handler for each face, so a new face will not compile without one.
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
    panel.close();
    actions[face]();
  };
  // As after a sending, but the field has to come back first.
  const onDeleteRecording = async () => {
    // Read before the await, while the press that led here is still the latest one.
    const isKeyPress = fieldHabits.isKeyPress();
    await voice.handleCancelRecording();
    if (isKeyPress) inputRef.current?.focus();
  };
  // The key does nothing under any other face, so with an empty field it cannot start the
  // microphone.
  const onSendKey = () => {
    if (face === 'send' && takesPresses) onActionPress();
  };
  const onEdit = (typed: string) => {
    panel.close();
    onInputChange(typed);
  };
  // A browser lets a read-only field take the focus, which must not put the only choices away.
  const onFocus = () => {
    if (!isShut(mode)) panel.close();
  };
  const onRowTouch = () => {
    coachmark.dismiss();
    voice.hideHint();
  };

  // At most one side applies to the bulb's press, but either one marks it as expanded.
  const hasSuggestions = panel.isOpen || inline.areShown;
  return {
    text,
    panel,
    voice,
    action,
    bulb: {
      ...bulbLookOf(mode, hasSuggestions),
      isExpanded: hasSuggestions,
      onPress: replies.areInline ? inline.toggle : panel.toggle,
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

/**
 * The order matters: a voice recording wins over dictation, and dictation that is both recording
 * and processing counts as `dictating`, not as still starting.
 */
function captureOf(
  showRecordingUI: boolean,
  dictation: { isRecording: boolean; isProcessing: boolean },
): BarConditions['capture'] {
  if (showRecordingUI) return 'recording';
  if (dictation.isRecording) return 'dictating';
  return dictation.isProcessing ? 'dictationStarting' : 'none';
}
