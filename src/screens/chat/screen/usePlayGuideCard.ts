/*
 * Decides whether the play guide card shows, from two local flags and the messages, and hands out
 * the callbacks that change those flags.
 */
import { useState } from 'react';
import type { ChatMessage } from '@/services/chat/chatMessage';
import type { ChatFlags } from '../messages/chatFlags';
import { hasPlayGuideCard, isIntroRevealing } from '../reader/opening';

/** The card shows from the end of the opening until the user's first turn. */
export function usePlayGuideCard(chatFlags: ChatFlags, messages: readonly ChatMessage[]) {
  const [isHidden, setIsHidden] = useState(false);
  const [isAllRevealed, setIsAllRevealed] = useState(false);

  const hide = () => setIsHidden(true);
  const onAllRevealed = () => setIsAllRevealed(true);
  const reset = () => {
    setIsHidden(false);
    setIsAllRevealed(false);
  };

  // An opening that is not being revealed counts as told at once; otherwise onAllRevealed has to
  // be called first.
  const isOpeningTold = isAllRevealed || !isIntroRevealing(messages);
  // Read from the rows, so a chat that loads with a user's line in it starts without the card.
  const hasBegun = messages.some((row) => row.isUser);
  const isShown = hasPlayGuideCard(chatFlags) && !isHidden && !hasBegun && isOpeningTold;
  return { isShown, isOpeningTold, hide, onAllRevealed, reset };
}
