/*
 * Decides what a chat shows as its challenge opens: an announcement first, or the points straight
 * away. The functions are pure steps over one `ChallengeIntro` value, which the caller keeps and
 * passes back. A fresh opening goes from "pending" to "pill" when typing starts and to "revealed"
 * on the reveal; an opening that is not animated goes to "skip".
 */
import type { ChatMessage } from '@/services/chat/chatMessage';
import type { ChallengeStatus } from './challengeRecord';

/** "pending" and "pill" show that a challenge has begun; "skip" and "revealed" show its points. */
export type ChallengeIntroPhase = 'loading' | 'skip' | 'pending' | 'pill' | 'revealed';

export interface ChallengeIntroInputs {
  isActive: boolean;
  challengeStatus: ChallengeStatus;
  isLoading: boolean;
  messages: readonly ChatMessage[];
}

export interface ChallengeIntro {
  phase: ChallengeIntroPhase;
  /** The opening has been looked at since the challenge last became active. */
  isResolved: boolean;
  wasRevealed: boolean;
  status: ChallengeStatus;
}

/**
 * A phase may be chosen already, but the intro stays unresolved until `introAfterChange` looks at
 * it.
 */
export function initialIntro(inputs: ChallengeIntroInputs): ChallengeIntro {
  const phase = resolveInitialPhase(inputs);
  return { phase, isResolved: false, wasRevealed: false, status: inputs.challengeStatus };
}

/** Gives the same intro when the inputs change nothing. */
export function introAfterChange(intro: ChallengeIntro, now: ChallengeIntroInputs): ChallengeIntro {
  const status = now.challengeStatus;
  if (status === intro.status) return resolved(intro, now);
  // When a challenge ends, only the status changes; the phase and the reveal are kept.
  if (status !== 'active') return resolved({ ...intro, status }, now);
  // Becoming active again starts over. After a replay with no messages yet, the phase stays
  // "loading" until the first one arrives.
  return resolved({ phase: 'loading', isResolved: false, wasRevealed: false, status }, now);
}

/**
 * Only an unrevealed "pending" moves on, so typing later in the chat cannot bring the pill back.
 */
export function introAfterTypingStart(intro: ChallengeIntro): ChallengeIntro {
  return intro.phase === 'pending' && !intro.wasRevealed ? { ...intro, phase: 'pill' } : intro;
}

export function introAfterReveal(intro: ChallengeIntro): ChallengeIntro {
  if (intro.wasRevealed) return intro;
  const isAnnouncing = intro.phase === 'pending' || intro.phase === 'pill';
  return { ...intro, wasRevealed: true, phase: isAnnouncing ? 'revealed' : intro.phase };
}

/** The modals of a challenge's end never show over another screen. */
export function shouldPresentChallengeModal(isFocused: boolean, shouldShow: boolean): boolean {
  return isFocused && shouldShow;
}

function resolved(intro: ChallengeIntro, inputs: ChallengeIntroInputs): ChallengeIntro {
  const awaitsOpening = inputs.challengeStatus === 'active' && inputs.messages.length === 0;
  // Returning the same object tells the caller that nothing changed.
  if (intro.isResolved || inputs.isLoading || !inputs.isActive || awaitsOpening) return intro;
  const phase = intro.phase === 'loading' ? resolveInitialPhase(inputs) : intro.phase;
  return { ...intro, isResolved: true, phase };
}

function resolveInitialPhase(inputs: ChallengeIntroInputs): ChallengeIntroPhase {
  if (inputs.isLoading) return 'loading';
  if (!inputs.isActive || inputs.challengeStatus !== 'active') return 'skip';
  // Only the first row that opens a block counts. With no such row the points show at once.
  return inputs.messages.find((row) => row.isFirstInBlock)?.shouldAnimate ? 'pending' : 'skip';
}
