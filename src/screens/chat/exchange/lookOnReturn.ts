import { appState } from '@/platform/lifecycle/appState';
import type { ChatContext } from '@/screens/chat/ChatContext';

/** Calls back when the user sees the chat again, and may have written in it elsewhere meanwhile. */
export function lookOnReturn(chat: ChatContext, look: () => void): void {
  let isReturn = false;
  chat.whileFocused(() => {
    if (isReturn) look();
    isReturn = true;
    return appState.subscribe((state) => {
      if (state === 'active') look();
    });
  });
}
