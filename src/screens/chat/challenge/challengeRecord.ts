/*
 * Turns the server's loosely typed fields into a challenge's record and decides when it is won or
 * lost. A loaded page builds the record anew, while each answer updates the held one and also
 * yields a summary of what changed. Both paths end a challenge through the same helper, which sets
 * the status and the flag for the matching modal.
 */
import { isChallengerBot } from '@/services/chat/botTypes';
import { clamp } from '@/values/clamp';
import { optionalText } from '@/values/text';

type Fields = Readonly<Record<string, unknown>>;

/** The server may name others, which pass as they came. */
export type ChallengeStatus = 'inactive' | 'active' | 'won' | 'failed' | 'given_up' | (string & {});

export interface ChallengeRecord {
  /** The chat is a challenge, running or ended. */
  isActive: boolean;
  score: number;
  /** The score that wins; 0 while none is known. */
  maxScore: number;
  /** The score that loses, if it is below 0. */
  minScore: number;
  messageCount: number;
  /** The messages that the user may spend; 0 sets no limit. */
  messageThreshold: number;
  challengeStatus: ChallengeStatus;
  shouldShowWin: boolean;
  shouldShowFail: boolean;
}

export type ChallengeOutcome = 'won' | 'failed';

/** What one answer did to the challenge. The last three come with the answer that decided it. */
export interface ChallengeUpdate {
  scoreDelta: number;
  /**
   * Between 0 and 100, and undefined while no winning score is known.
   */
  progressPercentage?: number;
  outcome?: ChallengeOutcome;
  score?: number;
  maxScore?: number;
}

export const NO_CHALLENGE: ChallengeRecord = {
  isActive: false,
  score: 0,
  maxScore: 0,
  minScore: 0,
  messageCount: 0,
  messageThreshold: 0,
  challengeStatus: 'inactive',
  shouldShowWin: false,
  shouldShowFail: false,
};

export function challengeOfPage(held: ChallengeRecord, page: Fields): ChallengeRecord {
  // For another kind of bot only the activity and the status are reset; the old figures and modal
  // flags stay in the record.
  if (!isChallengerBot(optionalText(page.bot_type))) {
    return { ...held, isActive: false, challengeStatus: 'inactive' };
  }
  // A missing or empty status counts as a running challenge.
  const status = optionalText(page.challenge_status) || 'active';
  const record: ChallengeRecord = {
    ...NO_CHALLENGE,
    isActive: true,
    score: firstNumber(page.current_score, page.score) ?? 0,
    maxScore: firstNumber(page.max_score) ?? 0,
    minScore: firstNumber(page.min_score) ?? 0,
    messageCount: firstNumber(page.challenge_message_count) ?? 0,
    messageThreshold: firstNumber(page.challenge_message_threshold) ?? 0,
    challengeStatus: status,
  };
  // "completed" is stored as "won", so the rest of the code meets one name for a win.
  if (status === 'completed' || status === 'won') return ended(record, 'won');
  // A page may still say "active" when the score has hit the losing limit: -10 with a minimum of
  // -10 becomes "failed" here.
  const hasFailed = status === 'failed' || (status === 'active' && isAtMinimum(record));
  return hasFailed ? ended(record, 'failed') : record;
}

export function challengeAfterAnswer(
  held: ChallengeRecord,
  data: Fields,
): { record: ChallengeRecord; update: ChallengeUpdate } {
  if (!held.isActive) return { record: held, update: { scoreDelta: 0 } };

  // An answer without a positive threshold keeps the held limit, so a 0 cannot lift it.
  const threshold = firstNumber(data.challenge_message_threshold, data.message_threshold) ?? 0;
  // Figures missing from the answer keep their held values. The winning score is never read from
  // an answer, only from a page.
  const record: ChallengeRecord = {
    ...held,
    score: firstNumber(data.current_score, data.score) ?? held.score,
    minScore: firstNumber(data.min_score) ?? held.minScore,
    messageCount:
      firstNumber(data.challenge_message_count, data.current_message_count) ?? held.messageCount,
    messageThreshold: threshold > 0 ? threshold : held.messageThreshold,
  };
  const { score, maxScore } = record;
  // Without a delta from the server the difference is used: from 20 to 10 gives -10. A score of 10
  // out of 30 gives about 33.3 percent.
  const update: ChallengeUpdate = {
    scoreDelta: firstNumber(data.score_delta) ?? score - held.score,
    progressPercentage: maxScore > 0 ? clamp((score / maxScore) * 100, 0, 100) : undefined,
  };

  // A challenge ends once: later answers only move its figures.
  const outcome = held.challengeStatus === 'active' ? outcomeOf(record) : undefined;
  if (!outcome) return { record, update };
  return { record: ended(record, outcome), update: { ...update, outcome, score, maxScore } };
}

function outcomeOf(record: ChallengeRecord): ChallengeOutcome | undefined {
  const { score, maxScore, messageCount, messageThreshold } = record;
  // The win is tested first, so reaching 30 of 30 with message 12 of 12 wins rather than running
  // out.
  if (maxScore > 0 && score >= maxScore) return 'won';
  const isOutOfMessages = messageThreshold > 0 && messageCount >= messageThreshold;
  // With no winning score known, a score of 0 is not below 0, so spent messages alone do not lose
  // the challenge.
  return isAtMinimum(record) || (isOutOfMessages && score < maxScore) ? 'failed' : undefined;
}

function isAtMinimum({ score, minScore }: ChallengeRecord): boolean {
  // A minimum of 0 means that no score loses; otherwise a new challenge would fail at its starting
  // score.
  return minScore < 0 && score <= minScore;
}

function ended(record: ChallengeRecord, outcome: ChallengeOutcome): ChallengeRecord {
  const modal = outcome === 'won' ? { shouldShowWin: true } : { shouldShowFail: true };
  return { ...record, challengeStatus: outcome, ...modal };
}

/**
 * Takes the first finite number. The text "20", null and NaN are passed over, but 0 is accepted,
 * so a real score of 0 does not fall back to an older one.
 */
function firstNumber(...values: unknown[]): number | undefined {
  return values.find((value): value is number => Number.isFinite(value));
}
