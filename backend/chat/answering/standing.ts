/* What can be read from a chat's state between two turns. */
import type { Suggestion } from '../../content/scripts/format/lines';
import type { Script } from '../../content/scripts/format/script';
import { AFTER_THE_END } from '../../content/scripts/shared/story';
import { DANGERS, isOneOf } from '../hearing/meanings';
import { endingOf, roundAt } from './challenger';
import { openQuestion } from './reactions';
import type { ChatState } from './state';
import { openChoices } from './story';

const SUGGESTIONS_AT_A_TIME = 3;

/** While something grave is told, nothing to play with is offered. */
export const isPlaying = ({ care }: ChatState): boolean =>
  care === undefined || care.isOffered === true || !isOneOf([...DANGERS, 'sorrow'], care.about);

/** Pressed without a thought, a button of the play would hide a "no". */
const SAFE_OR_NOT = ['I am safe.', 'No.'];
const isAskedWhetherSafe = ({ care }: ChatState) => care?.about === 'unclear' && !care.isOffered;

export function suggestionsAt(script: Script, state: ChatState): readonly Suggestion[] {
  if (!isPlaying(state)) return [];
  if (isAskedWhetherSafe(state)) return SAFE_OR_NOT;
  switch (script.type) {
    case 'story': {
      const choices = openChoices(script, state);
      const hasTitles = choices.some(({ title }) => title);
      return choices.map(({ title = '', body }) => (hasTitles ? { title, body } : body));
    }
    case 'challenger':
      if (endingOf(script, state)) return [];
      return roundAt(script, state).suggestions ?? ['Give me a hint.'];
    case 'role_play': {
      const all = script.suggestions;
      const first = (state.turn * SUGGESTIONS_AT_A_TIME) % all.length;
      const inTurn = [...all.slice(first), ...all.slice(0, first)];
      const question = openQuestion(script, state);
      const sides = question?.yes && question.no ? ['Yes.', 'No.'] : [];
      return question?.suggestions ?? [...sides, ...inTurn].slice(0, SUGGESTIONS_AT_A_TIME);
    }
  }
}

/** For who asks for them. After its ending a story offers none by itself, but still talks. */
export function suggestionsOnRequest(script: Script, state: ChatState): readonly Suggestion[] {
  const isTold = script.type === 'story' && state.position >= script.beats.length;
  return isTold && isPlaying(state) ? AFTER_THE_END : suggestionsAt(script, state);
}

/** After its last page a story goes on once more, to name the way back to its beginning. */
export function goesOn(script: Script, { position }: ChatState): boolean {
  const isOver = script.type === 'story' && position > script.beats.length;
  return script.page.story_forward_enabled === true && !isOver;
}

/** From 0 to 100. A talk with a companion has no end to measure against. */
export function progressAt(script: Script, { position, score }: ChatState): number | undefined {
  if (script.type === 'role_play') return undefined;
  const share = script.type === 'story' ? position / script.beats.length : score / script.maxScore;
  return Math.round(Math.min(1, Math.max(0, share)) * 100);
}

export interface ChallengeFields {
  current_score: number;
  max_score: number;
  min_score: number;
  challenge_message_count: number;
  challenge_message_threshold: number;
  challenge_status: 'active' | 'completed' | 'failed';
}

export function challengeAt(script: Script, state: ChatState): ChallengeFields | undefined {
  if (script.type !== 'challenger') return undefined;
  const ending = endingOf(script, state);
  const ended = ending === 'won' ? 'completed' : 'failed';
  return {
    current_score: state.score,
    max_score: script.maxScore,
    min_score: script.minScore,
    challenge_message_count: state.messagesUsed,
    challenge_message_threshold: script.messageLimit,
    challenge_status: ending ? ended : 'active',
  };
}
