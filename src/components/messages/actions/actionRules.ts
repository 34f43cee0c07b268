/*
 * Works out a message's button flags from its own fields and the regeneration and speech state of
 * the chat.
 */
import type { ChatMessage } from '@/services/chat/chatMessage';
import type { MessageActions } from '../messageProps';

/** Which buttons stand under a message, and which of them are at work. */
export function actionStatesOf(
  message: ChatMessage,
  { isRegenerating = false, regeneratingIds, synthesizingReadAloudId }: MessageActions,
) {
  const { id, fromBot } = message;
  // Ids in the set count only while the flag is on.
  const isReplaced = isRegenerating && Boolean(regeneratingIds?.has(id));
  const isSynthesizing = synthesizingReadAloudId === id;
  // Speech that exists or is being made stays on view while another message is replaced; a mere
  // offer to make it goes away during any regeneration.
  const hasSpeech = Boolean(message.readAloudUrl) || isSynthesizing;
  const offersSpeech = Boolean(message.showReadAloudButton) && !isRegenerating;

  return {
    isReplaced,
    isSynthesizing,
    showsReadAloud: fromBot && (hasSpeech ? !isReplaced : offersSpeech),
    showsContinue: Boolean(message.showPlayButton) && !isRegenerating,
    showsRegenerate:
      fromBot && Boolean(message.showRegenerateButton) && (!isRegenerating || isReplaced),
  };
}
