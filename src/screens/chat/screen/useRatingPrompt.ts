/*
 * Holds the rating sheet's state, which two sources can raise: a bot id in the chat list store,
 * through a delayed effect, and the server's event, through useEpisodeRatingEvent. Both set the
 * same flag, and the screen gets it masked by the bot's availability and the chat's rest. A sheet
 * raised while the user writes therefore waits and appears later.
 */
import { useEffect, useRef, useState } from 'react';
import { chatLogger } from '@/platform/diagnostics/logger';
import { keyboard } from '@/platform/input/keyboard';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import { useChatListStore } from '@/services/chat/chatListStore';
import { useEpisodeRatingEvent } from './useEpisodeRatingEvent';

/** Lets the keyboard start to leave. */
const PROMPT_DELAY_MS = 100;

/**
 * Raises the rating sheet: once at a milestone of messages, and whenever the server asks. It waits
 * until the chat is at rest.
 */
export function useRatingPrompt(
  botId: number | undefined,
  isBotAvailable: boolean,
  isAtRest: boolean,
) {
  const [isRaised, setShowRatingModal] = useState(false);
  const ratingEventNameRef = useRef('generic');
  const isConsumed = useRef(false);
  const clearRatingPrompt = useChatListStore((state) => state.clearRatingPrompt);
  // An id of 0 or undefined never matches, so a chat still loading takes no prompt.
  const isPrompted = useChatListStore(
    ({ ratingPromptBotId }) => isBotAvailable && Boolean(botId) && ratingPromptBotId === botId,
  );

  useEffect(() => {
    if (!isPrompted || !isAtRest || isConsumed.current) return;
    void dismissKeyboard();
    const timer = setTimeout(() => {
      // Set when the timer fires, not when it starts, so an attempt cancelled by new typing can be
      // made again.
      isConsumed.current = true;
      setShowRatingModal(true);
      trackEvent(ANALYTICS_EVENTS.RATING_POPUP_VIEWED, { bot_id: botId });
      clearRatingPrompt();
    }, PROMPT_DELAY_MS);
    // Writing, a new answer or another bot within the 100 ms calls the sheet off.
    return () => clearTimeout(timer);
  }, [isPrompted, isAtRest, botId, clearRatingPrompt]);

  useEpisodeRatingEvent({
    botId,
    setShowRatingModal,
    onEventName(eventName) {
      ratingEventNameRef.current = eventName;
    },
  });

  const showRatingModal = isRaised && isBotAvailable && isAtRest;
  return { showRatingModal, setShowRatingModal, ratingEventNameRef };
}

/**
 * The caller does not wait for this, so a failure has to be caught here; the sheet opens
 * regardless.
 */
async function dismissKeyboard(): Promise<void> {
  try {
    await keyboard.dismiss();
  } catch (error) {
    chatLogger.warn('keyboard dismiss before rating modal failed:', error);
  }
}
