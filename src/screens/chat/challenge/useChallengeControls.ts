import { useEffect, useRef, useState } from 'react';
import { trackEvent } from '@/services/analytics/analytics';
import { ANALYTICS_EVENTS } from '@/services/analytics/events';
import {
  type ChallengeProgressPayload,
  emitChallengeProgressUpdatedEvent,
} from '@/services/appEvents';
import type { ChatBot } from '@/services/chat/chatBot';
import type { ChatModel } from '../useChat';

interface ChallengeInputs {
  bot: ChatBot;
  challenge: ChatModel['challenge'];
  /** Clears the chat and loads it again. */
  clearChat: () => unknown;
  /** The chat begins anew. */
  onRestart: () => void;
  goHome: () => void;
}

/** What the user can do with a challenge: give up, play again, go home. */
export function useChallengeControls(inputs: ChallengeInputs) {
  const { bot, challenge, clearChat, onRestart, goHome } = inputs;
  const { isActive, score, maxScore, messageCount, messageThreshold } = challenge;
  const { handleGiveUp, dismissWin, dismissFail } = challenge;
  const [showGiveUpConfirmation, setShowGiveUpConfirmation] = useState(false);
  const { previousPoints, resetPoints } = usePreviousPoints(isActive, score);

  const confirmGiveUp = () => {
    setShowGiveUpConfirmation(false);
    handleGiveUp();
    announceProgress(bot, {
      challenge_status: 'failed',
      challenge_message_count: messageCount,
      current_score: score,
      max_score: maxScore,
    });
    trackEvent(ANALYTICS_EVENTS.CHALLENGE_GIVE_UP, { bot_id: bot.id, score, max_score: maxScore });
  };

  const onReplay = () => {
    onRestart();
    if (!isActive) return;
    resetPoints();
    announceProgress(bot, {
      challenge_status: 'active',
      challenge_message_count: 0,
      current_score: 0,
      max_score: bot.max_score ?? maxScore,
    });
  };

  const dismissEnding = () => {
    dismissWin();
    dismissFail();
  };

  return {
    previousPoints,
    /** Absent outside a challenge, and in one without a limit. */
    messagesLeft: isActive && messageThreshold > 0 ? messageThreshold - messageCount : undefined,
    showGiveUpConfirmation,
    requestGiveUp: () => setShowGiveUpConfirmation(true),
    cancelGiveUp: () => setShowGiveUpConfirmation(false),
    confirmGiveUp,
    /** For a chat of any kind that the menu has cleared. */
    onReplay,
    onPlayAgain() {
      dismissEnding();
      onReplay();
      void clearChat();
    },
    onGoHome() {
      dismissEnding();
      goHome();
    },
  };
}

/** The score before its latest change, by which the strip tells a loss from a gain. */
function usePreviousPoints(isActive: boolean, score: number) {
  const [previousPoints, setPreviousPoints] = useState(0);
  const lastScore = useRef(0);

  useEffect(() => {
    if (!isActive || score === lastScore.current) return;
    setPreviousPoints(lastScore.current);
    lastScore.current = score;
  }, [isActive, score]);

  const resetPoints = () => {
    setPreviousPoints(0);
    lastScore.current = 0;
  };
  return { previousPoints, resetPoints };
}

/** Tells the home screen's cards. */
function announceProgress(
  { id, slug, challenge_message_threshold }: ChatBot,
  progress: Omit<ChallengeProgressPayload, 'botId' | 'botSlug'>,
): void {
  if (!id || !slug) return;
  emitChallengeProgressUpdatedEvent({
    botId: id,
    botSlug: slug,
    challenge_message_threshold,
    ...progress,
  });
}
