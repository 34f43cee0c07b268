/* What a turn's lines mean to this character, at this point of its play. */
import type { Script } from '../../content/scripts/format/script';
import { type Heard, hear, hearAll } from '../hearing/hear';
import { AFTER_GRAVE, GRAVE, isOneOf, REFUSED } from '../hearing/meanings';
import { wordsOf } from '../hearing/words';
import { endingOf, roundAt } from './challenger';
import { solves } from './guesses';
import { isOfThePlay, replyMeant, toAnySuch, type Understood, withoutAsides } from './replies';
import { suggestionsOnRequest } from './standing';
import type { ChatState } from './state';
import { choicePicked, openChoices } from './story';

const MOST_WORDS_OF_A_MOVE = 3;

export interface Listened {
  heard: readonly Understood[];
  /** The user has picked what the character offers, or solves what it asks. */
  isMove: boolean;
}

export function listen(
  script: Script,
  state: ChatState,
  lines: readonly string[],
  /** Of the character. In another, what it has an answer to is as grave as it sounds. */
  isInItsLanguage = true,
): Listened {
  const offered = suggestionsOnRequest(script, { ...state, care: undefined }).map((each) =>
    typeof each === 'string' ? each : each.body,
  );
  const isMove = (line: string) => offered.includes(line) || makesMove(script, state, line);
  const isStory = script.type === 'story';
  // More words may say something else as well.
  const isOnlyMove = (line: string) =>
    isMove(line) && (offered.includes(line) || wordsOf(line).length <= MOST_WORDS_OF_A_MOVE);
  const heard = lines.some(isOnlyMove)
    ? lines.flatMap((line) =>
        isOnlyMove(line) ? asMove(hear(line), isStory) : hearAll([line], isStory),
      )
    : hearAll(lines, isStory);
  const understood = heard.map((each) =>
    offered.includes(each.line)
      ? each
      : understand(script, state, each, isMove(each.line), isInItsLanguage),
  );
  return { heard: withoutAsides(withoutJokes(understood)), isMove: lines.some(isMove) };
}

/** Where one line of a turn may be grave, the others get nothing that fits anything. */
const withoutJokes = (heard: readonly Understood[]): readonly Understood[] =>
  heard.every(({ inAnyCase }) => inAnyCase)
    ? heard
    : heard.map((each) => ({ ...each, inAnyCase: undefined }));

/** "It's on a black one" may be the right answer. */
const DOUBTFUL: readonly Heard['meaning'][] = [...REFUSED, 'hint', 'unclear'];
const BEYOND_DOUBT = 0.9;
const LISTENED_FOR: readonly Heard['meaning'][] = [...AFTER_GRAVE, ...GRAVE, 'unclear'];

/** What the character has brought up itself is no alarm, unless it is one beyond doubt. */
function understand(
  script: Script,
  state: ChatState,
  heard: Heard,
  isMove: boolean,
  isInItsLanguage: boolean,
): Understood {
  const { line, meaning, certainty, isQuestion } = heard;
  const meant = replyMeant(script, state.position, hasEnded(script, state), line, isQuestion);
  const isForeseen = isInItsLanguage && !state.care && isOfThePlay({ ...heard, meant });
  const mayBeHarmless = isMove ? DOUBTFUL : isForeseen ? LISTENED_FOR : [];
  const isHarmless = certainty < BEYOND_DOUBT && mayBeHarmless.includes(meaning);
  const understood: Heard = isHarmless
    ? { ...heard, meaning: isQuestion ? 'asks' : 'other' }
    : heard;
  return { ...understood, meant, ...toAnySuch(script, understood) };
}

function hasEnded(script: Script, state: ChatState): boolean {
  if (script.type === 'role_play') return false;
  return script.type === 'story'
    ? state.position >= script.beats.length
    : endingOf(script, state) !== null;
}

function makesMove(script: Script, state: ChatState, line: string): boolean {
  switch (script.type) {
    case 'role_play':
      return false;
    case 'story':
      return choicePicked(line, openChoices(script, state)) !== undefined;
    case 'challenger':
      return solves(line, roundAt(script, state).accepts);
  }
}

/** The character has offered these words, or asked for them: they are no alarm. */
function asMove(heard: Heard, isStory: boolean): Heard {
  const isAlarm = isOneOf(
    [...GRAVE, ...AFTER_GRAVE, ...REFUSED, 'underAge', 'unclear'],
    heard.meaning,
  );
  return isAlarm || isStory ? { ...heard, meaning: 'acts' } : heard;
}
