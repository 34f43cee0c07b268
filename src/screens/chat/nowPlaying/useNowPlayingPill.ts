import { useEffect, useState } from 'react';
import { useAudioActions, usePlayingReadAloudId } from '@/services/audio/audioPlaybackStore';
import type { ChatMessage } from '@/services/chat/chatMessage';
import { useChatToastStore } from '../chatToastStore';
import { useVisibleMessagesStore } from '../list/visibleMessagesStore';
import { blockOf } from '../rows/rowRules';

/** The pill comes back when a jump has not brought the row into view by then. */
const JUMP_MS = 2000;

export type PillDirection = 'up' | 'down';

/** Whether a message is being read aloud out of sight, and the way to it. */
export function useNowPlayingPill(
  messages: readonly ChatMessage[],
  showRow: (index: number) => void,
) {
  const { stop } = useAudioActions();
  const playingId = usePlayingReadAloudId();
  const index = playingId ? messages.findIndex((row) => rowRendersMessage(row, playingId)) : -1;
  const rowId = messages[index]?.id ?? null;

  const place = useVisibleMessagesStore(({ ids, minIndex }) => {
    if (rowId === null || minIndex < 0) return 'unknown';
    if (ids.has(rowId)) return 'inView';
    return index < minIndex ? 'down' : 'up';
  });
  const hasToast = useChatToastStore((state) => state.current !== null);

  const [jump, setJump] = useState<{ rowId: string } | null>(null);
  if (jump && (playingId === null || place === 'inView')) setJump(null);
  useEffect(() => {
    if (!jump) return;
    const timer = setTimeout(() => setJump(null), JUMP_MS);
    return () => clearTimeout(timer);
  }, [jump]);

  // The arrow does not turn round while the pill leaves.
  const [direction, setDirection] = useState<PillDirection>('up');
  const isAway = place === 'up' || place === 'down';
  if (isAway && place !== direction) setDirection(place);

  const onJump = () => {
    if (rowId === null) return;
    setJump({ rowId });
    showRow(index);
  };
  const onStop = () => void stop();

  return { visible: isAway && !hasToast && jump?.rowId !== rowId, direction, onJump, onStop };
}

/** A block's head stands before its members, so a search finds it first. */
function rowRendersMessage(row: ChatMessage, messageId: string): boolean {
  return (blockOf(row) ?? [row]).some(({ id }) => id === messageId);
}
