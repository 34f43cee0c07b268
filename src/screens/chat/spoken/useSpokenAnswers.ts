import { useEffect, useRef } from 'react';
import { useIsScreenShown } from '@/components/dialogs/useLayer';
import { spokenTextOf } from '@/components/messages/spokenText';
import { announce } from '@/platform/feedback/announce';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { answersSince } from './answersSince';

/** Has a screen reader say each answer as it comes. What is there at first is history. */
export function useSpokenAnswers(messages: readonly ChatMessage[]): void {
  const isShown = useIsScreenShown();
  const heard = useRef(messages);

  useEffect(() => {
    const answers = answersSince(heard.current, messages);
    heard.current = messages;
    if (isShown) for (const answer of answers) announce(spokenTextOf(answer));
  }, [messages, isShown]);
}
