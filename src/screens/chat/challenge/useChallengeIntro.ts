import { useState } from 'react';
import {
  type ChallengeIntroInputs,
  initialIntro,
  introAfterChange,
  introAfterReveal,
  introAfterTypingStart,
} from './challengeIntro';

/** Holds the points back until the first line of a challenge's animated opening has appeared. */
export function useChallengeIntro(inputs: ChallengeIntroInputs) {
  const [held, setIntro] = useState(() => initialIntro(inputs));
  const intro = introAfterChange(held, inputs);
  if (intro !== held) setIntro(intro);

  const onFirstTypingStart = () => setIntro(introAfterTypingStart);
  const onFirstBotRevealed = () => setIntro(introAfterReveal);
  return { phase: intro.phase, onFirstTypingStart, onFirstBotRevealed };
}
