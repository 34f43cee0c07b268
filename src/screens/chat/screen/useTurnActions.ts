import type { useChatScrolling } from '../scroll/useChatScrolling';
import type { ChatModel } from '../useChat';

/** The conversation's actions that start a turn, each with what the screen does first. */
export function useTurnActions(
  chat: ChatModel,
  { following, disarmChip }: ReturnType<typeof useChatScrolling>,
  hidePlayGuide: () => void,
) {
  // The compiler passes over a hook that calls no other, and new actions would redraw every row.
  'use memo';
  const { beforeSend, beforeContinue, beforeRegenerate } = following;
  const { stopReadAloud } = chat.readAloud;
  const { onSend, onSuggestionSelect } = chat.input;
  const { send: sendVoice } = chat.voice;
  const { handlePlayButtonPress: continueStory } = chat.socket;
  const { onRegeneratePress: regenerate } = chat.regenerate;

  const startTurn = () => {
    stopReadAloud();
    hidePlayGuide();
  };
  const startUserTurn = (isChoice?: boolean) => {
    startTurn();
    disarmChip();
    beforeSend(isChoice);
  };

  const handleSend = (text?: string) => {
    startUserTurn();
    onSend(text);
  };
  const handleSendVoiceMessage: typeof sendVoice = (path, duration) => {
    startUserTurn();
    return sendVoice(path, duration);
  };
  const handleSuggestionSelect = (suggestion: string) => {
    startUserTurn();
    onSuggestionSelect(suggestion);
  };
  const handleChoice = (choice: string) => {
    startUserTurn(true);
    onSuggestionSelect(choice);
  };
  const handlePlayButtonPress = () => {
    startTurn();
    beforeContinue();
    continueStory();
  };
  const onRegeneratePress = () => {
    startTurn();
    beforeRegenerate();
    regenerate();
  };

  return {
    handleSend,
    handleSendVoiceMessage,
    handleSuggestionSelect,
    handleChoice,
    handlePlayButtonPress,
    onRegeneratePress,
  };
}
