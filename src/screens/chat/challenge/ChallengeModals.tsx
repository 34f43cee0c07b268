/*
 * Renders the win, fail and give-up dialogs of a challenge and decides when each is visible. The
 * figures and the win and fail flags come from the chat's challenge state, while the buttons and
 * the give-up question come from the screen's controls. Each dialog also depends on the screen
 * being focused, so none shows over another screen.
 */
import { useIsFocused } from '@react-navigation/native';
import type { MessageScreenModel } from '../screen/useMessageScreen';
import { shouldPresentChallengeModal } from './challengeIntro';
import { FailChallengeModal } from './FailChallengeModal';
import { GiveUpConfirmationModal } from './GiveUpConfirmationModal';
import { WinChallengeModal } from './WinChallengeModal';

/** The three dialogs that end a challenge. */
export function ChallengeModals({ screen }: { screen: MessageScreenModel }) {
  // Renamed because the screen has a challenge of its own, the controls below.
  const { bot, challenge: state } = screen.chat;
  const { challenge: controls } = screen;
  const isFocused = useIsFocused();

  // The messages left stop at zero: with a threshold of 10 and 12 messages the dialog says 0, not
  // -2. After giving up, the fail dialog cannot be dismissed.
  return (
    <>
      <WinChallengeModal
        visible={shouldPresentChallengeModal(isFocused, state.shouldShowWin)}
        onDismiss={state.dismissWin}
        onGoHome={controls.onGoHome}
        onPlayAgain={controls.onPlayAgain}
        points={state.score}
        characterName={bot.name || 'Character'}
      />
      <FailChallengeModal
        visible={shouldPresentChallengeModal(isFocused, state.shouldShowFail)}
        onDismiss={state.dismissFail}
        onGoHome={controls.onGoHome}
        onPlayAgain={controls.onPlayAgain}
        scoredPoints={state.score}
        totalPoints={state.maxScore}
        minScore={state.minScore}
        messagesLeft={Math.max(0, state.messageThreshold - state.messageCount)}
        isDismissable={state.challengeStatus !== 'given_up'}
      />
      <GiveUpConfirmationModal
        visible={isFocused && controls.showGiveUpConfirmation}
        onDismiss={controls.cancelGiveUp}
        onConfirm={controls.confirmGiveUp}
        messageCount={state.messageCount}
        score={state.score}
      />
    </>
  );
}
