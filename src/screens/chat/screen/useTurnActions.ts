/*
 * Puts the actions that start a turn through one sequence: reading aloud stops, the play guide
 * hides, the scrolling prepares, and then the action starts within goOnInField, which gets the
 * field's ref. The user's own turns also disarm the continue-reading chip, while continuing and
 * regenerating bring their own scroll preparation.
 */
import type { RefObject } from 'react';
import type { TextInput } from 'react-native';
import { goOnInField } from '../composer/goOnInField';
import type { useChatScrolling } from '../scroll/useChatScrolling';
import type { ChatModel } from '../useChat';

/** The conversation's actions that start a turn, each with what the screen does around it. */
export function useTurnActions(
  chat: ChatModel,
  { following, disarmChip }: ReturnType<typeof useChatScrolling>,
  hidePlayGuide: () => void,
  inputRef: RefObject<TextInput | null>,
) {
  // The compiler passes over a hook that calls no other, and new actions would redraw every row.
  'use memo';
  const { beforeSend, beforeContinue, beforeRegenerate } = following;
  const { stopReadAloud } = chat.readAloud;
  const { onSend, onRetry, onSuggestionSelect } = chat.input;
  const { send: sendVoice } = chat.voice;
  const { handlePlayButtonPress: continueStory } = chat.socket;
  const { onRegeneratePress: regenerate } = chat.regenerate;

  // The preparation has to come before the start, so that the scrolling is ready before the turn
  // changes the list.
  const startTurn = <T>(prepare: () => void, start: () => T) => {
    stopReadAloud();
    hidePlayGuide();
    prepare();
    return goOnInField(inputRef, start);
  };
  // startTurn calls it without an argument, so isChoice is undefined for ordinary turns and true
  // for a choice alone.
  const prepareUserTurn = (isChoice?: boolean) => {
    disarmChip();
    beforeSend(isChoice);
  };

  const handleSend = (text?: string) => startTurn(prepareUserTurn, () => onSend(text));
  const handleRetryLine = (id: string) => startTurn(prepareUserTurn, () => onRetry(id));
  const handleSendVoiceMessage: typeof sendVoice = (path, duration) =>
    startTurn(prepareUserTurn, () => sendVoice(path, duration));
  const handleSuggestionSelect = (suggestion: string) =>
    startTurn(prepareUserTurn, () => onSuggestionSelect(suggestion));
  // Sent just as a suggestion is; only the scrolling learns that it was a choice.
  const handleChoice = (choice: string) =>
    startTurn(
      () => prepareUserTurn(true),
      () => onSuggestionSelect(choice),
    );
  const handlePlayButtonPress = () => startTurn(beforeContinue, continueStory);
  const onRegeneratePress = () => startTurn(beforeRegenerate, regenerate);

  return {
    handleSend,
    handleRetryLine,
    handleSendVoiceMessage,
    handleSuggestionSelect,
    handleChoice,
    handlePlayButtonPress,
    onRegeneratePress,
  };
}
