import { useEffect, useRef } from 'react';
import { spokenTextOf } from '@/components/messages/spokenText';
import { announce } from '@/platform/feedback/announce';
import type { ChatMessage } from '@/services/chat/chatMessage';

/** Has a screen reader say a staged opening as it is revealed, and the narration between its turns. */
export function useSpokenOpening(
  isStaged: boolean,
  /** Oldest first. */
  rows: readonly ChatMessage[],
  newestTurn: ChatMessage | undefined,
): void {
  const heardCount = useRef(0);

  useEffect(() => {
    if (!isStaged || !newestTurn) return;
    const end = rows.indexOf(newestTurn) + 1;
    for (const row of rows.slice(heardCount.current, end)) announce(spokenTextOf(row));
    heardCount.current = Math.max(heardCount.current, end);
  }, [isStaged, rows, newestTurn]);
}
