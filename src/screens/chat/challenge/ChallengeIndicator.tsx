/*
 * Picks at most one of two indicators from the challenge's state and the phase of its intro.
 */
import type { MessageScreenModel } from '../screen/useMessageScreen';
import { ChallengeStartedPill } from './ChallengeStartedPill';
import { PointsProgressStrip } from './PointsProgressStrip';

/** Under a challenge's header: the pill while its opening plays, and then the score. */
export function ChallengeIndicator({ screen }: { screen: MessageScreenModel }) {
  const { isActive, score, maxScore } = screen.chat.challenge;
  const { phase } = screen.challengeIntro;

  // Comes first, because an inactive challenge must show nothing whatever the phase says.
  if (!isActive || phase === 'loading') return null;
  if (phase === 'pending' || phase === 'pill') return <ChallengeStartedPill />;
  // Only 'revealed' animates the strip in; in other phases that get here it simply stands there.
  return (
    <PointsProgressStrip
      currentPoints={score}
      totalPoints={maxScore}
      previousPoints={screen.challenge.previousPoints}
      animateIn={phase === 'revealed'}
    />
  );
}
