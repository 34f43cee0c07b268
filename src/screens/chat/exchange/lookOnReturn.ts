import type { ChatRegenerate } from '@/screens/chat/actions/ChatRegenerate';
import type { ChatContext } from '@/screens/chat/ChatContext';

/** Calls back when the chat is uncovered and may have missed something meanwhile. */
export function lookOnReturn(chat: ChatContext, regenerate: ChatRegenerate, look: () => void) {
  let isReturn = false;
  let isStale = false;
  chat.whileFocused(() => {
    if (isReturn && (isStale || chat.messages[0]?.isUser)) look();
    isReturn = true;
    isStale = false;
    return undefined;
  });
  chat.whileOpen(() =>
    regenerate.store.subscribe(({ isRegenerating }) => {
      // Covering the chat gives a regeneration up, and the server goes on with it.
      if (!isRegenerating && !chat.isFocused) isStale = true;
    }),
  );
}
